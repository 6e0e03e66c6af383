/*
 * Shows cards, photos, form rows, sheets, a drawer, a carousel and the views for page states,
 * filled with made-up travel data. What opens and closes keeps its state in the example itself, so
 * each can be used without a page around it. The examples for page states are built from the table
 * of states, and the rest are listed by hand. Pictures come from the resource server in the
 * settings, so they need a connection to load.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { AvatarImage } from '../AvatarImage';
import { Button } from '../Button';
import { Card } from '../Card';
import { Carousel } from '../Carousel';
import { AddButton } from '../form/AddButton';
import { FormCard } from '../form/FormCard';
import { TextRow } from '../form/formRows';
import { InfoBar } from '../InfoBar';
import { Photo } from '../Photo';
import { Press } from '../Press';
import { Sheet } from '../sheet/Sheet';
import { SheetHeader } from '../sheet/SheetHeader';
import { SideDrawer } from '../sheet/SideDrawer';
import { StateView, states } from '../StateView';
import { COLORS, FLEXBOX, SPACE, TEXT } from '../theme';
import type { Example } from './Examples';

/**
 * Given where a control only has to be tappable; what such a control shows may depend on whether
 * it has a handler.
 */
const nothing = () => undefined;
/**
 * The examples also ask for the name "missing" to show a picture that can't be loaded.
 */
const photo = (name: string) => `${settings.imResUrl}/photos/${name}.jpg`;

/**
 * One line in each of four text styles, so a card shows them below one another.
 */
const Trip = ({ title }: { title: string }) => (
  <>
    <Text style={TEXT.title}>{title}</Text>
    <Text style={TEXT.body}>10月2日至7日，2位成人</Text>
    <Text style={TEXT.note}>下单时间：9月18日 14:32</Text>
    <Text style={TEXT.caption}>预订人：苏晓雯</Text>
  </>
);

/**
 * A plain card, one that can be pressed and has a title too long for one line, and one with a
 * picture beside the text. In the last, flex 1 on the texts gives them the width that the picture
 * leaves.
 */
const Cards = () => (
  <>
    <Card>
      <Trip title="京都奈良六日" />
    </Card>
    <Card onPress={nothing}>
      <Trip title="可以点按，标题长得在一行里怎么也放不下的时候就折行" />
    </Card>
    <Card style={styles.row}>
      <Photo uri={photo('beach')} style={styles.thumbnail} />
      <View style={styles.texts}>
        <Trip title="海南三亚四日" />
      </View>
    </Card>
  </>
);

/**
 * The first three are a picture that loads, one that fails and none at all. The place serves as
 * key, since an address may be undefined. The wide ones have a ratio in place of a height: at a
 * width of 320, 16 / 9 makes 180.
 */
const Photos = () => (
  <Card style={styles.photos}>
    {[photo('gate'), photo('missing'), undefined].map((uri, place) => (
      <Photo key={place} uri={uri} label={`照片${place + 1}`} style={styles.thumbnail} />
    ))}
    <Photo uri={photo('mountain')} ratio={16 / 9} />
    <Photo uri={photo('mountain')} ratio={16 / 9} fit="contain" />
    <Photo uri={photo('missing')} ratio={16 / 9} />
  </Card>
);

/**
 * The same three cases as for the photos, then an avatar with neither path nor pathType but a
 * smaller radius, and one with a border.
 */
const Avatars = () => (
  <Card style={styles.photos}>
    {[photo('gate'), photo('missing'), undefined].map((imagePath, place) => (
      <AvatarImage key={place} pathType={1} imagePath={imagePath} imgWidth={60} imgHeight={60} />
    ))}
    <AvatarImage imgWidth={60} imgHeight={60} radiusNum={8} />
    <AvatarImage
      pathType={1}
      imagePath={photo('gate')}
      imgWidth={60}
      imgHeight={60}
      imgBorderColor={COLORS.primary}
      imgBorderWidth={2}
    />
  </Card>
);

/** What is filled in, what shows and leads on, and what only shows. */
const LabelsAndValues = () => (
  <>
    <FormCard required title="证件信息" note="可多选">
      <TextRow placeholder="请输入证件号码">证件号码</TextRow>
      <InfoBar isVisible leftText="护照" rightText="E20600001" clickEvent={nothing} />
      <InfoBar leftText="港澳居民来往内地通行证" rightText="长的内容在下一行继续，不会被截断" />
      <InfoBar isVisible leftText="航司常用卡" clickEvent={nothing} />
    </FormCard>
    <AddButton title="新增一个证件" onPress={nothing} />
  </>
);

/**
 * Shared by the sheets, the carousel and the drawer, which also use the names as keys, so no name
 * may occur twice.
 */
