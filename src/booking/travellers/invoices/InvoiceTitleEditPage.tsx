/*
 * Keeps a draft of one invoice title in local state, begun from the given data or from an empty
 * personal title. The rows write their fields into the draft, and its type decides whether the tax
 * number is asked for and sent along. The shared form saves the result through the account's book.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { PickerRow } from '@/components/form/formRows';
import type { HostProps } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import type { UserInvoice } from '@/net/services/InvoiceInfo';
import type { EntryForm } from '../entries/EntryChoicePage';
import { EntryEditPage } from '../entries/EntryEditPage';
import { EntryRow } from '../entries/EntryRow';
import { invoiceBook, isPersonal } from './invoiceBook';

/**
 * Type 1 is personal, so a new title opens without the row for the tax number. `UserCode` can stay
 * empty, as the book puts in its own when it saves.
 */
const newTitle: UserInvoice = {
  InvoiceTypeID: 1,
  InvoiceTitle: '',
  TaxpayerIDNr: '',
  UserCode: '',
};

/** Adds an invoice title, or puts one right. */
export const InvoiceTitleEditPage = observer(
  ({ data, ...list }: HostProps & EntryForm<UserInvoice>) => {
    const [book] = useState(() => invoiceBook(bookingUser()?.Account ?? ''));
    // Read on the first render alone: `data` that comes later doesn't overwrite what was typed.
    const [title, setTitle] = useState(data ?? newTitle);
    useEffect(() => {
      analytics({ AccessURL: '发票抬头编辑', PageTypeCode: 'I', PageFunctionCode: 'OT' });
    }, []);
    // Merges into the newest state, so two changes before the next render both last.
    const edit = (change: Partial<UserInvoice>) => setTitle((before) => ({ ...before, ...change }));
    // Whatever isn't 1 counts as a company: a stored 3 shows as 2 in the picker, but stays 3 until
    // somebody picks.
    const isCompany = !isPersonal(title);
    return (
      <EntryEditPage
        {...list}
        title={locale.booking_invoiceTitleForm}
        book={book}
        // A number typed for a company stays in the form, in case the type changes back.
        entry={isCompany ? title : { ...title, TaxpayerIDNr: '' }}
        loading={locale.loading}
      >
        <PickerRow
          title={locale.booking_invoiceTitleType}
          label={locale.booking_invoiceType}
          hint={locale.booking_please_select}
          options={[
            { value: 1, label: locale.booking_person },
            { value: 2, label: locale.booking_company },
          ]}
          value={isCompany ? 2 : 1}
          onChange={(InvoiceTypeID) => edit({ InvoiceTypeID })}
        />
        <EntryRow
          last={!isCompany}
          label={locale.booking_invoiceTitle}
          placeholder={locale.booking_invoiceTitlePh}
          value={title.InvoiceTitle}
          onChange={(InvoiceTitle) => edit({ InvoiceTitle })}
        />
        {isCompany && (
          <EntryRow
            last
            label={locale.booking_taxNumber}
            value={title.TaxpayerIDNr}
            onChange={(TaxpayerIDNr) => edit({ TaxpayerIDNr })}
          />
        )}
      </EntryEditPage>
    );
  },
);
