/*
 * Checks that cancelling an application runs to its end after the page has closed, and that the
 * user then hears of a failure but not of a success. The service is mocked, so that each run can
 * choose the reply; the page and its navigator are real, because the closing is what matters.
 */
import { ApplicationState } from '@/booking/common/order/applicationState';
import { Toast } from '@/components/Toast';
import { Navigator, Page } from '@/navigation';
import { BusinessTrip } from '@/net/services/BusinessTrip';
import { Alert } from '@/platform/Alert';
import { BusinessTripApplicationStore } from './BusinessTripApplicationStore';

jest.mock('@/navigation', () => ({
  ...jest.requireActual<object>('@/navigation/Navigator'),
  ...jest.requireActual<object>('@/navigation/Page'),
}));
jest.mock('@/net/services/BusinessTrip', () => ({
  BusinessTrip: {
    BTAUpdateStatus: jest.fn(),
    BusinessTripApplicationByID: jest.fn(async () => ({ Detail: { ID: 7, StatusID: 1 } })),
  },
}));

test('whoever leaves while his application is cancelled reads only that it failed', async () => {
  const route = { component: () => null };
  const cancelAndLeave = async (reply: object) => {
    jest.mocked(BusinessTrip.BTAUpdateStatus).mockResolvedValue(reply);
    const page = new Page(new Navigator(route), route);
    const cancelling = new BusinessTripApplicationStore(page).BTAUpdateStatus(
      7,
      ApplicationState.closed,
    );
    // Closed while the change is still under way: the promise above has not been awaited.
    page.close();
    return cancelling;
  };
  expect(await cancelAndLeave({ Code: 0 })).toBe(true);
  // Without `Code: 0` the reply counts as a refusal, and its message follows the name of the
  // change.
  expect(await cancelAndLeave({ Msg: '已有人审批' })).toBe(false);
  expect(Alert.alert).not.toHaveBeenCalled();
  expect(jest.mocked(Toast.aside).mock.calls).toEqual([['取消申请：已有人审批']]);
});
