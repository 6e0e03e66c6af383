/*
 * Offers a tile for each given platform and a last one for copying, with a cancel row below. The
 * props it does not use itself go on to `Sheet`, among them `onClose`, which the tiles and the
 * cancel row call as well. Sharing and copying are left to the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import type { SharePlatform } from '@/platform/native';
import { ShareTile, type ShareTarget } from '../ShareTile';
import { SPACE } from '../theme';
import { Sheet } from './Sheet';
import { SheetCancel } from './SheetCancel';

/**
 * The `Record` type demands an entry for each `SharePlatform`, so a new platform does not compile
 * until it has a tile here.
 */
const places: Record<SharePlatform, [target: ShareTarget, label: string]> = {
  1: ['wechat', '微信'],
  2: ['moments', '朋友圈'],
  3: ['weibo', '微博'],
  4: ['qq', 'QQ'],
  5: ['qzone', 'QQ空间'],
};

interface Props {
  title: string;
  /**
   * Tiles appear in this order. The platform is also the React key, so none may occur twice.
   */
  platforms: readonly SharePlatform[];
  onShare: (platform: SharePlatform) => void;
  /** The last tile puts it on the clipboard. */
  copyLabel: string;
  onCopy: () => void;
  visible: boolean;
  onClose: () => void;
}

/** Where a text or a link can go. */
export function ShareSheet({ platforms, onShare, copyLabel, onCopy, ...sheet }: Props) {
  // Wraps an action so that the sheet is asked to close before the action starts.
  const after = (action: () => void) => () => {
    sheet.onClose();
    action();
  };
  return (
    <Sheet {...sheet}>
      <View style={styles.tiles}>
        {platforms.map((platform) => {
          const [target, label] = places[platform];
          return (
            <View key={platform} style={styles.third}>
              <ShareTile target={target} label={label} onPress={after(() => onShare(platform))} />
            </View>
          );
        })}
        <View style={styles.third}>
          <ShareTile target="link" label={copyLabel} onPress={after(onCopy)} />
        </View>
      </View>
      <SheetCancel onPress={sheet.onClose} />
    </Sheet>
  );
}

/**
 * Three tiles come to 99.99% and fit one row; five platforms and the copy tile fill two.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: SPACE.s },
  third: { width: '33.33%' },
});
