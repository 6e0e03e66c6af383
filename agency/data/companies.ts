import { refuse } from '../refusal';

/** A client company whose employees travel on the agency's tickets. */
export interface Company {
  CompanyCode: string;
  CompanyName: string;
  /** 1: every order is approved by itself. 2: a journey is approved before anything is booked. */
  CompanyApproveTypeID: 1 | 2;
  /** Its people may book hotels, and trains. */
  IsHotel: boolean;
  IsTrain: boolean;
  CompanyAdminUserCode: string;
  Address: string;
}

export const companies: Company[] = [
  {
    CompanyCode: 'C5001',
    CompanyName: '示范科技有限公司',
    CompanyApproveTypeID: 1,
    IsHotel: true,
    IsTrain: true,
    CompanyAdminUserCode: '500001',
    Address: '深圳市南山区科技园 1 栋',
  },
  {
    CompanyCode: 'C5002',
    CompanyName: '示范贸易有限公司',
    CompanyApproveTypeID: 2,
    IsHotel: false,
    IsTrain: true,
    CompanyAdminUserCode: '500004',
    Address: '广州市天河区体育西路 20 号',
  },
];

export const findCompany = (code: string) =>
  companies.find(({ CompanyCode }) => CompanyCode === code) ?? refuse(`公司 ${code} 不存在`);

/** Departments by company: a code, a name and the code of the department above. */
const table: Record<string, string> = {
  C5001: `
D5000 总经办
D5100 营销中心
D5101 市场部 D5100
D5102 销售部 D5100
D5103 华南销售组 D5102
D5104 华东销售组 D5102
D5200 技术中心
D5201 研发部 D5200
D5202 平台组 D5201
D5203 应用组 D5201
D5204 测试部 D5200
D5300 财务部
D5400 人力资源部
D5901 海外业务组 D5900`,
  C5002: `
D6000 总经办
D6100 业务中心
D6101 进口部 D6100
D6102 出口部 D6100
D6103 欧洲组 D6102
D6200 仓储物流部
D6300 财务部`,
};

/** The one above 海外业务组 was closed: the group hangs in the air, as after a reorganisation. */
const closed = { DepartmentCode: 'D5900', NameCn: '海外中心', CompanyCode: 'C5001' };

export const departments = [
  ...Object.entries(table).flatMap(([CompanyCode, rows]) =>
    rows
      .trim()
      .split('\n')
      .map((row) => {
        const [DepartmentCode = '', NameCn = '', ParentDepartmentCode = null] = row.split(' ');
        return { DepartmentCode, NameCn, ParentDepartmentCode, CompanyCode, IsInvalid: false };
      }),
  ),
  { ...closed, ParentDepartmentCode: null, IsInvalid: true },
];

/** With the names of the departments above. */
export function departmentPath(code: string): string {
  const own = departments.find(({ DepartmentCode }) => DepartmentCode === code);
  if (!own) return '';
  return [departmentPath(own.ParentDepartmentCode ?? ''), own.NameCn].filter(Boolean).join('-');
}

export const departmentName = (code: string) =>
  departments.find(({ DepartmentCode }) => DepartmentCode === code)?.NameCn ?? '';
