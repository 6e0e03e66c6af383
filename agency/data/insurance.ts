export const insurers = [
  { GoodOwnerCode: 'HT', OwnerNameCn: '华泰保险' },
  { GoodOwnerCode: 'SF', OwnerNameCn: '示范保险' },
];

const guard = '华泰“安翔无忧”公共交通工具人身意外伤害保险';

/** Plans of insurance with their price for an adult: at least so much, and more for each day. */
const plans = [
  { code: '1206 A', name: guard, insurer: 'HT', category: 743, base: 20, daily: 0 },
  {
    code: '2101 A',
    name: '环球旅行保障计划（经典版）',
    insurer: 'HT',
    category: 803,
    base: 40,
    daily: 9,
  },
  // The same product at the same price: only its plan tells it from the one above.
  {
    code: '2101 C',
    name: '环球旅行保障计划（家庭版）',
    insurer: 'HT',
    category: 803,
    base: 40,
    daily: 9,
  },
  {
    code: '2101 B',
    name: '环球旅行保障计划（尊享版）',
    insurer: 'HT',
    category: 803,
    base: 90,
    daily: 16,
  },
  { code: '3105 A', name: '亚洲旅行意外保障', insurer: 'SF', category: 837, base: 25, daily: 6 },
  // For grown-ups only.
  { code: '3300 A', name: '高风险运动保障', insurer: 'SF', category: 840, base: 120, daily: 25 },
];

const terms: Record<string, string> = {
  1206: '保障内容：乘坐飞机、火车、轮船及汽车期间遭受意外伤害。\n保险金额：飞机意外 100 万元，火车意外 50 万元。\n保险期限：自登上交通工具起至离开时止。',
};
const commonTerms =
  '保障内容：意外伤害、医疗费用、紧急救援、航班延误及行李丢失。\n保险期限：按行程起止日期计算，最长 180 天。\n理赔：拨打保险公司客服电话，24 小时内报案。';

/** What each plan costs for a journey of so many days: a row for adults, and one for children. */
export const insuranceRates = (days: number) =>
  plans.flatMap((plan) => {
    const [ProductCode = '', PlanCode = ''] = plan.code.split(' ');
    const row = (InsuredType: 'IND' | 'CHD', Premium: number) => ({
      InsuredType,
      ProductCode,
      PlanCode,
      ProductName: plan.name,
      Premium,
      Cost: Premium / 8,
      SubProductCategoryID: plan.category,
      Provider: plan.insurer,
      OfficeID: '30042',
      GDSCode: 'ISP',
    });
    const adult = plan.base + plan.daily * days;
    const isForChildren = plan.category !== 840;
    return [row('IND', adult), ...(isForChildren ? [row('CHD', Math.ceil(adult / 2))] : [])];
  });

export const insuranceProducts = () =>
  insuranceRates(1)
    .filter(({ InsuredType }) => InsuredType === 'IND')
    .map(({ InsuredType: _type, ...product }) => ({
      ...product,
      ProductDescribe: terms[product.ProductCode] ?? commonTerms,
    }));

/** What companies give their travellers; neither free of charge nor ticked beforehand. */
const [basic] = insuranceProducts();
const offered = { ...basic, ProductPrice: 20, IfProductChecked: false, IfGive: false };
export const companyInsurance = { ProductInsure: offered, ProductTrain: offered };
