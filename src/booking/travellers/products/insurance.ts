/*
 * Turns insurances on offer into selections that an order can hold. For a journey abroad,
 * `fetchPlans` searches, `plansOf` joins the adult and child rows of a plan, `planSelection`
 * copies the chosen plan into the order's form, and `isPlanOf` finds it again later. At home
 * nothing is searched: `domesticSelection` takes its product from the settings.
 * `insuredTravellers` lays out who is insured on which leg.
 */
import type { InsuranceSelection, InsuredTraveller } from '@/booking/common/order/addOns';
import { bookingSettings } from '@/booking/common/settings';
import type { Employee, Passenger } from '@/booking/common/travellers/travellers';
import { locale } from '@/i18n/locale';
import { daysBetween } from '@/i18n/times';
import { answerOf } from '@/net/answers';
import {
  ProductInfo,
  type InsuranceProduct,
  type MultiProductSearchRequest,
} from '@/net/services/ProductInfo';
import { amount, code, listOrNone, number, oneOf, record, textOrNumber, word } from '@/net/shapes';

/** Insurance for a journey abroad, with what it costs for a child. */
export interface InsurancePlan extends InsuranceProduct {
  /**
   * From the `Premium` of the matching child row; the plan's own `Premium` is the adult's.
   */
  ChildPremium: number;
  VendorUnitChildPrice: number;
}

/** What has no price can't be sold. */
const Products = listOrNone(
  record({
    InsuredType: oneOf('IND', 'CHD'),
    ProductCode: textOrNumber,
    Premium: number,
    PlanCode: code,
    ProductName: word,
    Cost: amount,
    SubProductCategoryID: amount,
    Provider: code,
    OfficeID: code,
    GDSCode: code,
  }),
);

export async function fetchPlans(journey: MultiProductSearchRequest, signal: AbortSignal) {
  // The journey is spread last, so an `OfficeID` of its own would replace the one from the
  // settings.
  const request = {
    OfficeID: bookingSettings.insuranceSearchOfficeId,
    ProductCategoryID: bookingSettings.insuranceSearchCategories,
    ...journey,
  };
  const reply = await answerOf(() => ProductInfo.productsMultiSearch(request, signal));
  return plansOf(Products(reply.Insurances));
}

/** The cheapest first. Plans that don't take children are left out. */
export const plansOf = (products: readonly InsuranceProduct[]): InsurancePlan[] =>
  products
    .filter(({ InsuredType }) => InsuredType === 'IND')
    .flatMap((plan) => {
      // Adults and children come as separate rows, joined by product and plan code. The whole list
      // is searched, so the child's row may stand before or after the adult's.
      const child = products.find(
        (one) =>
          one.InsuredType === 'CHD' &&
          one.ProductCode === plan.ProductCode &&
          one.PlanCode === plan.PlanCode,
      );
      // Drops the plan when it has no child row, and also when that row's cost is 0.
      if (!child?.Cost) return [];
      return [{ ...plan, ChildPremium: child.Premium, VendorUnitChildPrice: child.Cost }];
    })
    .sort((one, other) => one.Premium - other.Premium);

/** Several plans of a product may have the same price. */
export const isPlanOf = (plan: InsurancePlan, earlier: InsuranceSelection) =>
  plan.ProductCode === earlier.ProductCode &&
  plan.PlanCode === earlier.InsurancePlanCode &&
  plan.Premium === earlier.AdultPrice;

interface Insured {
  days: readonly [first: string, last: string];
  travellers: number;
}

/**
 * What both kinds of selection share. `DayQty` counts both ends: 2027-02-27 to 2027-03-02 gives 4,
 * a single day gives 1.
 */
const termsOf = ({ days: [EffectiveStart, EffectiveEnd], travellers }: Insured) =>
  ({
    EffectiveStart,
    EffectiveEnd,
    DayQty: daysBetween(EffectiveStart, EffectiveEnd),
    PassengerIndex: 0,
    PassengersQty: travellers,
    CurrencyID: 4,
  }) as const;

/**
 * `isPlanOf` later compares product code, plan code and adult price, so these three have to be
 * carried over unchanged.
 */
export const planSelection = (plan: InsurancePlan, insured: Insured): InsuranceSelection => ({
  ...termsOf(insured),
  SubProductCategoryID: plan.SubProductCategoryID,
  ProductCode: plan.ProductCode,
  ProductName: plan.ProductName,
  InsuranceCompanyCode: plan.Provider,
  InsurancePlanCode: plan.PlanCode,
  InsurancePlanName: plan.ProductName,
  AdultPrice: plan.Premium,
  ChildPrice: plan.ChildPremium,
  VendorUnitPrice: plan.Cost,
  VendorUnitChildPrice: plan.VendorUnitChildPrice,
  VendorCode: plan.OfficeID,
  GDSCode: plan.GDSCode,
});

/** The one insurance for flights at home and for trains: it is paid for each leg. */
export function domesticSelection(legs: number, insured: Insured): InsuranceSelection {
  const product = bookingSettings.domesticInsuranceProduct;
  // Adults and children pay the same: at 20 for a leg, two legs cost 40. The vendor's price below
  // is not multiplied.
  const price = product.ProductPrice * legs;
  return {
    ...termsOf(insured),
    SubProductCategoryID: product.SubProductCategoryID,
    ProductCode: product.ProductCode,
    ProductName: locale.booking_insureProductName1,
    InsuranceCompanyCode: product.Provider,
    InsuranceCompanyName: locale.booking_huatai_insurance,
    InsurancePlanCode: product.PlanCode,
    InsurancePlanName: locale.booking_insureProductName2,
    VendorInsurancePlanCode: product.ProviderPlanCode,
    AdultPrice: price,
    ChildPrice: price,
    VendorUnitPrice: product.Cost,
    VendorCode: product.OfficeID,
    GDSCode: product.GDSCode,
  };
}

/** Everybody on each leg, with the ticks that he had there before. */
export const insuredTravellers = (
  travellers: readonly (Employee | Passenger)[],
  legs: number,
  earlier: readonly (readonly InsuredTraveller[])[] = [],
): InsuredTraveller[][] =>
  Array.from({ length: legs }, (_, group) =>
    travellers.map((one) => {
      // Matched by the leg's position and then by person, so travellers may come in another order.
      const before = earlier[group]?.find(({ PersonCode }) => PersonCode === one.PersonCode);
      // A copy for each leg, so that someone can be ticked on one leg and not on another.
      return { ...one, group, checked: before?.checked ?? false };
    }),
  );
