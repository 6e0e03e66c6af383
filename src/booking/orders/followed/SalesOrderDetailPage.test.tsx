/*
 * Renders the order page against a mocked server call and checks what a reader would see. One
 * group feeds it incomplete or malformed lines and expects the rest of the order to survive; the
 * other follows a train through change and refund. Both go through `show`, which has to be awaited
 * before anything is queried.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { EmptyScreen, Navigator } from '@/navigation';
import { ServingClient } from '@/net/ServingClient';
import { SalesOrderDetailPage } from './SalesOrderDetailPage';

/**
 * Only the order request is answered with `Data`; other methods get null. The awaited heading
 * appears once the order is in, so later queries do not meet the loading state.
 */
async function show(Data: unknown) {
  jest
    .spyOn(ServingClient, 'execute')
    .mockImplementation(async (method) =>
      method === 'OrmidaCore.SalesOrderGet' ? { Code: 0, Data } : null,
    );
  const navigator = new Navigator({ component: EmptyScreen });
  render(<SalesOrderDetailPage navigator={navigator} OrderID="T1" BookerID="1" />);
  await waitFor(() => expect(screen.getByText('联系人信息')).toBeTruthy());
}

/** Each kind of line with nothing more than what makes it one, and then with nonsense. */
const bare = ['TicketDetails', 'TrainDetails', 'HotelDetails', 'InsuranceDetails', 'VisaDetails'];

// Each row gives a title and the ProductSalesOrders. The 809 line has no details because a hired
// car is known by its category alone.
test.each([
  ['without products', undefined],
  ['with bare ones', [...bare.map((name) => ({ [name]: [{}] })), { ProductCategoryID: 809 }]],
  [
    'with nonsense',
    [
      null,
      'x',
      ...bare.map((name) => ({
        [name]: [null, { TakeOffDate: 'soon', ArrivalDate: 7, ElapsedTime: 5, CabinClass: [] }],
        Intro: {},
        PSOTypeID: '2',
        PSOPassengers: [null, { PassengerName: {} }],
        TicketExpenses: {},
        PSOHotel: 'x',
      })),
    ],
  ],
])('an order %s still shows the rest', async (_, ProductSalesOrders) => {
  await show({ SOShortNr: 'T1', BookerName: '蔡会员', ProductSalesOrders });
  expect(screen.getAllByText('蔡会员')).toHaveLength(2);
  expect(screen.getByText('未填写')).toBeTruthy();
  // A missing or malformed value must not reach the screen as a word.
  expect(screen.queryByText(/undefined|NaN|Invalid|null/)).toBeNull();
});

/**
 * Equal Intro values make these lines one trip. The ticket text has ten characters before the
 * seat, which is where `seatOf` cuts when there is no point.
 */
const train = (PSOTypeID: number, name: string) => ({
  ProductCategoryID: 3,
  Intro: '广州-长沙',
  PSOTypeID,
  CustomerDocStatusID: 11,
  TrainDetails: [{ TrainNr: `G${PSOTypeID}`, ElapsedTime: 150 }],
  PSOPassengers: [{ PassengerName: name, CertNr: '1', TicketNrDisplay: 'E123456789 05车厢12A号' }],
});

test('a train that was changed keeps its card, without travellers; a changed change vanishes', async () => {
  // Type 1 loses 甲 to 2 and 4, and type 2 loses him to 4. Cards 1 and 4 remain, so the duration
  // appears twice but the name once.
  await show({ SOShortNr: 'T1', ProductSalesOrders: [1, 2, 4].map((type) => train(type, '甲')) });
  expect(screen.getByText('火车票信息(原始单)')).toBeTruthy();
  expect(screen.queryByText('火车票信息(改签单)')).toBeNull();
  expect(screen.getByText('火车票信息(退票单)')).toBeTruthy();
  expect(screen.getAllByText('甲')).toHaveLength(1);
  expect(screen.getAllByText('2h30m')).toHaveLength(2);
});
