/*
 * Compares the things to do on a product order with the packages on offer for their day of use.
 * Each has to lead from a known product to a unit still on sale, and the prices sent must equal
 * that unit's.
 */
import { packagesOn, travelProducts } from '../data/travelProducts';
import { day } from '../dates';
import { refuse } from '../refusal';
import type { Product } from './submittedOrder';

/** Refuses things to do that are not sold for the chosen day, or not at this price. */
export function checkPackages({ PSOTravelProducts = [] }: Product) {
  for (const { ProductName, UseDate, ...sent } of PSOTravelProducts) {
    const product = travelProducts.find(({ Code }) => Code === sent.ProductCode);
    if (!product) return refuse('该产品已下架');
    // Two dates count: the package must be valid on the day of use, and its sale must not have
    // ended before today.
    const unit = packagesOn(product, UseDate ?? refuse(`请选择“${ProductName}”的使用日期`))
      .filter(({ SaleEndDate }) => SaleEndDate >= day(0))
      .flatMap(({ PPSalesUnits }) => PPSalesUnits)
      .find(({ Code }) => Code === sent.PPSalesUnitCode);
    if (!unit) return refuse(`“${ProductName}”没有这个套餐`);
    if (sent.TravelProductExpenses?.some(({ UnitPrice }) => UnitPrice !== unit.SalesPrice))
      refuse(`“${ProductName}”当日价格为 ¥${unit.SalesPrice}，请重新选择`);
  }
}
