/*
 * Supplies the invoice recipients that users have stored, turning fixed rows into records that get
 * new ids on every call.
 */
import { newId } from '../ids';

/** Whom an invoice is made out to. */
export interface Invoice {
  ID: number;
  UserCode: string;
  /** 1 a person, 2 a company. */
  InvoiceTypeID: number;
  InvoiceTitle: string;
  TaxpayerIDNr: string | null;
}

/**
 * One user may have several rows, so UserCode alone finds no single recipient. Persons have null
 * for the taxpayer number.
 */
const table = [
  ['500001', 2, '示范科技有限公司', '91440300000000001X'],
  ['500001', 1, '陈立群', null],
  ['500004', 2, '示范贸易有限公司', '91440100000000002X'],
  ['200001', 2, '广州示范旅行社', '91440100000000004X'],
  ['200001', 1, '苏晓雯', null],
] as const;

export const invoices = (): Invoice[] =>
  table.map(([UserCode, InvoiceTypeID, InvoiceTitle, TaxpayerIDNr]) => ({
    ID: newId(),
    UserCode,
    InvoiceTypeID,
    InvoiceTitle,
    TaxpayerIDNr,
  }));
