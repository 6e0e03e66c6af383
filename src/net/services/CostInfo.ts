import { restCall } from '../facade';

/** A cost centre of a client company. */
export interface CostDetail {
  CostID: number;
  CostName: string;
}

interface NewCost {
  CompanyCode: string;
  CostName: string;
  Remark: string;
  CreateUser: string;
}

export class CostInfo {
  static getList = restCall<{ CostDetails: CostDetail[] }, { CompanyCode: string }>(
    'Biz3.CostGetList',
  );
  static costInsert = restCall<{ CostID: number }, NewCost>('Biz3.CostInsert');
}
