import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../components/Icon';
import { Press } from '../../components/Press';
import { COLORS } from '../../components/theme';
import { locale } from '../../i18n/locale';
import { EmployeeFilterSheet } from './EmployeeFilterSheet';
import type { EmployeeFilterStore } from './EmployeeFilterStore';

interface Props {
  filter: EmployeeFilterStore;
  /** A dot says so: whoever is missing in the list may only be left out. */
  isOn: boolean;
  onApply: () => void;
  /** Only for those who may add employees. */
  onAdd?: () => void;
}

/** At the right of the chooser's bar. */
export const EmployeeFilterButton = observer(({ filter, isOn, onApply, onAdd }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.buttons}>
      <Press style={styles.button} aria-label={locale.filter} onPress={() => setIsOpen(true)}>
        <Icon icon="0xe675" size={20} color="#fff" />
        {isOn && <View style={styles.dot} />}
      </Press>
      {onAdd && (
        <Press style={styles.button} aria-label={locale.passengers_newEmployees} onPress={onAdd}>
          <Icon icon="0xe680" size={20} color="#fff" />
        </Press>
      )}
      <EmployeeFilterSheet
        visible={isOpen}
        filter={filter}
        onClose={() => setIsOpen(false)}
        onApply={onApply}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 10,
    right: 6,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: COLORS.secondary,
  },
});
