import { restCall } from '../facade';

/** A department of a client company; a top department has no parent. */
export interface Department {
  DepartmentCode: string;
  NameCn: string;
  ParentDepartmentCode?: string | null;
}

interface Query {
  CompanyCode: string;
  /** False leaves out the closed ones. */
  DepartmentInvalid: boolean;
}

export class DepartmentInfo {
  static getList = restCall<{ Deparments: Department[] }, Query>('CRM.DeparmentGetList');
}
