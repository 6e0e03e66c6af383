/**
 * Lists each company's cost centres, numbered by place.
 */
export interface CostCenter {
  CostID: number;
  CostName: string;
  CompanyCode: string;
  Remark: string;
}

const centers: Record<string, string[]> = {
  C5001: ['市场推广', '华南销售', '华东销售', '平台研发', '应用研发', '行政综合', '海外业务'],
  C5002: ['进口业务', '出口业务', '仓储物流', '行政综合'],
};

/**
 * CostID is built from both places: 出口业务, second name of the second company, gets 100 * 2 + 1 + 1
 * = 202.
 */
export const costCenters = (): CostCenter[] =>
  Object.entries(centers).flatMap(([CompanyCode, names], company) =>
    names.map((CostName, index) => ({
      CostID: 100 * (company + 1) + index + 1,
      CostName,
      CompanyCode,
      Remark: '',
    })),
  );
