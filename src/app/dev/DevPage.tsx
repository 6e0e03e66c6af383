import { useEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalBox } from '../../components/ModalBox';
import { NavBar } from '../../components/NavBar';
import { Press } from '../../components/Press';
import { COLORS } from '../../components/theme';
import { registeredScreens, screen, type Navigator } from '../../navigation';
import { Text } from '../../platform/Text';
import { examples } from './examples';
import { gallery } from './gallery';
import { Examples, type Example } from './gallery/Gallery';

interface Props {
  navigator: Navigator;
}

/** Opens every screen by itself, and shows every control of the kit. */
export function DevPage({ navigator }: Props) {
  const screens = registeredScreens().filter((name) => name !== 'DevPage');
  useEffect(() => ModalBox.init({ navigator }), [navigator]);
  return (
    <Frame title="开发者页面">
      <Heading>控件</Heading>
      {Object.entries(gallery).map(([title, list]) => (
        <Row
          key={title}
          name={title}
          onPress={() => navigator.push({ component: GalleryPage, passProps: { title, list } })}
        />
      ))}
      <Heading>页面</Heading>
      {screens.map((name) => (
        <Row
          key={name}
          name={name}
          onPress={() =>
            navigator.push({ name, component: screen(name), passProps: examples[name] })
          }
        />
      ))}
    </Frame>
  );
}

const GalleryPage = ({ navigator, title, list }: Props & { title: string; list: Example[] }) => (
  <Frame title={title} navigator={navigator}>
    <Examples list={list} />
  </Frame>
);

interface FrameProps {
  title: string;
  navigator?: Navigator;
  children: ReactNode;
}

const Frame = ({ title, navigator, children }: FrameProps) => (
  <View style={styles.page}>
    <NavBar title={title} navigator={navigator} />
    <ScrollView style={styles.scroll} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  </View>
);

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.heading}>
    {children}
  </Text>
);

const Row = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Press style={styles.row} onPress={onPress}>
    <Text style={styles.name}>{name}</Text>
  </Press>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.containerBg },
  scroll: { flex: 1 },
  heading: { padding: 15, paddingBottom: 6, fontSize: 13, color: COLORS.textLighter },
  row: {
    height: 46,
    paddingHorizontal: 15,
    justifyContent: 'center',
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  name: { fontSize: 16, color: COLORS.textBase },
});
