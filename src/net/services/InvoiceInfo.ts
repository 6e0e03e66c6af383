import { restCall, shaped } from '../facade';
import { anyOf, listOrNone, number, or, orNull, record, text, whole, word } from '../shapes';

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

const titles = listOrNone(
  whole<UserInvoice>(
    record({
      InvoiceTypeID: or(anyOf(number, text), 2),
      InvoiceTitle: word,
      TaxpayerIDNr: orNull(text),
    }),
  ),
);

export class InvoiceInfo {
  static getList = shaped(
    restCall<{ InvoiceLists: unknown }, { UserCode: string }>('CRM.UserInvoiceByCondition'),
    ({ InvoiceLists }) => ({ InvoiceLists: titles(InvoiceLists) }),
  );
  /** Changes the one with this `ID`, or adds one. */
  static userInvoiceCU = restCall<unknown, UserInvoice>('CRM.UserInvoiceCU');
}
