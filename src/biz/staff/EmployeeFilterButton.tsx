import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarIcon } from '@/components/BarIcon';
import { locale } from '@/i18n/locale';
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
      <BarIcon icon="0xe675" label={locale.filter} hasDot={isOn} onPress={() => setIsOpen(true)} />
      {onAdd && <BarIcon icon="0xe680" label={locale.passengers_newEmployees} onPress={onAdd} />}
      <EmployeeFilterSheet
        visible={isOpen}
        filter={filter}
        onClose={() => setIsOpen(false)}
        onApply={onApply}
      />
    </View>
  );
});

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
