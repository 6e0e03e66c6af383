/*
 * Orders rooms in one hotel and checks the stay as it is read back, the loss of a room after the
 * order, and the reasons for a refusal. The tests start from a request for three guests in two
 * rooms, and the refused cases damage a part of it, either the XML text or the fields beside it.
 * Orders that are taken are read only after later(10), when the outcome of the reservation shows.
 */
import { roomOrder } from '../hotels/roomOrder';
import { testAgency } from '../testing';
import { later, orderDesk, personal } from './orderDesk';
import { OrderState } from './states';

const agency = testAgency();
const { place, read } = orderDesk(agency);
afterEach(() => jest.restoreAllMocks());

/** 悦行商务酒店 in 上海, where some rooms are in trouble. */
const HOTEL = '10092';
/**
 * Two lists of guests make two rooms, the first for two people and the second for one.
 */
const room = (name: string) => ({
  ...roomOrder(HOTEL, name, [
    [
      ['LEI', 'LI'],
      ['MEI', 'WANG'],
    ],
    [['QIANG', 'CHEN']],
  ]),
  ...personal,
});

it('reads a stay as it was booked: price, rooms and nights multiply to its total', async () => {
  const order = await place([room('高级大床房')]);
  later(10);
  const { Orders, IsPayable } = await read(order);
  expect(IsPayable).toBe(true);
  const [{ Hotal, TotalAmount }] = Orders as unknown as [
    {
      TotalAmount: number;
      Hotal: {
        Rooms: object[];
        Expenses: [{ RoomPrice: number; RoomQty: number; DayQty: number }];
      };
    },
  ];
  const [{ RoomPrice, RoomQty, DayQty }] = Hotal.Expenses;
  // One line of costs stands for the whole stay, so its three factors have to give the full total.
  expect(RoomPrice * RoomQty * DayQty).toBe(TotalAmount);
  expect(Hotal.Rooms).toMatchObject([
    { DisplayPassengerName: 'LEI/LI,MEI/WANG' },
    { DisplayPassengerName: 'QIANG/CHEN' },
  ]);
});

it('loses a room after it was ordered, and is owed nothing for it', async () => {
  const order = await place([room('家庭房')]);
  later(10);
  expect(await read(order)).toMatchObject({
    IsPayable: false,
    Orders: [{ StatusID: OrderState.reservationFailed }],
  });
});

/**
 * Given a text, replace changes only the first find, so one guest or tag is hit and the rest stays
 * whole. If from did not occur, the request would go out undamaged.
 */
const changed = (from: string, to: string) => {
  const order = room('豪华大床房');
  return { ...order, PriceSourceRawData: order.PriceSourceRawData.replace(from, to) };
};
const cheaper = () => {
  const order = room('豪华大床房');
  const [line] = order.HotelExpenses;
  // What it cost before somebody asked for it.
  const RoomPrice = line!.RoomPrice - 30;
  // ¥30 less over four room nights makes 120, so line and total still agree and only the price
  // itself is out of date.
  const TotalAmount = order.TotalAmount - 120;
  return { ...order, TotalAmount, HotelExpenses: [{ ...line!, RoomPrice, TotalAmount }] };
};

const withoutNight = () => {
  const order = room('高级大床房');
  const [first, second] = order.HotelDetails;
  // Only the first room loses a night; the second room and the amounts stay as they were.
  const HotelSubDetails = first!.HotelSubDetails.slice(1);
  return { ...order, HotelDetails: [{ ...first!, HotelSubDetails }, second] };
};

// The request names three guests, so raising Adult to 4 leaves one of them without a name.
it.each([
  ['no request', { ...room('高级大床房'), PriceSourceRawData: null }, /缺少酒店预订报文/],
  ['a request with a bare &', changed('LEI/LI', 'A & B'), /未转义的 &/],
  ['a request that is cut off', changed('</ContactEmail></OrderBookingRequest>', ''), /XML/],
  ['a guest without a name', changed('>MEI<', '><'), /每位入住人的姓名/],
  ['a name in Chinese', changed('>MEI<', '>梅<'), /英文字母/],
  ['a guest too few', changed('<Adult>3<', '<Adult>4<'), /4 位入住人/],
  ['the price before the check', cheaper(), /现为 ¥\d+/],
  ['a night too few', withoutNight(), /每间客房应有/],
  ['costs in no yuan', { ...room('高级大床房'), VendorTotalAmount: 1 }, /成本应为人民币/],
])('refuses %s', async (_, product, Msg) => {
  expect(await place([product])).toMatchObject({
    Code: -1,
    Msg: expect.stringMatching(Msg) as unknown,
  });
});
