/*
 * Shows the templates of one kind, a large picture of the chosen one above a row of small ones,
 * and hands the chosen index to the next page. That index is the only state, and it is a position
 * in the template array. The kind decides which array is read, which page follows, and whether a
 * play sign and a coloured ground are added.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { NavBar } from '@/components/NavBar';
import { Press } from '@/components/Press';
import { FLEXBOX, SPACE } from '@/components/theme';
import { useOpen } from '@/navigation';
import { Picture } from '@/platform/Picture';
import { templatePictures } from './templatePictures';

interface Props extends HostProps {
  type: 'Image' | 'Video';
}

/** Here an adviser chooses what his poster will look like. */
export const PosterTemplatePage = ({ navigator, type }: Props) => {
  // Starts at the first position, so the next page can be opened without any choice having been
  // made.
  const [selectIndex, setSelectIndex] = useState(0);
  const open = useOpen(navigator);
  // The array may have gaps. They are skipped when the row is drawn but still count, so with a gap
  // at 1 the third template keeps index 2 and the label number 3, and the following page gets the
  // same position.
  const TemplateArray = templatePictures[type] ?? [];
  const next = () =>
    type === 'Image'
      ? open('PosterEditPage', { selectIndex })
      : open('PosterVideoPage', { selectIndex });
  // False for pictures, which React Native ignores in a style array.
  const ground = type === 'Video' && styles.video;
  return (
    <View style={styles.page}>
      <NavBar title="生成海报" navigator={navigator} rightText="下一步" onRightClick={next} />
      <ScrollView style={styles.fill}>
        <Picture own={TemplateArray[selectIndex]?.large} style={[styles.large, ground]} />
        {type === 'Video' && <Icon icon="0xe6cc" size={PLAY} color="#fff" style={styles.play} />}
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row}>
          {TemplateArray.map(
            (picture, index) =>
              picture && (
                <Press
                  key={index}
                  aria-label={`模板${index + 1}`}
                  role="radio"
                  aria-checked={index === selectIndex}
                  style={[styles.template, index === selectIndex && styles.chosen]}
                  onPress={() => setSelectIndex(index)}
                >
                  <Picture own={picture.small} style={[styles.small, ground]} />
                </Press>
              ),
          )}
        </ScrollView>
      </ScrollView>
    </View>
  );
};

/** Of a template's picture: its width by its height. */
const RATIO = 0.5625;
/**
 * Leaves room at the sides so that the tall picture is not too high. At a screen width of 375 it
 * is 375 - 74 / 0.5625, about 243.4, and the height is 243.4 / 0.5625, about 432.8.
 */
const LARGE = FLEXBOX.width - (2 * 37) / RATIO;
const SMALL = 80;
const PLAY = 56;
/** Around the chosen template. */
const FRAME = 3;

/**
 * Each template has a clear border of the frame's width, and its margin is smaller by as much, so
 * choosing one only colours the border and moves nothing. The play sign is centred on the large
 * picture: its top is that picture's margin plus half the height left over, about 188.4 for a
 * height of 432.8. If the margin of the large picture changes, the sign's top has to change with
 * it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#333' },
  fill: { flex: 1 },
  large: { width: LARGE, height: LARGE / RATIO, marginTop: SPACE.l, alignSelf: 'center' },
  row: { flexGrow: 0, marginTop: SPACE.xs, marginHorizontal: SPACE.l },
  template: { margin: SPACE.s - FRAME, borderWidth: FRAME, borderColor: 'transparent' },
  chosen: { borderColor: '#fff' },
  small: { width: SMALL, height: SMALL / RATIO },
  // The frames are clear where the video will play.
  video: { backgroundColor: '#a9b4b8' },
  play: { position: 'absolute', top: SPACE.l + (LARGE / RATIO - PLAY) / 2, alignSelf: 'center' },
});
