/*
 * Answers which insurance products exist and what they cost. Both methods filter lists from the
 * insurance data: products by their exact code, rates first by the length of the journey and then
 * by product and plan, where a filter left out lets everything through.
 */
import { insuranceProducts, insuranceRates } from '../data/insurance';
import { daysBetween } from '../dates';
import { date, optional, text } from '../fields';
import { rest, type Methods } from '../method';
import { refuse } from '../refusal';

/** Insurance. */
export const INS: Methods = {
  ProductQuery: rest({ ProductCode: text }, ({ ProductCode }) => {
    // An unknown code is refused, so Products is never empty in an answer.
    const Products = insuranceProducts().filter((one) => one.ProductCode === ProductCode);
    return Products.length ? { Products } : refuse('没有这个保险产品');
  }),

  /** What one plan, or every plan, costs for a journey between these days. */
  InsuranceRateReport: rest(
    { Start: date, End: date, ProductCode: optional(text), PlanCode: optional(text) },
    ({ Start, End, ProductCode, PlanCode }) => ({
      InsuranceRates: insuranceRates(daysBetween(Start, End)).filter(
        (one) =>
          (!ProductCode || one.ProductCode === ProductCode) &&
          (!PlanCode || one.PlanCode === PlanCode),
      ),
    }),
  ),
};
