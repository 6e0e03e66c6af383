/*
 * Refuses submitted products whose prices do not add up. For each product it first compares the
 * travellers whom the fares are for with those who travel, then brings the expenses of its
 * category into one shape of unit price, quantity and total. Each line has to agree with itself,
 * and all of them together with the product's total.
 */
import { refuse } from '../refusal';
import type { Product, SaleOrder } from './submittedOrder';

/** A line of a product order: what one costs, and how many there are. */
interface Line {
  UnitPrice: number;
  Qty: number;
  TotalAmount?: number;
}

/**
 * A fare of 500 with 50 tax for 2 adults becomes a unit price of 550 and a quantity of 2.
 */
const ticketLines = ({ TicketExpenses = [] }: Product): Line[] =>
  TicketExpenses.map(({ TicketPrice, Tax, OtherFee = 0, ExtraFee = 0, ...line }) => ({
    UnitPrice: TicketPrice + Tax + OtherFee + ExtraFee,
    Qty: line.PassengerQty,
    TotalAmount: line.TotalAmount,
  }));

/** By the category of the product. */
const linesOf: Partial<Record<number, (product: Product) => Line[] | undefined>> = {
  2: ({ HotelExpenses = [] }) =>
    HotelExpenses.map(({ RoomPrice, RoomQty, DayQty, TotalAmount }) => ({
      UnitPrice: RoomPrice,
      Qty: RoomQty * DayQty,
      TotalAmount,
    })),
  3: ({ TrainExpenses = [] }) =>
    TrainExpenses.map(({ TicketPrice = 0, OtherFee = 0, Qty = 0, TotalAmount }) => ({
      UnitPrice: TicketPrice + OtherFee,
      Qty,
      TotalAmount,
    })),
  4: ({ InsuranceExpenses }) => InsuranceExpenses,
  5: ({ VisaExpenses }) => VisaExpenses,
  8: ticketLines,
  9: ticketLines,
  796: ({ PSOTravelProducts }) =>
    PSOTravelProducts?.flatMap(({ TravelProductExpenses = [] }) => TravelProductExpenses),
};

const yuan = (amount: number) => `¥${Math.round(amount * 100) / 100}`;

/**
 * Half a cent of play, because 0.1 × 3 comes out as 0.30000000000000004 and still has to match
 * 0.3.
 */
const isSame = (amount: number, other: number) => Math.abs(amount - other) < 0.005;

/** Those who travel on a product order; it is for everybody where it names nobody. */
const travellersOn = ({ PSOPassengers }: Product, passengers: SaleOrder['Passengers']) =>
  PSOPassengers?.map(
    ({ PassengerIndex }) => passengers[PassengerIndex] ?? refuse('订单中没有这位旅客'),
  ) ?? passengers;

function checkTickets(product: Product, passengers: SaleOrder['Passengers']) {
  if (!product.TicketDetails) return;
  const travellers = travellersOn(product, passengers);
  // Counted type by type, since two adult fares for an adult and a child could still add up to the
  // right total.
  for (const type of ['ADT', 'CHD', 'INF']) {
    const ofType = ({ PassengerTypeCode }: { PassengerTypeCode: string }) =>
      PassengerTypeCode === type;
    const lines = (product.TicketExpenses ?? []).filter(ofType);
    const priced = lines.reduce((sum, { PassengerQty }) => sum + PassengerQty, 0);
    const count = travellers.filter(ofType).length;
    if (priced !== count) refuse(`票价明细有 ${priced} 位 ${type} 旅客，订单有 ${count} 位`);
  }
}

/** Refuses product orders that cost something else than their own lines say. */
export function checkSums(products: Product[], passengers: SaleOrder['Passengers']) {
  for (const product of products) {
    checkTickets(product, passengers);
    const find = linesOf[product.ProductCategoryID];
    // Categories without an entry, such as cars (809), keep their total as it came.
    if (!find) continue;
    // Where the expenses are missing the sum is 0, so the product's total has to be 0 too.
    const amounts = (find(product) ?? []).map(({ UnitPrice, Qty, TotalAmount }) => {
      const amount = UnitPrice * Qty;
      // A line that names no total is compared with its own result and passes.
      if (!isSame(amount, TotalAmount ?? amount))
        refuse(`费用明细 ${yuan(UnitPrice)} × ${Qty} 不等于 ${yuan(TotalAmount!)}`);
      return amount;
    });
    const sum = amounts.reduce((total, amount) => total + amount, 0);
    if (!isSame(sum, product.TotalAmount))
      refuse(`订单金额 ${yuan(product.TotalAmount)} 与费用明细合计 ${yuan(sum)} 不符`);
  }
}
