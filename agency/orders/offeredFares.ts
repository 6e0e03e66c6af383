import type { Data } from '../data';
import { companyFareCode, isCompanyFare } from '../flights/berths';
import { currentFare, type AskedFlight, type Kind } from '../flights/priceCheck';
import { refuse } from '../refusal';
import { waysOf } from './bookedOrder';
import type { Product, SaleOrder } from './submittedOrder';

type Flight = NonNullable<Product['TicketDetails']>[number];

const ABROAD = 9;

const asked = (one: Flight): AskedFlight => ({
  Departure: one.DepartureAirport,
  Arrival: one.ArrivalAirport,
  DepartureDate: one.TakeOffDate,
  ArrivalDate: one.ArrivalDate,
  Airline: one.MarketingAirline,
  FlightNumber: one.FlightNr,
  Cabin: one.CabinCode,
});

/**
 * What a traveller pays for the tickets of a product order. Abroad that is one price for the whole journey;
 * at home each way has its own, and where it takes several tickets the first of them carries it.
 */
function priceOf(kind: Kind, { TicketDetails = [], ...product }: Product, ways: Flight[][]) {
  const begun = ways.filter(([first]) => TicketDetails.includes(first!));
  const parts = product.ProductCategoryID === ABROAD ? [ways] : begun.map((way) => [way]);
  const fares = parts.map((part) =>
    currentFare(
      kind,
      part.map((way) => way.map(asked)),
      part.at(-1)![0]!.selectedCabin?.AgencyCode ?? product.GDSCode,
    ),
  );
  return {
    fare: fares.reduce((sum, { SalePrice }) => sum + SalePrice, 0),
    taxes: fares.reduce((sum, { Tax }) => sum + Tax, 0),
  };
}

/** Every way that the travellers of a product order fly, also on their other tickets. */
function waysWith({ PSOPassengers }: Product, products: Product[]) {
  const traveller = PSOPassengers?.[0]?.PassengerIndex ?? 0;
  const isHis = (one: Product) =>
    one.PSOPassengers?.some(({ PassengerIndex }) => PassengerIndex === traveller) ?? true;
  return waysOf({
    TicketDetails: products.filter(isHis).flatMap(({ TicketDetails = [] }) => TicketDetails),
  });
}

const names = { ADT: '成人', CHD: '儿童' };

function checkPrices(product: Product, products: Product[]) {
  const ways = waysWith(product, products);
  const [{ MarketingAirline, FlightNr }] = product.TicketDetails as [Flight];
  for (const { PassengerTypeCode: kind, TicketPrice, Tax } of product.TicketExpenses ?? []) {
    // Advisers book them.
    if (kind === 'INF') return refuse('婴儿票请致电预订');
    const isMeant = ({ fare, taxes }: ReturnType<typeof priceOf>) =>
      fare === TicketPrice && taxes === Tax;
    const now = priceOf(kind, product, ways);
    // Whoever has searched without children was offered nothing else than the adults' fare for them.
    if (isMeant(now) || (kind === 'CHD' && isMeant(priceOf('ADT', product, ways)))) continue;
    refuse(
      `${MarketingAirline}${FlightNr} 的${names[kind]}票现为 ¥${now.fare}，税费 ¥${now.taxes}，` +
        `与订单的 ¥${TicketPrice} 和 ¥${Tax} 不符，请重新查询`,
    );
  }
}

/** Fares that airlines have agreed on with a company are for its people alone. */
function checkAgreement({ TicketDetails = [] }: Product, companies: (string | undefined)[]) {
  const codes = companies.map((company) => company && companyFareCode(company));
  for (const { CabinCode, selectedCabin } of TicketDetails)
    if (isCompanyFare(CabinCode) && !codes.includes(selectedCabin?.BigCustomerCode || 'none'))
      refuse('协议票价仅限签约企业的员工预订');
}

/** Refuses tickets for fares that are not offered, or not to these people. */
export function checkFares(
  products: Product[],
  { BookerID, Passengers }: Pick<SaleOrder, 'BookerID' | 'Passengers'>,
  { people, employees }: Data,
) {
  const codes = Passengers.map(({ PassengerCode }) => PassengerCode);
  const companies = [
    ...people.filter(({ UserCode }) => UserCode === BookerID),
    ...employees.filter(({ PersonCode }) => codes.includes(PersonCode)),
  ].map(({ CompanyCode }) => CompanyCode);
  for (const product of products) {
    if (!product.TicketDetails?.length) continue;
    checkAgreement(product, companies);
    checkPrices(product, products);
  }
}
