/*
 * Draws three tiles, for the album, the camera and a report, and ties a press on each to the
 * callback that the props hold for it. It keeps no state and does not touch the bar.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { chatIcons } from '../../chatIcons';

/**
 * Each callback may be missing: its tile is drawn all the same, with no handler for the press.
 */
export interface ActionsPanelProps {
  onSendImage?: () => void;
  onSendCamera?: () => void;
  onReportClick?: () => void;
}

const Tile = ({ icon, name, onPress }: { icon: string; name: string; onPress?: () => void }) => (
  <Press style={styles.tile} onPress={onPress}>
    <View style={styles.square}>
      <Icon icon={icon} size={30} color="#555" />
    </View>
    <Text style={styles.name}>{name}</Text>
  </Press>
);

/** A tile leaves the panel open. */
export const ActionsPanel = ({ onSendImage, onSendCamera, onReportClick }: ActionsPanelProps) => (
  <View style={styles.panel}>
    <Tile icon={chatIcons.IconPictrue} name="相册" onPress={onSendImage} />
    <Tile icon={chatIcons.IconCamera} name="拍摄" onPress={onSendCamera} />
    <Tile icon={chatIcons.reportImg} name="举报" onPress={onReportClick} />
  </View>
);

/**
 * The height of 165 matches what InputBar tells the host for this panel: 430 less 100 in the
 * design that is 750 wide makes 330, and half of that is 165. Change both together.
 */
const styles = StyleSheet.create({
  panel: { height: 165, padding: 20, gap: 20, flexDirection: 'row', flexWrap: 'wrap' },
  tile: { alignItems: 'center' },
  square: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#fff',
  },
  name: { ...TEXT.caption, marginTop: 6 },
});
