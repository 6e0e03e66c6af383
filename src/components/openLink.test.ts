/*
 * Drives `openLink` against a mocked alert and a stubbed `callPhone`. One test takes the buttons
 * out of the recorded alert and presses them itself; the table counts the pages opened for other
 * addresses.
 */
import { Alert, type AlertButton } from '@/platform/Alert';
import { MyNativeModule } from '@/platform/native';
import { openLink } from './openLink';

const alert = jest.mocked(Alert.alert);
const callPhone = jest.spyOn(MyNativeModule, 'callPhone').mockResolvedValue(undefined);
const open = jest.fn();
// Forgets recorded calls but keeps the resolved promise of `callPhone`, which `dial` needs for its
// `catch`.
beforeEach(() => jest.clearAllMocks());

test('a telephone is asked about with its bare number and called only after a yes', () => {
  openLink('tel:+86 (20) 8888-0001', open);
  const [title, message, buttons] = alert.mock.calls[0]!;
  expect([title, message]).toEqual(['', '+86 (20) 8888-0001']);
  const [no, yes] = buttons as AlertButton[];
  no!.onPress?.();
  expect(callPhone).not.toHaveBeenCalled();
  // `dial` awaits nothing before `callPhone`, so the call is recorded as soon as the press
  // returns.
  yes!.onPress?.();
  expect(callPhone).toHaveBeenCalledWith('+86 (20) 8888-0001');
  expect(open).not.toHaveBeenCalled();
});

test.each([
  ['https://a.test/?next=tel:123', 1],
  ['http://a.test', 1],
  ['tel:*#06#', 0],
  ['tel:--', 0],
  ['javascript:alert(1)', 0],
  ['file:///data', 0],
  ['www.a.test', 0],
  ['', 0],
])('%s opens %i pages and calls nobody', (address, pages) => {
  openLink(address, open);
  expect(open).toHaveBeenCalledTimes(pages);
  expect(alert).not.toHaveBeenCalled();
});
