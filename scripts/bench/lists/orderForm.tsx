/*
 * Draws the order page for a demo flight in two sizes: nine travellers with ten products, and one
 * traveller with none. The same builder makes both, so only these counts set them apart. A
 * signed-in member is put into the shared session while the module loads, before either form can
 * be drawn.
 */
import { runInAction } from 'mobx';
import { demoFlight } from '../../../src/booking/common/dev/demoFlight';
import type { BundleOffer } from '../../../src/booking/common/products/bundleOffers';
import { FlightOrderPage } from '../../../src/booking/flights/order/FlightOrderPage';
import { EmptyScreen, Navigator } from '../../../src/navigation';
import type { TravellerAccount } from '../../../src/net/records';
import type { EmployeeRecord } from '../../../src/net/services/EmployeeInfo';
import { session } from '../../../src/net/session';
import { InPage } from './InPage';

const DAY = '2027-05-06';
const navigator = new Navigator({ component: EmptyScreen });
runInAction(() => {
  session.traveller = { UserCode: '710101', PersonName: '蔡会员' } as TravellerAccount;
});

/**
 * The place is the last character of an 18-character ID number, so the length holds for places 0
 * to 9 only; a tenth place would need another scheme.
 */
const traveller = (place: number) =>
  ({
    PersonCode: String(place),
    PersonName: '王志强',
    PersonLastNameEN: 'WANG',
    PersonFirstNameEN: 'ZHIQIANG',
    Birthday: '1990-05-06',
    Proofs: [{ Name: 'ID', Value: `99000019900506001${place}`, EndDate: null }],
  }) as EmployeeRecord;

const product = (ID: number) =>
  ({
    ID,
    Name: '上海黄浦江游船套票',
    RecommendRuleName: '目的地玩乐',
    LowestPrice: 120,
    RecommendSelected: { DisplayName: '成人票', SalesPrice: 120, Qty: 2, TravelDate: DAY },
  }) as BundleOffer;

/**
 * The comma after Item keeps the TSX parser from reading the type parameter as a tag.
 */
const many = <Item,>(count: number, item: (place: number) => Item) =>
  Array.from({ length: count }, (_, place) => item(place));

/**
 * Flight and search are made once per form, outside the component, so drawing again passes the
 * same param and the same flight objects. The count of travellers goes into adultQty as well as
 * into the employee list, and the two must agree.
 */
const form = (travellers: number, products: number) => {
  const [from, to] = ['CAN', 'SHA'].map((cityCode) => ({ cityCode, cityName: cityCode }));
  const flight = { ...demoFlight(from!, to!, DAY), Products: many(products, product) };
  const search = { ticketType: 0, tripType: 0, adultQty: travellers, childQty: 0 } as const;
  const param = { ...search, departureDates: [DAY], isPrivate: true };
  return () => (
    <InPage>
      <FlightOrderPage
        navigator={navigator}
        param={param}
        employee={many(travellers, traveller)}
        selectedFlights={[flight]}
      />
    </InPage>
  );
};

export const OrderForm = form(9, 10);
export const SmallOrderForm = form(1, 0);
