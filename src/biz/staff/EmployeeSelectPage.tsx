/*
 * Puts together the page on which travellers are chosen. EmployeeSelectStore finds the people, by
 * scope, filter and typed text, while EmployeeSelection holds who is ticked; recent names, list
 * and chips all share that one selection, so it outlives each new search. Confirming checks the
 * number of people and hands them to checkedData as the page answers.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { HostScreen } from '@/components/HostScreen';
import { SearchField } from '@/components/input';
import { useAsk } from '@/components/load/useSubmit';
import { Press } from '@/components/Press';
import { SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { PermissionInfo } from '@/net/services/PermissionInfo';
import type { PolicyKind } from '@/net/services/PolicyInfo';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import { forEmployees } from '../forEmployees';
import { EmployeeFilterButton } from './EmployeeFilterButton';
import { EmployeeSelectedChips } from './EmployeeSelectedChips';
import { EmployeeSelection } from './EmployeeSelection';
import { EmployeeSelectList } from './EmployeeSelectList';
import { BelowRecent, EmployeeSelectRecent } from './EmployeeSelectRecent';
import { EmployeeSelectStore } from './EmployeeSelectStore';

interface Props {
  /** Who is chosen already. */
  staffData: readonly EmployeeRecord[];
  productType: PolicyKind;
  /** How many have to be chosen; 0 or nothing for any number. */
  limitNum?: number;
  /** 1: fellow workers, without the user himself. */
  type?: number;
  /** Given, people of different travel policies may go together. */
  routetrip?: unknown;
  /** Takes the chosen ones. */
  checkedData?: (employees: EmployeeRecord[]) => void;
}

/**
 * The value of type that changes the title and makes the store leave the user out of what it
 * offers.
 */
const FELLOWS = 1;

/** Chooses who travels, from among those for whom the user may book. */
export const EmployeeSelectPage = forEmployees<Props>(
  observer(({ navigator, employee, staffData, limitNum, type, checkedData, ...rules }) => {
    // What the destructuring leaves over, productType and routetrip among it, goes to the
    // selection as a whole. A prop newly taken out by name above would no longer reach it.
    const { productType } = rules;
    // Built once and kept while the page lives: a later change of employee, type or staffData
    // reaches neither the store nor the selection.
    const [store] = useState(() => new EmployeeSelectStore(employee, type === FELLOWS));
    const [selection] = useState(() => new EmployeeSelection(rules, staffData));
    // The page must open the store itself, as building it loads nothing. open also sets up the
    // wait for the recent names before it starts the list.
    useEffect(() => store.open(), [store]);
    const page = usePage()!;
    const open = useOpen(navigator);
    const ask = useAsk();
    // Without this right the filter button gets no onAdd at all. With it, the wizard receives
    // store.refresh, which clears the typed text but keeps the confirmed filter.
    const mayAdd = PermissionInfo.hasPermission(
      employee.Permission.DataAccessPermissions,
      'Employee_Add',
    );

    // The store keeps each policy it has fetched, so asking again for the same one needs no
    // further request.
    const showPolicy = ({ PolicyID }: EmployeeRecord) =>
      void ask(
        () => store.getPolicy(PolicyID, productType),
        (text) => Alert.alert(locale.businessTripPolicy, text, [{ text: locale.confirm }]),
      );
    const confirm = () => {
      const { employees } = selection;
      // With limitNum 2 and three people ticked the page stays and says how many are wanted. With
      // 0 or nothing the check is passed over, and any number goes through, nobody included.
      if (limitNum && employees.length !== limitNum) {
        Alert.alert(`请选择${limitNum}个员工`);
        return;
      }
      // A caller may leave checkedData out; the page answers all the same.
      page.answer(() => checkedData?.(employees));
    };
    return (
      <HostScreen
        title={
          type === FELLOWS ? locale.passengers_choosingPeers : locale.passengers_EmployeeSelection
        }
        navigator={navigator}
        rightView={
          <EmployeeFilterButton
            filter={store.filter}
            isOn={store.isFiltered}
            onApply={store.applyFilter}
            onAdd={mayAdd ? () => open('EmployeeAddWizard', { refresh: store.refresh }) : undefined}
          />
        }
      >
        <Search store={store} />
        <EmployeeSelectRecent recent={store.PSOPassengerList} selection={selection} />
        <BelowRecent recent={store.PSOPassengerList}>
          <EmployeeSelectList
            list={store.employeeList}
            selection={selection}
            onPolicy={showPolicy}
          />
        </BelowRecent>
        <EmployeeSelectedChips selection={selection} />
        <SubmitBar text={locale.confirm} onPress={confirm} />
      </HostScreen>
    );
  }),
);

/**
 * An observer of its own because it reads condition, which changes with every letter: the page
 * around it does not read it and so is not drawn anew while somebody types.
 */
const Search = observer(({ store }: { store: EmployeeSelectStore }) => (
  <View style={styles.search}>
    <SearchField
      placeholder={locale.passengers_staffSearchPlaceholder}
      value={store.condition}
      onType={store.type}
      onSearch={store.search}
      style={styles.field}
    />
    <Press style={styles.button} onPress={store.search}>
      <Text style={styles.buttonText}>搜索</Text>
    </Press>
  </View>
));

const styles = StyleSheet.create({
  search: { paddingLeft: SPACE.m, paddingVertical: SPACE.xs, flexDirection: 'row' },
  field: { flex: 1 },
  button: { height: 40, paddingHorizontal: SPACE.m, justifyContent: 'center' },
  buttonText: { ...TEXT.body, color: theme.color.brandTap },
});
