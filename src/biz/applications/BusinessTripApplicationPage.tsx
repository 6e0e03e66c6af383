/*
 * Lets an employee fill in a travel application and send it. One store, made when the page mounts,
 * holds what is typed and chosen; the sections are observers that read it and write back through
 * its methods, so they keep no state of their own. Sending first asks the form whether its rows
 * are complete, then lets the store create the application, and finally opens the detail page with
 * the ID from the answer. The field for a reason in one's own words shows only while the chosen
 * purpose is `CUSTOM_REASON`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CUSTOM_REASON } from '@/booking/common/order/BusinessTerms';
import { PolicyLines } from '@/booking/common/policy/PolicyLines';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { Form, useForm } from '@/components/form';
import { AddButton } from '@/components/form/AddButton';
import { FormCard, Inside } from '@/components/form/FormCard';
import { LoadedPickerRow, TextRow } from '@/components/form/formRows';
import { HostScreen } from '@/components/HostScreen';
import { TextAreaItem } from '@/components/input';
import { useSubmit } from '@/components/load/useSubmit';
import { RetryLine } from '@/components/RetryLine';
import { SPACE } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { useAskToLeave } from '@/components/useAskToLeave';
import { locale } from '@/i18n/locale';
import { useOpen, useReturn, type Navigator } from '@/navigation';
import { forEmployees } from '../forEmployees';
import { BusinessTripApplicationFormStore } from './BusinessTripApplicationFormStore';
import { Approvers, FellowWorkers } from './PeopleOfTrip';
import { TripFields } from './TripFields';

/** The form on which an employee asks for a journey. */
export const BusinessTripApplicationPage = forEmployees(({ navigator, employee }) => {
  // The initialiser runs on the first render only: what is filled in survives further renders, and
  // a changed `employee` would not reach the store.
  const [store] = useState(() => new BusinessTripApplicationFormStore(employee));
  const { rows, isComplete } = useForm();
  const open = useOpen(navigator);
  const submit = useSubmit(locale.businessApplication_tripApplicate, {
    loading: locale.businessApplication_submitting,
  });
  // What `load` returns becomes the cleanup of the effect, so it may be a function or nothing, but
  // not a promise.
  useEffect(() => store.load(), [store]);
  // The same `load` is used again here, so it has to cope with a store that the user has already
  // filled in.
  useReturn(() => store.load());
  // Handed over as a function, so that `isUnsent` is read when the question arises and not when
  // the page was rendered.
  useAskToLeave(() => store.isUnsent);

  const send = () => {
    if (!isComplete()) return;
    void submit(
      () => store.createBusinessTripApplication(),
      ({ ID, isRepeated }) => {
        // A repeated application comes with an ID as well and opens the same page; the toast is
        // the only difference.
        open('BusinessTripApplicationDetailPage', { ID });
        if (isRepeated) Toast.info(locale.businessApplication_repeated);
      },
    );
  };
  return (
    <HostScreen
      title={locale.businessApplication_tripApplicate}
      navigator={navigator}
      rightText="列表"
      onRightClick={() => open('BusinessTripApplicationListPage', { AccountNo: employee.Account })}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Form ref={rows}>
          <Purpose store={store} />
          <Trips store={store} navigator={navigator} />
          <Policy store={store} />
          <FellowWorkers store={store} navigator={navigator} />
          <Approvers store={store} />
        </Form>
      </ScrollView>
      <SubmitBar text={locale.businessApplication_submit} onPress={send} />
    </HostScreen>
  );
});

interface Props {
  store: BusinessTripApplicationFormStore;
}

/** Why somebody travels, and at whose expense. */
const Purpose = observer(({ store }: Props) => (
  <FormCard>
    <LoadedPickerRow
      title={locale.orderDetail_tripReason}
      hint={locale.businessApplication_selectReason}
      list={store.travelReasonList}
      value={store.travelPurposeID}
      onChange={(travelPurposeID) => store.edit({ travelPurposeID })}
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
    <LoadedPickerRow
      title={locale.orderDetail_costCenter}
      hint={locale.businessApplication_costCenter}
      list={store.costList}
      value={store.costCenterID}
      onChange={(costCenterID) => store.edit({ costCenterID })}
    />
  </FormCard>
));

/**
 * Keyed by `trip.id` and not by `place`, so that the fields stay with their trip when one before
 * it goes and the places shift. `addTrip` and `typeDays` are passed on bare and must work without
 * their store as `this`.
 */
const Trips = observer(({ store, navigator }: Props & { navigator: Navigator }) => (
  <>
    {store.trips.map((trip, place) => (
      <TripFields key={trip.id} {...{ store, trip, place, navigator }} />
    ))}
    <AddButton title={locale.businessApplication_addTrip} onPress={store.addTrip} />
    <FormCard>
      <TextRow
        type="number"
        placeholder={locale.businessApplication_inputBusTravelDays}
        value={store.totalDays}
        onChange={store.typeDays}
      >
        {locale.businessApplication_busTravelDays}
      </TextRow>
    </FormCard>
  </>
));

/**
 * `getPolicies` is read like a field and yields the lines themselves; it is not called.
 */
const Policy = observer(({ store: { policy, getPolicies: lines } }: Props) => {
  const { failure, reload } = policy;
  // No card while there is nothing to tell, be it that the policy is still loading or that it has
  // no lines. A failure does get a card, and takes precedence over lines, because the user needs
  // the way to retry.
  if (!failure && !lines.length) return null;
  return (
    <FormCard title={locale.orderDatail_travelPolicy}>
      <Inside>
        {failure ? <RetryLine message={failure} onRetry={reload} /> : <PolicyLines lines={lines} />}
      </Inside>
    </FormCard>
  );
});

const styles = StyleSheet.create({ content: { paddingBottom: SPACE.l } });
