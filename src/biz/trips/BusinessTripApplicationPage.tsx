/*
 * Lets an employee fill in and send an application for a business trip. One
 * BusinessTripApplicationFormStore, made for the employee, holds what is entered; the sections
 * read it as observers and write back through its methods, so the page itself keeps no field
 * values. Sending validates the mounted rows first, then creates the application and opens its
 * detail page with the ID that comes back. The choices and policy lines come from the store's
 * load, which the page starts when it mounts and again through useReturn.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CUSTOM_REASON } from '../../booking/common/TripStore';
import { Button } from '../../components/Button';
import { Form } from '../../components/form';
import { HostScreen } from '../../components/HostScreen';
import { Icon } from '../../components/Icon';
import { InputItem, TextAreaItem } from '../../components/input';
import { List, ListItem } from '../../components/list';
import type { Loading } from '../../components/load/Loading';
import { useSubmit } from '../../components/load/useSubmit';
import { Picker, type PickerOption } from '../../components/picker';
import { RetryLine } from '../../components/RetryLine';
import { COLORS, SPACE, TEXT } from '../../components/theme';
import { locale } from '../../i18n/locale';
import { useOpen, useReturn } from '../../navigation';
import { AboveKeyboard } from '../../platform/AboveKeyboard';
import { Text } from '../../platform/Text';
import { forEmployees } from '../forEmployees';
import { BusinessTripApplicationFormStore } from './BusinessTripApplicationFormStore';
import { Approvers, FellowWorkers, FormBlock } from './PeopleOfTrip';
import { TripFields } from './TripFields';

/**
 * Holds no rows of its own here: each validation is given the mounted Form through the ref, so
 * this one object can serve every visit to the page.
 */
const form = new Form();

/** The form on which an employee asks for a journey. */
export const BusinessTripApplicationPage = forEmployees(({ navigator, employee }) => {
  // The initialiser runs on the first render only. Making the store in the body would throw away
  // what was typed on each render, and a later change of employee does not reach the existing
  // store.
  const [store] = useState(() => new BusinessTripApplicationFormStore(employee));
  const rows = useRef<Form>(null);
  const open = useOpen(navigator);
  const submit = useSubmit({ loading: locale.businessApplication_submitting });
  // The arrow returns whatever load returns, and React takes an effect's result as its cleanup:
  // load must give back nothing or a function.
  useEffect(() => store.load(), [store]);
  // Load therefore runs more than once in the life of a store, also from the retry line, and must
  // cope with a form that is already partly filled in.
  useReturn(() => store.load());

  // A failed validation ends here, before any request. Otherwise the ID that the store resolves
  // with is passed straight to the detail page.
  const send = () => {
    if (!form.validateFields(rows.current)) return;
    void submit(
      () => store.createBusinessTripApplication(),
      (ID) => open('BusinessTripApplicationDetailPage', { ID }),
    );
  };
  return (
    <HostScreen
      title={locale.businessApplication_tripApplicate}
      navigator={navigator}
      rightText="列表"
      onRightClick={() => open('BusinessTripApplicationListPage', { AccountNo: employee.Account })}
    >
      <AboveKeyboard style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Form ref={rows}>
            <Purpose store={store} />
            <Trips store={store} navigator={navigator} />
            <Policy store={store} />
            <FellowWorkers store={store} navigator={navigator} />
            <Approvers store={store} />
          </Form>
        </ScrollView>
        <Button type="barButton" onClick={send}>
          {locale.businessApplication_submit}
        </Button>
      </AboveKeyboard>
    </HostScreen>
  );
});

interface Props {
  store: BusinessTripApplicationFormStore;
}

