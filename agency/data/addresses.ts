/*
 * Makes the demo delivery addresses from a fixed table, with new ids and freshly built objects on
 * each call.
 */
import { newId } from '../ids';
import { findArea } from './areas';

/** Where an account has its papers sent. */
export interface DeliveryAddress {
  DeliveryAddressCode: string;
  AccountCode: string;
  Consignee: string;
  Phone: string;
  Mail: string;
  /** The street, below the district. */
  Address: string;
  IsDefault: boolean;
  Area: NonNullable<ReturnType<typeof findArea>>;
}

/**
 * An empty district is allowed, but a code that `findArea` doesn't know would leave `Area`
 * undefined. Order matters: for 500001 the first match is row 0, so rows 1 and 2 are not default,
 * while row 3 is the first of 500004.
 */
const table = [
  ['500001', '陈立群', '13900000001', 'CNSZX', 'CNSZXNSQ', '科技园 1 栋 8 楼前台'],
  ['500001', '林婉清', '13900000002', 'CNCAN', 'CNCANTHQ', '体育西路 103 号 1204 室'],
  ['500001', '陈女士', '13900000021', 'CNDGMT', '', '莞城街道东城西路 9 号'],
  ['500004', '周雨桐', '13900000004', 'CNCAN', 'CNCANTHQ', '体育西路 20 号 6 楼'],
  ['200001', '苏晓雯', '13800000001', 'CNCAN', 'CNCANYXQ', '环市东路 100 号 8 楼'],
  ['200001', '方志远', '13800000002', 'CNJHMT', 'CNJHMTWCQ', '双溪西路 18 号 3 楼'],
] as const;

/** The first one of each account is its default. */
export const addresses = (): DeliveryAddress[] =>
  table.map(([AccountCode, Consignee, Phone, city, district, Address], index) => ({
    DeliveryAddressCode: String(newId()),
    AccountCode,
    Consignee,
    Phone,
    Mail: '',
    Address,
    IsDefault: table.findIndex(([owner]) => owner === AccountCode) === index,
    Area: findArea(city, district)!,
  }));
