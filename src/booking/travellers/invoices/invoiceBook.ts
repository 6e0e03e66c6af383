import { answerOf } from '@/net/answers';
import { InvoiceInfo, type UserInvoice } from '@/net/services/InvoiceInfo';
import type { EntryBook } from '../entries/EntryBook';

/** Any other type is a company. */
export const isPersonal = ({ InvoiceTypeID }: UserInvoice) => Number(InvoiceTypeID) === 1;

/** Whom an account has invoices made out to. */
export const invoiceBook = (UserCode: string): EntryBook<UserInvoice> => {
  const save = (invoice: UserInvoice, signal: AbortSignal) => {
    const request = {
      ...invoice,
      // Sent as a text, although it is listed as a number.
      InvoiceTypeID: String(invoice.InvoiceTypeID),
      TaxpayerIDNr: invoice.TaxpayerIDNr ?? '',
      UserCode,
    };
    return InvoiceInfo.userInvoiceCU(request, signal);
  };
  return {
    name: `titles of ${UserCode}`,
    load: async (signal) =>
      (await answerOf(() => InvoiceInfo.getList({ UserCode }, signal))).Result.InvoiceLists,
    keyOf: ({ ID = '' }) => ID,
    textsOf: (invoice) => [String(isPersonal(invoice)), invoice.InvoiceTitle, invoice.TaxpayerIDNr],
    add: save,
    change: save,
  };
};
