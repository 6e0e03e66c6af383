/*
 * Draws a film poster in two layers: the film or an invitation at the bottom, and over it a frame
 * with a hole, the marks, the adviser's block and the captions. The store supplies the layout, the
 * player and the texts, and the layout supplies the positions. Touches in the hole pass through
 * the upper layer to the film and open the choice of a video, while a touch on a caption opens the
 * text page, whose result goes back to the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Press } from '@/components/Press';
import { Chat } from '@/messaging';
import { useOpen, usePage } from '@/navigation';
import { Picture } from '@/platform/Picture';
import { PlayerView } from '@/platform/player';
import { Text } from '@/platform/Text';
import { Poster } from '../canvas/Poster';
import { PosterPicture } from '../canvas/PosterPicture';
import { WIDTH } from '../editor/templates';
import { PersonBlock } from '../person/PersonBlock';
import { HEIGHT, type Box, type Caption } from './layouts';
import type { PosterVideoStore } from './PosterVideoStore';

interface Props {
  store: PosterVideoStore;
}

const EMPTY = require('../images/posterVideoTemplateSecondAddVideo.png') as ImageSourcePropType;

/** The chosen film, or the invitation to choose one. */
const Film = observer(({ store }: Props) => {
  // A player that has failed counts as none, so the invitation returns and another film can be
  // chosen.
  const { player, layout } = store;
  // The defaults build on each other: area falls back to the film's box, and preview and
  // invitation then fill whatever area was settled on.
  const { area = layout.film, preview = whole(area), invitation = whole(area) } = layout;
  return (
    <Press
      aria-label="选择视频"
      activeOpacity={1}
      style={[styles.placed, area]}
      onPress={() => void store._chooseVideo()}
    >
      {player && !player.hasFailed ? (
        <PlayerView player={player} style={[styles.placed, preview]} />
      ) : (
        <Picture own={layout.emptyFilm ?? EMPTY} style={[styles.placed, invitation]} />
      )}
    </Press>
  );
});

/**
 * Children are placed relative to the area, so its own left and top must not be added a second
 * time.
 */
const whole = ({ width, height }: Box): Box => ({ left: 0, top: 0, width, height });

/** A picture with a hole, through which the film shows. */
function Frame({ source, hole }: { source: ImageSourcePropType; hole: Box }) {
  // Between whole points no seams show.
  const [left, top, right, bottom] = [
    hole.left,
    hole.top,
    hole.left + hole.width,
    hole.top + hole.height,
  ].map(Math.round) as [number, number, number, number];
  // The strips above and below run the full width, and the side strips fill only the height of the
  // hole, so none overlap. Edges are rounded, not sizes: a hole at 10.4 with a width of 100.3 runs
  // from 10 to 111, and neighbouring strips share exactly these numbers.
  const parts: Box[] = [
    { left: 0, top: 0, width: WIDTH, height: top },
    { left: 0, top: bottom, width: WIDTH, height: HEIGHT - bottom },
    { left: 0, top, width: left, height: bottom - top },
    { left: right, top, width: WIDTH - right, height: bottom - top },
  ];
  // A hole that touches an edge leaves a strip without area, which is dropped. Each remaining
  // strip clips a full-size copy of the picture, shifted back by the strip's own offset, so that
  // the pieces join into one image. They take no touches, which leaves the film below reachable.
  return parts
    .filter(({ width, height }) => width > 0 && height > 0)
    .map((part, index) => (
      <View key={index} pointerEvents="none" style={[styles.placed, styles.part, part]}>
        <PosterPicture
          source={source}
          fit="stretch"
          style={[styles.placed, styles.frame, { left: -part.left, top: -part.top }]}
        />
      </View>
    ));
}

/** A text that the adviser can change. */
const CaptionText = observer(({ store, caption }: Props & { caption: Caption }) => {
  // The hooks must stay above the early return below, or their number would change between
  // renders. The assertion means that this component has to be rendered within a page.
  const open = useOpen(usePage()!.navigator);
  const { name, place, text, lines, isKept, color, ground, notOn, title, hint } = caption;
  const written = store[name];
  // An emptied caption vanishes, and with it the place to touch, unless isKept holds it open.
  // notOn hides a caption on one frame whatever its text.
  if ((!written && !isKept) || notOn === store.selectIndex) return null;
  // The current text serves both as the value and as the placeholder; the colour board appears
  // only for captions that name a colour field.
  const edit = () =>
    open('TextEditPage', {
      title,
      defaultValue: written,
      placeholder: written,
      posterPlaceholder: hint,
      isShowColorBoard: !!color,
      // The store gets the whole caption, not just its name, along with the entered text and the
      // chosen colour.
      getDetail: (entered, chosen) => store.write(caption, entered, chosen),
    });
  return (
    <Press
      aria-label={written || '添加文字'}
      style={[
        styles.placed,
        styles.caption,
        place,
        ground && { backgroundColor: ground[store.selectIndex] },
      ]}
      onPress={edit}
    >
      <Text numberOfLines={lines} style={[text, color && { color: store[color] }]}>
        {written}
      </Text>
    </Press>
  );
});

/** The frame with the film below it; only the frame is captured. */
export const FilmPoster = observer(({ store }: Props) => {
  const { layout, selectIndex, code, canvas } = store;
  // top is taken out because it positions the block through its style; the rest is passed to
  // PersonBlock as props.
  const { top, ...person } = layout.person(selectIndex);
  return (
    <View style={styles.ground}>
      <Film store={store} />
      <Poster canvas={canvas} style={styles.poster}>
        <Frame source={layout.frame(selectIndex)} hole={layout.film} />
        {layout.marks?.map(({ source, ...place }, index) => (
          <View key={index} pointerEvents="none" style={[styles.placed, place]}>
            <PosterPicture source={source} fit="contain" style={styles.whole} />
          </View>
        ))}
        <PersonBlock
          {...person}
          person={{
            face: Chat.getAdviserFaceUrl(),
            name: Chat.getAdviserName(),
            phone: Chat.getAdviserWorkPhone(),
          }}
          code={code.selectQRCode}
          onCode={code.openSheet}
          style={[styles.placed, styles.person, { top }]}
        />
        {layout.captions?.map((caption) => (
          <CaptionText key={caption.name} store={store} caption={caption} />
        ))}
        {!!layout.footer && (
          <Text style={[styles.placed, styles.footer, person.look.lines.text, styles.small]}>
            {layout.footer}
          </Text>
        )}
      </Poster>
    </View>
  );
});

/**
 * The poster covers the film completely, so 'box-none' is essential: the poster itself ignores
 * touches while its children still receive them. The footer's small style comes last in its list
 * to override the font size of the adviser's lines.
 */
const styles = StyleSheet.create({
  placed: { position: 'absolute' },
  ground: { width: WIDTH, height: HEIGHT, backgroundColor: 'rgb(205,205,205)' },
  poster: { width: WIDTH, height: HEIGHT, pointerEvents: 'box-none' },
  part: { overflow: 'hidden' },
  frame: { width: WIDTH, height: HEIGHT },
  person: { left: 0, right: 0 },
  whole: { width: '100%', height: '100%' },
  caption: { justifyContent: 'center' },
  footer: { left: 0, right: 0, bottom: 10, textAlign: 'center', pointerEvents: 'none' },
  small: { fontSize: 10, lineHeight: 12 },
});
