/*
 * Turns one chosen offer and the terms of the order into the order record for a travel product. It
 * only builds the object; nothing is sent or stored here.
 */
import { PaymentMethod, Product } from '../codes';
import { roundYuan } from '../money';
import type { ChosenOffer } from '../products/bundleOffers';
import { bookingSettings } from '../settings';
import { addressText } from './addressText';
import { CurrencyID, orderTime, type OrderTerms } from './salesOrder';

/** A ticket, a day trip or the like, for the day that was chosen for it. */
export function travelProductOrder(
  { deliveryType, address }: OrderTerms,
  { Code, Name, RecommendSelected: chosen }: ChosenOffer,
) {
  const { companyCode, staffCode, userCode } = bookingSettings;
  // Quantity and price belong to the chosen variant, not to the product: its code goes out as
  // PPSalesUnitCode, the product's own as ProductCode.
  const { Qty, SalesPrice } = chosen;
  // Rounded once, after multiplying, as 3 * 19.9 is 59.699999999999996 in floating point. The
  // expense line and the order both carry this one figure.
  const TotalAmount = roundYuan(Qty * SalesPrice);
  return {
    CustomerApproveStatusID: 0,
    CustomerDocStatusID: 1,
    UserCode: userCode,
    SettlementTypeID: 0,
    CreateDate: orderTime(),
    CompanyCode: companyCode,
    PaymentMethodID: PaymentMethod.personal,
    IP: null,
    IsProxyNote: false,
    ContactInfo: { PassengerIndex: 0 },
    SubProductCategoryID: 803,
    DeliveryMethodID: deliveryType,
    DeliveryAddress: address ? addressText(address) : null,
    PSOTravelProducts: [
      {
        ProductCode: Code,
        TravelProductExpenses: [{ Qty, TotalAmount, UnitPrice: SalesPrice }],
        ProductName: Name,
        PPSalesUnitCode: chosen.Code,
        ProductTypeID: 2,
        UseDate: chosen.TravelDate,
      },
    ],
    TotalAmount,
    LatestDocStatusID: 14,
    ProductCategoryID: Product.travelProduct,
    CheckCustomerDocStatus: 0,
    CurrencyID,
    StaffCode: staffCode,
    IsSettlementNote: false,
    LatestOperationStatusID: 4,
  };
}
