import { useEffect, useState } from 'react';
import { PickerRow, TextRow } from '@/components/form/formRows';
import type { HostProps } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import type { UserInvoice } from '@/net/services/InvoiceInfo';
import type { EntryForm } from '../entries/EntryChoicePage';
import { EntryEditPage } from '../entries/EntryEditPage';
import { invoiceBook, isPersonal } from './invoiceBook';

const types = [
  { value: '1', label: '个人' },
  { value: '2', label: '公司' },
];

const newTitle: UserInvoice = {
  InvoiceTypeID: '1',
  InvoiceTitle: '',
  TaxpayerIDNr: '',
  UserCode: '',
};

/** Adds an invoice title, or puts one right. */
export function InvoiceTitleEditPage({ data, ...list }: HostProps & EntryForm<UserInvoice>) {
  const [book] = useState(() => invoiceBook(bookingUser()?.Account ?? ''));
  const [title, setTitle] = useState(data ?? newTitle);
  useEffect(() => {
    analytics({ AccessURL: '发票抬头编辑', PageTypeCode: 'I', PageFunctionCode: 'OT' });
  }, []);
  const edit = (change: Partial<UserInvoice>) => setTitle((before) => ({ ...before, ...change }));
  return (
    <EntryEditPage
      {...list}
      title="发票抬头编辑"
      book={book}
      // A number typed for a company stays in the form, in case the type changes back.
      entry={isPersonal(title) ? { ...title, TaxpayerIDNr: '' } : title}
      loading={locale.loading}
      failure={locale.state_offline}
    >
      <PickerRow
        title="抬头类型"
        label="类型"
        hint={locale.booking_please_select}
        options={types}
        value={isPersonal(title) ? '1' : '2'}
        onChange={(InvoiceTypeID) => edit({ InvoiceTypeID })}
      />
      <TextRow
        last={isPersonal(title)}
        value={title.InvoiceTitle}
        placeholder="请输入发票抬头名称"
        onChange={(InvoiceTitle) => edit({ InvoiceTitle })}
      >
        抬头
      </TextRow>
      {!isPersonal(title) && (
        <TextRow
          last
          value={title.TaxpayerIDNr}
          placeholder="请输入税号"
          onChange={(TaxpayerIDNr) => edit({ TaxpayerIDNr })}
        >
          税号
        </TextRow>
      )}
    </EntryEditPage>
  );
}