const names = ['经济舱', '超级经济舱', '公务舱', '头等舱'];

/** A sheet whose rows answer a tap, or one that takes what was chosen. */
function Sheets() {
  // One value for both sheets, so they can't be open together; undefined means that both are
  // closed.
  const [open, setOpen] = useState<'rows' | 'action'>();
  const close = () => setOpen(undefined);
  // Builds either sheet around the same rows. Only the header differs, and a tap on a row closes
  // the sheet in both.
  const sheet = (name: typeof open, title: string, header: ReactNode) => (
    <Sheet visible={open === name} title={title} onClose={close}>
      {header}
      {names.map((one) => (
        <Press key={one} style={styles.choice} onPress={close}>
          <Text style={TEXT.heading}>{one}</Text>
        </Press>
      ))}
    </Sheet>
  );
  // Both sheets stay in the tree and are only switched by visible, so the sheet itself gets to
  // know of its closing, instead of being removed at once.
  return (
    <View style={styles.buttons}>
      <Button onClick={() => setOpen('rows')}>点一行就选好</Button>
      <Button onClick={() => setOpen('action')}>选好后确定</Button>
      {sheet('rows', '舱位', <SheetHeader title="舱位" onClose={close} />)}
      {sheet(
        'action',
        '舱位',
        <SheetHeader
          title="舱位等级与餐食，标题长得放不下"
          onClose={close}
          action="确定"
          onAction={close}
        />,
      )}
    </View>
  );
}

/**
 * Each page has the same width as the carousel, FLEXBOX.width; with another width in the style,
 * pages and carousel would no longer line up.
 */
const Pages = () => (
  <Carousel width={FLEXBOX.width}>
    {names.map((name) => (
      <View key={name} style={styles.page}>
        <Text style={TEXT.title}>{name}</Text>
      </View>
    ))}
  </Carousel>
);

/**
 * The state lives here and goes both ways: the buttons set it, and the drawer reports through
 * onChange when it is opened or closed by a swipe. Without onChange, isOpen would no longer agree
 * with what shows. The fixed height of the frame gives the drawer room inside a scrolling list.
 */
function Drawer() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.drawer}>
      <SideDrawer
        isOpen={isOpen}
        onChange={setIsOpen}
        title="舱位"
        drawer={names.map((one) => (
          <Press key={one} style={styles.choice} onPress={() => setIsOpen(false)}>
            <Text style={TEXT.heading}>{one}</Text>
          </Press>
        ))}
      >
        <Button onClick={() => setIsOpen(true)}>从右边打开</Button>
      </SideDrawer>
    </View>
  );
}

/**
 * The spread adds an example for each key of states, so a new state shows up here without a
 * change. Object.keys answers with plain strings, hence the cast back to the names.
 */
export const blocks: Example[] = [
  { title: 'Card', Example: Cards },
  { title: 'FormCard, InfoBar, AddButton', Example: LabelsAndValues },
  { title: 'Photo：已加载、无法加载、没有照片；16 比 9', Example: Photos },
  { title: 'AvatarImage：已加载、无法加载、没有照片；圆角、边框', Example: Avatars },
  { title: 'Sheet, SheetHeader', Example: Sheets },
  { title: 'SideDrawer：也可以从右边缘滑出', Example: Drawer },
  { title: 'Carousel', Example: Pages },
  ...(Object.keys(states) as (keyof typeof states)[]).map((state) => ({
    title: `StateView ${state}`,
    // Only the failed state gets a handler, as a page would offer another try there; the others
    // show what they look like without one.
    Example: () => <StateView state={state} onAction={state === 'failed' ? nothing : undefined} />,
  })),
  {
    title: 'StateView，说明与下一步',
    // Text, hint and action are passed in here, in contrast to the examples above, which leave
    // them to the state.
    Example: () => (
      <StateView
        state="notFound"
        text="没有符合条件的航班"
        hint="换一天，或者去掉几个筛选条件，也许就有合适的航班"
        action="清除筛选条件"
        onAction={nothing}
      />
    ),
  },
];

/**
 * Sizes are set here where an example needs them: a drawer and a page would otherwise have no
 * height of their own to show.
 */
const styles = StyleSheet.create({
  page: {
    width: FLEXBOX.width,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  drawer: { height: 240 },
  row: { flexDirection: 'row' },
  thumbnail: { width: 90, height: 90, borderRadius: 4 },
  texts: { flex: 1, marginLeft: SPACE.s },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  buttons: { paddingHorizontal: SPACE.m, gap: SPACE.s },
  choice: { height: 50, paddingHorizontal: SPACE.m, justifyContent: 'center' },
});
