/*
 * Lets the user tick one of the company's cost centres, or add one that is missing. The page and
 * its extra row share one CostCenterStore: the page shows the store's choice, while the row has a
 * typed name created by addCostItem and passes the result to choice.add. Nothing reaches the
 * caller until the page is confirmed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { useSubmit } from '@/components/load/useSubmit';
import { COLORS, SPACE, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { CostDetail } from '@/net/services/CostInfo';
import { TextInput } from '@/platform/TextInput';
import { forEmployees } from '../forEmployees';
import { CostCenterStore } from './CostCenterStore';
import { SingleChoicePage } from './SingleChoicePage';

interface Props {
  /**
   * The centre to start with. It is read when the store is made, so a later change has no effect
   * on an open page.
   */
  costCenterID?: number | null;
  /** Takes the chosen one, or null when none is ticked. */
  confirm?: (cost: CostDetail | null) => void;
}

/** Asks which cost centre pays; a missing one can be added. */
export const CostCenterPickerPage = forEmployees<Props>((props) => {
  const { employee, costCenterID, confirm } = props;
  // The function form of useState builds the store on the first render and keeps it, so ticks and
  // loaded rows outlast later renders.
  const [store] = useState(() => new CostCenterStore(employee, costCenterID));
  return (
    <SingleChoicePage
      title={locale.booking_cost_center}
      placeholder={locale.passengers_findCostCenter}
      choice={store.choice}
      labelOf={({ CostName }) => CostName}
      onConfirm={(cost) => confirm?.(cost)}
    >
      <NewCostCenter store={store} />
    </SingleChoicePage>
  );
});

function NewCostCenter({ store }: { store: CostCenterStore }) {
  const [customValue, setCustomValue] = useState('');
  const submit = useSubmit(locale.passengers_newCostCenter, {
    failure: locale.passengers_addFailed,
  });
  // Shared by the button and the keyboard's "done" key.
  const add = () => {
    // Blank input does nothing. Otherwise the text goes on untrimmed, as the store trims it: " 展会
    // " becomes "展会". The second function gets the cost centre once there is one. That may be one
    // the list had already, since addCostItem answers with those too.
    if (customValue.trim())
      void submit(
        () => store.addCostItem(customValue),
        (cost) => store.choice.add(cost),
      );
  };
  return (
    <View style={styles.row}>
      <TextInput
        value={customValue}
        placeholder={locale.passengers_newCostCenter}
        aria-label={locale.passengers_newCostCenter}
        returnKeyType="done"
        onChangeText={setCustomValue}
        onSubmitEditing={add}
        style={styles.input}
      />
      <Button type="ghost" onClick={add} style={styles.button} textStyle={styles.caption}>
        {locale.passengers_add}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: SPACE.s, marginBottom: SPACE.s, flexDirection: 'row', gap: SPACE.s },
  input: {
    flex: 1,
    height: 40,
    paddingHorizontal: SPACE.s,
    borderRadius: 5,
    fontSize: 15,
    color: COLORS.textBase,
    backgroundColor: '#fff',
  },
  button: { height: 40, borderWidth: 1 },
  caption: { fontSize: 15, color: theme.color.brandTap },
});
