/*
 * Draws the two rows of controls used around a poster, one while it is being edited and one while
 * it fills the screen. Neither keeps any state: what a press does is decided by the callbacks
 * handed in. The editing row is built from a record whose keys serve as captions, while the
 * preview bar has a fixed way back and a fixed save button.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { BackKey } from '@/platform/BackKey';
import { Text } from '@/platform/Text';

/** Over a poster that is being made: what can be done with it, by the names of the buttons. */
export const PosterActions = ({ actions }: { actions: Record<string, () => void> }) => (
  <View style={styles.actions}>
    {Object.entries(actions).map(([name, onPress]) => (
      <Press key={name} style={styles.action} onPress={onPress}>
        <Text style={styles.actionText}>{name}</Text>
      </Press>
    ))}
  </View>
);

/**
 * Leaving is reached by two ways, the device's back key and the button on the bar, and both end in
 * the same onBack.
 */
interface PreviewProps {
  onBack: () => void;
  onSave: () => void;
}

/** Over a poster that fills the screen. */
export const PreviewBar = ({ onBack, onSave }: PreviewProps) => (
  <View style={styles.previewBar}>
    <BackKey
      onPress={() => {
        onBack();
        // By the convention of React Native's back handling, true says that the press has been
        // dealt with, so that it closes the preview and does not leave the page as well.
        return true;
      }}
    />
    <Press aria-label="返回" style={styles.previewAction} onPress={onBack}>
      <Icon icon="0xe183" size={20} color="#fff" />
    </Press>
    <Press style={styles.previewAction} onPress={onSave}>
      <Text style={styles.previewText}>保存</Text>
    </Press>
  </View>
);

const styles = StyleSheet.create({
  actions: { height: 60, flexDirection: 'row', justifyContent: 'space-around' },
  action: { minWidth: 100, alignItems: 'center', justifyContent: 'center' },
  actionText: { fontSize: 22, color: '#fff' },
  previewBar: {
    height: 40,
    marginHorizontal: 20,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  previewAction: { minWidth: 44, justifyContent: 'center' },
  previewText: { fontSize: 20, color: '#fff', textAlign: 'right' },
});
