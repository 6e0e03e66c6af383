/*
 * Turns a tap on a menu entry into a page, a refusal or a question. `wayInto` decides from the
 * employee's rights, and the `pages` table knows which page belongs to which entry and what it is
 * given. The returned function joins the two.
 */
import { locale } from '@/i18n/locale';
import { useOpen, type Navigator } from '@/navigation';
import type { BizAccountRecord } from '@/net/records';
import { Alert } from '@/platform/Alert';
import { approvesJourneys, wayInto, type MenuEntry } from './menu';

/** Opens an entry of the menu, or says why not. `onDecided` hears of each approval. */
export function useMenu(navigator: Navigator, employee: BizAccountRecord, onDecided: () => void) {
  const open = useOpen(navigator);
  const { Account: AccountNo, CorpCode } = employee;
  // Both approval lists get the same parameters; `onDecided` travels along as `RefreshEvent`.
  const approvals = { AccountNo, CompanyID: CorpCode, RefreshEvent: onDecided };

  // `isPrivate` is passed only from the question below; an entry that opens directly leaves it
  // undefined.
  const pages: Record<MenuEntry, (isPrivate?: true) => void> = {
    flight: (isPrivate) => open('FlightSearchPage', { isPrivate }),
    hotel: () => open('HotelSearchPage'),
    train: (isPrivate) => open('TrainHomePage', { isPrivate }),
    application: () => open('BusinessTripApplicationPage'),
    orders: () => open('BizMyOrdersPage', { AccountNo }),
    approvals: () =>
      approvesJourneys(employee)
        ? open('ApplicationApprovalListPage', approvals)
        : open('OrderApprovalListPage', approvals),
    consultants: () => open('BizConsultantPage'),
  };

  return (entry: MenuEntry) => {
    const way = wayInto(entry, employee);
    if (way === 'open') return pages[entry]();
    if (way === 'closed') {
      return Alert.alert(locale.remind, locale.home_alert_jurisdiction, [{ text: locale.ok }]);
    }
    // Reached only by flights and trains where journeys are approved first. One answer opens the
    // entry's own page as private, the other leads to the travel application instead.
    return Alert.alert(
      locale.home_alert_reserveTitle,
      locale.home_alert_reserveSubstance,
      [
        { text: locale.home_alert_cpEntrance, onPress: () => pages[entry](true) },
        { text: locale.home_alert_travelApplication, onPress: () => pages.application() },
      ],
      { cancelable: true },
    );
  };
}
