/*
 * Builds the poster that the editor shows and saves. `EditedPoster` picks one of five layouts by
 * the template and places it in `Poster`, together with the store's canvas. Four of them stack
 * alike: `ChooseArea` at the bottom, then background and head that let touches through, then
 * `Person`. `OpenLayout` puts the background inside the touch area instead and lays text places
 * over it.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { Poster } from '../canvas/Poster';
import { PosterPicture } from '../canvas/PosterPicture';
import { useEditor } from './EditorContext';
import { Person } from './Person';
import { pictureTexts } from './PictureTexts';
import { WIDTH, type Layout } from './templates';
import { TextPlace, Written } from './TextPlace';

/** Lies under the poster: a touch that nothing above it takes chooses the background. */
const ChooseArea = ({ children }: { children?: ReactNode }) => (
  <Press
    aria-label="选择图片"
    activeOpacity={1}
    style={StyleSheet.absoluteFill}
    onPress={useEditor()._choosePhoto}
  >
    {children}
  </Press>
);

const Background = observer(() => {
  const { selectPicture, backgroundHeight: height, canvas } = useEditor().store;
  const empty = require('../images/posterImageEmptyBg.png') as ImageSourcePropType;
  // The picture for an empty poster counts as there at once. A chosen one leaves the box gray
  // until the canvas is `ready`, and the spinner shows only during `loading`.
  const isThere = !selectPicture || canvas.status === 'ready';
  return (
    <View style={[{ width: WIDTH, height }, !isThere && styles.empty]}>
      {selectPicture && canvas.status === 'loading' && <ActivityIndicator size="large" />}
      <PosterPicture
        source={selectPicture ?? empty}
        style={[StyleSheet.absoluteFill, styles.whole]}
      />
    </View>
  );
});

/**
 * `style` comes last so that a layout can replace the left edge and the full width: the badge
 * narrows the head to 7/27 of WIDTH.
 */
const Head = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { head } = useEditor().store.template;
  if (!head) return null;
  const { source, top, height } = head;
  return (
    <View style={[styles.head, { top, height }, style]}>
      <PosterPicture source={source} fit="stretch" style={styles.whole} />
    </View>
  );
};

const EmptyField = () => (
  <View style={[styles.whole, styles.empty]}>
    <Icon icon="0xe119" size={40} color={COLORS.textLight} />
    <Text style={styles.emptyText}>点击添加图片</Text>
  </View>
);

/**
 * Later siblings lie on top, so the order decides what is seen and touched: background, texts,
 * play button, head, and then the two title places over the head. `Person` stands outside the
 * sized box and follows below the picture instead of covering it.
 */
const OpenLayout = observer(() => {
  const { store, PreviewPoster } = useEditor();
  const { selectPicture, backgroundHeight: height, film, template, posterLoading } = store;
  // A template without `texts` gives nothing to render here. Even with a kind named, the texts
  // wait until a picture is chosen.
  const Texts = template.texts && pictureTexts[template.texts];
  return (
    <>
      <View style={{ width: WIDTH, height }}>
        <ChooseArea>{selectPicture ? <Background /> : <EmptyField />}</ChooseArea>
        {!!selectPicture && Texts && <Texts />}
        {/* No part of the picture that is saved. */}
        {film && !posterLoading && (
          <Press
            aria-label="播放视频"
            style={[styles.play, { top: height / 2 - 10 }]}
            onPress={PreviewPoster}
          >
            <Icon icon="0xe6cc" size={30} color="#fff" />
          </Press>
        )}
        <Head />
        <TextPlace name="title" style={styles.title}>
          <Written name="title" lines={1} textStyle={texts.title} />
        </TextPlace>
        <TextPlace name="subTitle" style={styles.subTitle}>
          <Written name="subTitle" lines={1} textStyle={texts.subTitle} />
        </TextPlace>
      </View>
      <Person />
    </>
  );
});

/**
 * `ChooseArea` is positioned absolutely and takes no room, so the background alone gives the
 * poster its height. Without `pointerEvents="none"` the background would catch the touches meant
 * for the area behind it.
 */
