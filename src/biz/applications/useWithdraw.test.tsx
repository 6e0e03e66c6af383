import { renderHook } from '@testing-library/react-native';
import { ApplicationState } from '@/booking/common/order/applicationState';
import { PagedList } from '@/components/load/PagedList';
import type { BusinessTripApplication } from '@/net/services/BusinessTrip';
import { Alert } from '@/platform/Alert';
import { useWithdraw } from './useWithdraw';

test.each([
  [ApplicationState.approved, false],
  [ApplicationState.used, true],
])(
  'whoever cancels an application in state %i reads that its orders stay: %s',
  (StatusID, told) => {
    const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined as never);
    const list = new PagedList<BusinessTripApplication>(() => new Promise(() => {}));
    const { result: withdraw } = renderHook(() => useWithdraw(list));
    withdraw.current({ ID: 1, StatusID } as BusinessTripApplication);
    expect(String(alert.mock.lastCall![1]).includes('订单仍然有效')).toBe(told);
  },
);
