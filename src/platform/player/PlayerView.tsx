import { VideoView } from 'expo-video';
import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Player } from './Player';

export interface PlayerViewProps {
  player: Player;
  /** `cover` crops the picture to fill the view. */
  fit?: 'contain' | 'cover' | 'fill';
  style?: StyleProp<ViewStyle>;
}

/** Where a film shows. It has no controls of its own. */
export const PlayerView = observer(({ player, fit = 'contain', style }: PlayerViewProps) => (
  <VideoView
    player={player.engine?.video ?? null}
    contentFit={fit}
    nativeControls={false}
    pointerEvents="none"
    style={style}
  />
));
