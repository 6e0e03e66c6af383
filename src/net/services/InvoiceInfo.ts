import { restCall } from '../facade';

/** Whom an invoice is made out to. */
export interface UserInvoice {
  /** A new one has none. */
  ID?: number;
  /** 1 a person, 2 a company. */
  InvoiceTypeID: number | string;
  InvoiceTitle: string;
  /** Of a company. */
  TaxpayerIDNr: string | null;
  UserCode: string;
}

export class InvoiceInfo {
  static getList = restCall<{ InvoiceLists: UserInvoice[] }, { UserCode: string }>(
    'CRM.UserInvoiceByCondition',
  );
  /** Changes the one with this `ID`, or adds one. */
  static userInvoiceCU = restCall<unknown, UserInvoice>('CRM.UserInvoiceCU');
}
