/*
 * Loads one application by its number into a store of its own and lays out the page around it. The
 * cards scroll, while the actions stay below them and work on the same store, so what they change
 * there shows in the cards. The application is loaded when the page opens, when its number
 * changes, and again on each return to the page.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { Waiting } from '@/components/load/Waiting';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage, useReturn } from '@/navigation';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { ApplicationActions } from './ApplicationActions';
import { ApplicationFacts, Policy, Trips } from './ApplicationParts';
import { ApprovalWay } from './ApprovalWay';
import { BusinessTripApplicationStore } from './BusinessTripApplicationStore';

interface Props {
  /** The number of the application. */
  ID: number;
  /** 1 for those who approve it. */
  type?: 1;
  /** Hears its state after each load and change. */
  RefreshEvent?: (ID: number, StatusID: number) => void;
}

/** A travel application: what it asks for, how far it is, and what the user can do about it. */
export const BusinessTripApplicationDetailPage = forEmployees<Props>(
  observer(({ navigator, employee, ID, type, RefreshEvent }: Props & EmployeeProps) => {
    const page = usePage();
    // Made once and kept for the life of the page. The employee and RefreshEvent are set at that
    // moment, so other values passed in later renders don't reach the store.
    const [store] = useState(() =>
      Object.assign(new BusinessTripApplicationStore(page), { userInfo: employee, RefreshEvent }),
    );
    // A new function at each render, for the retry and the return to the page.
    const load = () => void store.businessTripApplicationByID(ID);
    // Repeats the call instead of using load: as a dependency, load would differ at each render
    // and start the effect again each time.
    useEffect(() => void store.businessTripApplicationByID(ID), [store, ID]);
    // It may have been booked under meanwhile.
    useReturn(load);
    // The detail goes first: a failure is shown, with its retry, only as long as there is no
    // application to show.
    const { detail, failure } = store;
    return (
      <HostScreen
        title={locale.orderDatail_applicateDatail}
        navigator={navigator}
        rightIcon="0xe666"
        rightLabel={locale.home_nav_home}
        onRightClick={() => navigator.popToTop()}
      >
        {detail ? (
          <View style={styles.page}>
            <ScrollView contentContainerStyle={styles.content}>
              <ApplicationFacts application={detail} />
              <Trips application={detail} />
              <Policy application={detail} />
              <ApprovalWay application={detail} userCode={employee.Account} />
            </ScrollView>
            <ApplicationActions
              application={detail}
              store={store}
              employee={employee}
              isApprover={type === 1}
              navigator={navigator}
            />
          </View>
        ) : (
          <Waiting failure={failure} onRetry={load} texts={{ loading: locale.orderDatail_later }} />
        )}
      </HostScreen>
    );
  }),
);

/**
 * The page fills the screen so that the scrolling part shrinks and the actions keep their place at
 * the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: SPACE.m },
});