/** Why somebody travels, and at whose expense. */
const Purpose = observer(({ store }: Props) => {
  const { travelReasonList, costList, policy } = store;
  // Takes the first failure in the order reasons, cost centres, policy, so one line appears even
  // if several loads failed. Its retry calls the whole load, not just the part that failed; load
  // is handed over unbound and must not depend on its receiver.
  const failure = [travelReasonList, costList, policy].find((one) => one.failure)?.failure;
  return (
    <>
      {!!failure && <RetryLine message={failure} onRetry={store.load} />}
      <List style={styles.first}>
        <Choice
          title={locale.orderDetail_tripReason}
          hint={locale.businessApplication_selectReason}
          list={travelReasonList}
          chosen={store.travelPurposeID}
          onChoose={(travelPurposeID) => store.edit({ travelPurposeID })}
        />
        {store.travelPurposeID === CUSTOM_REASON && (
          <TextAreaItem
            autoHeight
            title={locale.businessApplication_custom}
            placeholder={locale.orderDetail_tripReason}
            value={store.travelPurpose}
            onChange={(travelPurpose) => store.edit({ travelPurpose })}
          />
        )}
        <Choice
          title={locale.orderDetail_costCenter}
          hint={locale.businessApplication_costCenter}
          list={costList}
          chosen={store.costCenterID}
          onChoose={(costCenterID) => store.edit({ costCenterID })}
        />
      </List>
    </>
  );
});

interface ChoiceProps {
  title: string;
  hint: string;
  list: Loading<PickerOption[]>;
  /**
   * Null means that nothing is chosen yet; 0 counts as a choice.
   */
  chosen: number | null;
  onChoose: (value: number) => void;
}

/**
 * The picker works with one value per column, so a chosen 7 goes in as [7], null as [], and the
 * first element comes back out as a number. It stays disabled until there is a result. After a
 * failure the hint replaces the loading text, since the row would otherwise seem to load for ever.
 */
const Choice = observer(({ title, hint, list, chosen, onChoose }: ChoiceProps) => (
  <Picker
    title={title}
    extra={list.result || list.failure ? hint : locale.loading}
    disabled={!list.result}
    data={list.result}
    cols={1}
    value={chosen === null ? [] : [chosen]}
    onChange={([value]) => onChoose(Number(value))}
  >
    <ListItem arrow="horizontal">{title}</ListItem>
  </Picker>
));

/**
 * Keyed by trip.id and not by place, because places shift: when the second of three trips is
 * removed, the third moves from place 2 to 1 and its heading from 3 to 2, while its component
 * stays the same. The total of days is one field for the whole application, below the trips.
 * addTrip and typeDays are passed unbound, so they must work without their receiver.
 */
const Trips = observer(
  ({ store, navigator }: Props & Pick<Parameters<typeof TripFields>[0], 'navigator'>) => (
    <>
      {store.trips.map((trip, place) => (
        <TripFields key={trip.id} {...{ store, trip, place, navigator }} />
      ))}
      <Button type="ghost" style={styles.add} onClick={store.addTrip}>
        {locale.businessApplication_addTrip}
      </Button>
      <List>
        <InputItem
          last
          type="number"
          labelNumber={6}
          placeholder={locale.businessApplication_inputBusTravelDays}
          value={store.totalDays}
          onChange={store.typeDays}
        >
          {locale.businessApplication_busTravelDays}
        </InputItem>
      </List>
    </>
  ),
);

/**
 * The lines are read while the observer renders, so the block appears once they arrive and is left
 * out while there are none. Each line is its own key, which requires the texts to differ from one
 * another.
 */
const Policy = observer(({ store: { getPolicies: lines } }: Props) =>
  lines.length ? (
    <FormBlock title={locale.orderDatail_travelPolicy}>
      {lines.map((line) => (
        <View key={line} style={styles.rule}>
          <Icon icon="0xe67a" size={16} color={COLORS.secondary} />
          <Text style={styles.ruleText}>{line}</Text>
        </View>
      ))}
    </FormBlock>
  ) : null,
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: SPACE.l },
  first: { marginTop: SPACE.s },
  add: { margin: SPACE.m, marginBottom: SPACE.s },
  rule: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, paddingVertical: 2 },
  ruleText: { ...TEXT.body, flexShrink: 1 },
});
