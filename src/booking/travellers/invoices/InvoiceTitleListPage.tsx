/*
 * Lists the account's invoice titles on the shared choice page, each with its tax number and type
 * below. The book loads and saves them, the editor is opened by its screen name, and the confirmed
 * title goes back through `confirm`.
 */
import { useEffect, useState } from 'react';
import type { HostProps } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { screen } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import type { UserInvoice } from '@/net/services/InvoiceInfo';
import { EntryChoicePage } from '../entries/EntryChoicePage';
import { invoiceBook, isPersonal } from './invoiceBook';

interface Props extends HostProps {
  /** Called with nothing when no title is ticked. */
  confirm?: (title?: UserInvoice) => void;
}

/** Chooses whom an invoice is made out to. */
export function InvoiceTitleListPage({ confirm }: Props) {
  // Kept in state so that all renders share one book.
  const [book] = useState(() => invoiceBook(bookingUser()?.Account ?? ''));
  useEffect(() => {
    analytics({ AccessURL: '发票抬头列表', PageTypeCode: 'I', PageFunctionCode: 'OT' });
  }, []);
  // `confirm` takes a title or nothing, hence a `null` from the choice page becomes `undefined`.
  return (
    <EntryChoicePage
      title={locale.booking_invoiceTitles}
      book={book}
      lookOf={(title) => ({
        title: title.InvoiceTitle,
        lines: [
          title.TaxpayerIDNr,
          isPersonal(title) ? locale.booking_person : locale.booking_company,
        ],
      })}
      editor={screen('InvoiceTitleEditPage')}
      onConfirm={(title) => confirm?.(title ?? undefined)}
    />
  );
}