const BandLayout = () => (
  <>
    <ChooseArea />
    <View pointerEvents="none">
      <Background />
    </View>
    <Person kind="band" style={styles.band} />
  </>
);

/**
 * The shade is drawn after the head, so it lies over the badge as well as over the background.
 */
const BadgeLayout = () => (
  <>
    <ChooseArea />
    <View pointerEvents="none">
      <Background />
      <Head style={styles.badge} />
      <PosterPicture
        source={require('../images/posterVideoShadowTop.png') as ImageSourcePropType}
        fit="stretch"
        style={styles.shade}
      />
    </View>
    <Person />
  </>
);

const HeaderLayout = () => {
  // `head!` below requires a head in each template with the `header` layout. The head itself is
  // absolute, so the padding of its height is what moves the background down beneath it.
  const { head } = useEditor().store.template;
  return (
    <>
      <ChooseArea />
      <View pointerEvents="none" style={{ paddingTop: head!.height }}>
        <Background />
        <Head />
      </View>
      <Person kind="header" style={styles.inHeader} />
    </>
  );
};

const HeadLayout = () => {
  // Here the room over the background is a measure of its own, not the head's height. With a head
  // at top 0, an `above` smaller than that height lets the head cover the upper edge of the
  // picture.
  const { above } = useEditor().store.template;
  return (
    <>
      <ChooseArea />
      <View pointerEvents="none" style={{ paddingTop: above }}>
        <Background />
        <Head />
      </View>
      <Person />
    </>
  );
};

/**
 * Keyed by `Layout`, so a new layout name does not compile until it has a component here.
 */
const layouts: Record<Layout, ComponentType> = {
  open: OpenLayout,
  band: BandLayout,
  badge: BadgeLayout,
  header: HeaderLayout,
  head: HeadLayout,
};

/** The whole poster, as it is saved. */
export const EditedPoster = () => {
  const { canvas, template } = useEditor().store;
  const Parts = layouts[template.layout];
  return (
    <Poster canvas={canvas} style={styles.poster}>
      <Parts />
    </Poster>
  );
};

/** The height of the open layout's head. */
const HEAD = (66 / 301) * WIDTH;

const texts = StyleSheet.create({
  title: {
    fontSize: 25,
    lineHeight: 32,
    fontWeight: 'bold',
    color: '#fff',
    textAlign: 'center',
  },
  subTitle: { fontSize: 10, lineHeight: 12, color: 'rgb(51,51,51)', textAlign: 'center' },
});

/**
 * The title place ends at HEAD - 28, and its padding of 2 lifts the text to 30 above the head's
 * lower edge. The subtitle place starts right there and is 40 high, so it reaches 12 below that
 * edge, while its padding of 19 keeps the text 7 above it. Changing a height means changing its
 * padding too.
 */
const styles = StyleSheet.create({
  poster: { width: WIDTH, backgroundColor: '#fff' },
  whole: { width: '100%', height: '100%' },
  head: { position: 'absolute', top: 0, left: 0, width: WIDTH },
  badge: { left: (7 / 135) * WIDTH, width: (7 / 27) * WIDTH },
  shade: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: (121 / 540) * WIDTH },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: 'rgba(102,102,102,0.5)',
  },
  inHeader: { position: 'absolute', top: (31 / 150) * WIDTH, left: 0, right: 0 },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#ebebeb' },
  emptyText: { marginTop: 8, fontSize: 14, color: COLORS.textLight },
  play: { position: 'absolute', left: WIDTH / 2 - 10 },
  // Their texts end 30 and 7 points above the head's lower edge; a finger needs more room than they do.
  title: {
    position: 'absolute',
    top: 0,
    right: 20,
    width: 150,
    height: HEAD - 28,
    paddingBottom: 2,
    justifyContent: 'flex-end',
  },
  subTitle: {
    position: 'absolute',
    top: HEAD - 28,
    right: 20,
    width: 150,
    height: 40,
    paddingBottom: 19,
    justifyContent: 'flex-end',
  },
});
