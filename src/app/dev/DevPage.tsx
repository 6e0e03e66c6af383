/*
 * Lets a developer reach controls and screens without walking through the app. DevPage lists the
 * areas, and a tap pushes AreaPage, which loads the examples of its area and lists gallery groups
 * and screens. A group opens GalleryPage; a screen is opened with the properties that the examples
 * hold for it, after the service and the employee it needs are set up. Frame, Heading and Row give
 * these pages their common look.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { fetchAccount } from '@/biz/account/record';
import { SegmentedTabs } from '@/components/bars';
import { changeScript } from '@/components/changeScript';
import { Examples, type AreaExamples, type Example } from '@/components/dev/Examples';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { ModalBox } from '@/components/ModalBox';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { en_US, setLocale, zh_CN } from '@/i18n/locale';
import { registeredScreens, screen, type RouteTo, type ScreenName } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { Text } from '@/platform/Text';
import { areas } from './areas';

/**
 * Both Chinese entries share one table and differ in the script alone. English names ZH again, so
 * an earlier choice of TW does not linger. SegmentedTabs answers a place in this list.
 */
const languages = [
  { title: '简体', table: zh_CN, script: 'ZH' },
  { title: '繁體', table: zh_CN, script: 'TW' },
  { title: 'English', table: en_US, script: 'ZH' },
];

/** Shows whatever is opened from here on in another language. */
function LanguageSwitch() {
  const [chosen, setChosen] = useState(0);
  const choose = (place: number) => {
    const { table, script } = languages[place]!;
    setChosen(place);
    setLocale(table);
    void changeScript(script);
  };
  return (
    <View style={styles.languages}>
      <SegmentedTabs
        tabNames={languages.map(({ title }) => title)}
        activeTab={chosen}
        onClink={choose}
      />
    </View>
  );
}

/** Leads to every control and every screen, by area. In a browser, /dev/messaging opens one of them. */
export function DevPage({ navigator }: HostProps) {
  // React takes what init returns as the effect's clean-up, run when the navigator changes or the
  // page goes.
  useEffect(() => ModalBox.init({ navigator }), [navigator]);
  // The screens are those of the adviser who is signed in, if one is.
  useEffect(() => void AccountInfo.getAsyncUserInfo().catch(() => undefined), []);
  // '/dev/messaging' splits into '', 'dev' and 'messaging', so place 2 is the area; '/dev' has
  // none and shows the list, as does an unknown name. The hooks stand above this because the early
  // return must not skip them.
  const asked = globalThis.location?.pathname.split('/')[2];
  if (asked && areas[asked]) return <AreaPage name={asked} navigator={navigator} />;
  return (
    <Frame title="开发者页面">
      <LanguageSwitch />
      {Object.entries(areas).map(([name, { title }]) => (
        <Row
          key={name}
          name={title}
          onPress={() => navigator.push({ component: AreaPage, passProps: { name } })}
        />
      ))}
    </Frame>
  );
}

/** Those of the area, or all that no other area has. */
function screensOf(name: string) {
  // An area without screens gets an empty list, except app: it gets the registered screens minus
  // DevPage and minus those that another area claims. A screen newly registered but put in no area
  // therefore turns up under app.
  const { screens } = areas[name]!;
  if (screens) return Object.keys(screens) as ScreenName[];
  if (name !== 'app') return [];
  const others = Object.values(areas).flatMap((area) => Object.keys(area.screens ?? {}));
  return registeredScreens().filter((one) => one !== 'DevPage' && !others.includes(one));
}

/**
 * Whatever getEmployee resolves with counts as signed in; a rejection counts as not.
 */
const isEmployeeSignedIn = () =>
  AccountInfo.getEmployee().then(
    () => true,
    () => false,
  );

/** 陈立群, in the local agency. */
async function signInEmployee() {
  await AccountInfo.setEmployee(await fetchAccount('600001'));
}

const AreaPage = observer(({ name, navigator }: HostProps & { name: string }) => {
  const { title, load } = areas[name]!;
  // Worked out once, when the page mounts; later registrations do not show until it is opened
  // again.
  const [screens] = useState(() => screensOf(name));
  // An area with nothing to load yields an empty object instead of undefined, because the page
  // below shows Waiting for as long as there is no result.
  const loading = useLoading<AreaExamples>(async () => (await load?.())?.examples ?? {});
  const { result: examples, failure, reload } = loading;
  // Gallery groups are opened with the area's service stopped, screens with it started; both calls
  // go out without being awaited.
  const openGallery = (group: string, list: Example[]) => {
    void examples?.service?.stop();
    navigator.push({ component: GalleryPage, passProps: { title: group, list } });
  };
  // The employee is signed in before the screen opens, and only if the examples list the screen
  // under forEmployees and nobody is signed in yet.
  const open = async (one: ScreenName) => {
    void examples?.service?.start();
    if (examples?.forEmployees?.includes(one) && !(await isEmployeeSignedIn()))
      await signInEmployee().catch(() => undefined); // the screen says so itself
    const route = {
      name: one,
      component: screen(one),
      passProps: examples?.properties?.[one],
    } as RouteTo<unknown>;
    // Puts BizTravelHome beneath the screen in one step: a stack of DevPage and AreaPage becomes
    // DevPage, AreaPage, home, screen, so going back lands on the home. If no employee is signed
    // in, the screen is pushed without it.
    if (examples?.aboveBizHome?.includes(one) && (await isEmployeeSignedIn())) {
      const home = { component: screen('BizTravelHome') };
      navigator.immediatelyResetRouteStack([...navigator.getCurrentRoutes(), home, route]);
    } else navigator.push(route);
  };
  return (
    <Frame title={`开发者页面 · ${title}`} navigator={navigator}>
      {examples ? (
        <>
          {Object.entries(examples.gallery ?? {}).map(([group, list]) => (
            <Row key={group} name={group} onPress={() => openGallery(group, list)} />
          ))}
          {screens.length > 0 && <Heading>页面</Heading>}
          {screens.map((one) => (
            <Row key={one} name={one} onPress={() => void open(one)} />
          ))}
        </>
      ) : (
        <Waiting failure={failure} onRetry={() => void reload()} />
      )}
    </Frame>
  );
});

const GalleryPage = ({
  navigator,
  title,
  list,
}: HostProps & { title: string; list: Example[] }) => (
  <Frame title={title} navigator={navigator}>
    <Examples list={list} />
  </Frame>
);

/**
 * The navigator is optional because DevPage, the first of these pages, passes none.
 */
interface FrameProps extends Partial<HostProps> {
  title: string;
  children: ReactNode;
}

/**
 * With 'handled', a tap on a row counts at once even while the keyboard is open, instead of just
 * closing it.
 */
const Frame = ({ children, ...bar }: FrameProps) => (
  <HostScreen {...bar}>
    <ScrollView style={styles.scroll} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  </HostScreen>
);

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.heading}>
    {children}
  </Text>
);

const Row = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Press style={styles.row} onPress={onPress}>
    <Text style={TEXT.heading}>{name}</Text>
  </Press>
);

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  languages: { padding: SPACE.m },
  heading: { ...TEXT.note, padding: SPACE.m, paddingBottom: SPACE.xs },
  row: {
    height: 46,
    paddingHorizontal: SPACE.m,
    justifyContent: 'center',
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
});
