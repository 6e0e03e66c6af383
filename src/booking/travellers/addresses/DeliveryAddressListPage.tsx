/*
 * Lists an account's delivery addresses and passes the ticked one to `confirm`. `EntryChoicePage`
 * gets the address book to work with, a function that turns an address into a title and one line
 * of text, and the screen that edits an entry. A confirmation without an address is dropped, so
 * `confirm` can count on getting one.
 */
import { useEffect, useState } from 'react';
import { addressText, receiverText } from '@/booking/common/order/addressText';
import type { HostProps } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { screen } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import type { DeliveryAddress } from '@/net/services/DeliveryInfo';
import { EntryChoicePage } from '../entries/EntryChoicePage';
import { addressBook } from './addressBook';

interface Props extends HostProps {
  /** The address chosen earlier. */
  data?: DeliveryAddress | null;
  /** Called only when an address is ticked. */
  confirm?: (address: DeliveryAddress) => void;
}

/** Chooses where papers are sent. */
export function DeliveryAddressListPage({ data, confirm }: Props) {
  // Kept in state so that renders share one book for the account found at mount.
  const [book] = useState(() => addressBook(bookingUser()?.Account ?? ''));
  useEffect(() => {
    analytics({ AccessURL: '地址列表', PageTypeCode: 'I', PageFunctionCode: 'CX' });
  }, []);
  return (
    <EntryChoicePage
      title={locale.booking_addresses}
      book={book}
      chosen={data}
      lookOf={(address) => ({
        isName: true,
        title: receiverText(address),
        lines: [addressText(address)],
      })}
      editor={screen('DeliveryAddressEditPage')}
      onConfirm={(address) => address && confirm?.(address)}
    />
  );
}
