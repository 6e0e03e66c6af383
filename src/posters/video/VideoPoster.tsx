/*
 * Stacks the poster in two layers: the touchable film at the bottom, and above it the canvas with
 * the frame and the person block. The store's layout places both. The film lies outside the
 * canvas, so a capture holds the frame with an opening where the film belongs. The upper layer
 * lets touches through except at the code, so a press on the opening reaches the film below and
 * starts the choosing.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Press } from '../../components/Press';
import { Chat } from '../../messaging';
import { Picture } from '../../platform/Picture';
import { PlayerView } from '../../platform/player';
import { Poster } from '../canvas/Poster';
import { PosterPicture } from '../canvas/PosterPicture';
import { WIDTH } from '../editor/templates';
import { PersonBlock } from '../person/PersonBlock';
import { HEIGHT, type Box } from './layouts';
import type { PosterVideoStore } from './PosterVideoStore';

/** The chosen film, or the invitation to choose one. */
const Film = observer(({ store }: { store: PosterVideoStore }) => {
  const { player, layout } = store;
  // Both boxes are measured from the area's own corner, so a layout that leaves one out gets the
  // full area, starting at 0, 0.
  const { area, preview = whole(area), invitation = whole(area) } = layout;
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
        <Picture
          own={require('../images/posterVideoTemplateSecondAddVideo.png') as ImageSourcePropType}
          fit="stretch"
          style={[styles.placed, invitation]}
        />
      )}
    </Press>
  );
});

/**
 * Film can use this from above because it runs at rendering, when the module has already been
 * evaluated.
 */
const whole = ({ width, height }: Box): Box => ({ left: 0, top: 0, width, height });

/** A picture with a hole, through which the film shows. */
function Frame({ source, hole }: { source: ImageSourcePropType; hole: Box }) {
  const right = hole.left + hole.width;
  const bottom = hole.top + hole.height;
  // The strips above, below, left and right of the hole. The newYear hole is as wide as the
  // poster, so both side strips have width 0 and are dropped below; of the 1920 drawn units, 440
  // remain above the hole and 280 beneath it.
  const parts: Box[] = [
    { left: 0, top: 0, width: WIDTH, height: hole.top },
    { left: 0, top: bottom, width: WIDTH, height: HEIGHT - bottom },
    { left: 0, top: hole.top, width: hole.left, height: hole.height },
    { left: right, top: hole.top, width: WIDTH - right, height: hole.height },
  ];
  // Each strip clips a full-size copy of the picture that is shifted back by the strip's own
  // offset, so the pieces line up as one picture. The lower strip starts at 1640 drawn units, and
  // its copy is moved up by as much.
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

/** The frame with the film below it; only the frame is captured. */
export const VideoPoster = observer(({ store }: { store: PosterVideoStore }) => {
  const { layout, selectIndex, code, canvas } = store;
  // top is split off because it positions the block; the rest goes to PersonBlock as props.
  const { top, ...person } = layout.person(selectIndex);
  return (
    <View style={styles.ground}>
      <Film store={store} />
      <Poster canvas={canvas} style={styles.poster}>
        <Frame source={layout.frame(selectIndex)} hole={layout.film} />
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
      </Poster>
    </View>
  );
});

const styles = StyleSheet.create({
  placed: { position: 'absolute' },
  ground: { width: WIDTH, height: HEIGHT, backgroundColor: 'rgb(205,205,205)' },
  poster: { width: WIDTH, height: HEIGHT, pointerEvents: 'box-none' },
  part: { overflow: 'hidden' },
  frame: { width: WIDTH, height: HEIGHT },
  person: { left: 0, right: 0 },
});
