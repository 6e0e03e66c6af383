/*
 * Prices an insurance per age group and builds its product order. The order derives its lines from
 * the passengers' age codes, sums them into sale and vendor totals, and hands both to `basicOrder`
 * for the shared fields. Pages that call `insuranceLines` with the same ages get the same amounts.
 */
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';
import { Product } from '../codes';
import { roundYuan } from '../money';
import type { InsuranceSelection } from './addOns';
import type { OrderPassenger } from './orderPassengers';
import { basicOrder, CurrencyID, type OrderTerms } from './salesOrder';

/** The price lines of an insurance: pages and orders take their totals from the same ones. */
export function insuranceLines(
  insurance: InsuranceSelection,
  ages: readonly PassengerAgeSection[],
) {
  const { AdultPrice, ChildPrice, VendorUnitPrice } = insurance;
  // Whoever is not 'ADT' is charged as a child: ADT, ADT, CHD at 30 and 20 gives lines of 60 and
  // 20. A group without travellers gets no line.
  const adults = ages.filter((age) => age === 'ADT').length;
  const line = (code: 'ADT' | 'CHD', Qty: number, UnitPrice: number, cost: number) => ({
    PassengerTypeCode: code,
    UnitPrice,
    Qty,
    TotalAmount: roundYuan(Qty * UnitPrice),
    CurrencyID,
    DisplayOrder: 0,
    VendorUnitPrice: cost,
    VendorExtraFee: 0,
    VendorTotalAmount: roundYuan(Qty * cost),
    OTVendorUnitPrice: cost,
    OTVendorExtraFee: 0,
    OTVendorTotalAmount: roundYuan(Qty * cost),
  });
  return [
    line('ADT', adults, AdultPrice, VendorUnitPrice),
    line(
      'CHD',
      ages.length - adults,
      ChildPrice,
      insurance.VendorUnitChildPrice ?? VendorUnitPrice,
    ),
  ].filter(({ Qty }) => Qty > 0);
}

export function insuranceOrder(
  terms: OrderTerms,
  insurance: InsuranceSelection,
  passengers: readonly OrderPassenger[],
) {
  const InsuranceExpenses = insuranceLines(
    insurance,
    passengers.map(({ PassengerTypeCode }) => PassengerTypeCode),
  );
  const total = (field: 'TotalAmount' | 'VendorTotalAmount') =>
    InsuranceExpenses.reduce((amount, line) => amount + line[field], 0);
  // `PassengerIndex` is the position in `passengers`, so this list must keep the order of the one
  // sent with the sale. The same object goes out twice, spread into the order and under
  // `Insurance`.
  const details = {
    PSOInsurance: { ...insurance, PassengersQty: passengers.length },
    InsuranceDetails: passengers.map((_, PassengerIndex) => ({ PassengerIndex, DisplayOrder: 0 })),
    InsuranceExpenses,
  };
  const amounts = { TotalAmount: total('TotalAmount'), cost: total('VendorTotalAmount') };
  return {
    SubProductCategoryID: insurance.SubProductCategoryID,
    GDSCode: insurance.GDSCode,
    ...basicOrder(terms, { ProductCategoryID: Product.insurance, ...amounts }),
    VendorCurrencyID: CurrencyID,
    ...details,
    Insurance: details,
  };
}
