/*
 * Builds the order record for visas: one visa selection, priced per head for the passengers given,
 * laid over what basicOrder makes of the terms.
 */
import { Product } from '../codes';
import { roundYuan } from '../money';
import type { VisaSelection } from './addOns';
import type { OrderPassenger } from './orderPassengers';
import { basicOrder, CurrencyID, type OrderTerms } from './salesOrder';

/** A visa for everybody who travels. */
export function visaOrder(
  terms: OrderTerms,
  visa: VisaSelection,
  passengers: readonly OrderPassenger[],
) {
  const { UninPrice, CostPrice } = visa;
  const Qty = passengers.length;
  const TotalAmount = roundYuan(Qty * UninPrice);
  // PassengerIndex is the position in the passengers argument, so reordering that list changes
  // whom a detail means.
  const details = {
    PSOVisa: { ...visa, PassengersQty: Qty },
    VisaDetails: passengers.map((_, PassengerIndex) => ({ PassengerIndex, DisplayOrder: 0 })),
    VisaExpenses: [
      {
        UnitPrice: UninPrice,
        ExtraFee: 0,
        Qty,
        TotalAmount,
        CurrencyID,
        VendorExtraFee: 0,
        VendorCurrencyID: CurrencyID,
        DisplayOrder: 1,
      },
    ],
    PSOVisaCertMgts: [],
  };
  // Later keys win over those of basicOrder, so its spread stays first. The details go out twice,
  // flat and under Visa, and both places share the same nested objects.
  return {
    ...basicOrder(terms, {
      ProductCategoryID: Product.visa,
      TotalAmount,
      cost: Qty * CostPrice,
    }),
    BalanceAmount: TotalAmount,
    VendorCurrencyID: CurrencyID,
    MiddleVendorTotalAmount: 0,
    MiddleVendorInfo: undefined,
    ...details,
    Visa: details,
  };
}
