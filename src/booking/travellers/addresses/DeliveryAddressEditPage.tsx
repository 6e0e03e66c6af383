/*
 * Edits one delivery address in a form and hands it to `EntryEditPage` together with the address
 * book that can store it. The same form serves a new address and an existing one: whether `data`
 * came in decides the title, the failure text and the starting values. Rows report a change
 * through `edit`, and the new address comes back down to them as their value. The region comes
 * from a table that loads separately.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ask } from '@/components/form/checkField';
import { PRESSED } from '@/components/form/formRows';
import type { HostProps } from '@/components/HostScreen';
import { ListItem } from '@/components/list';
import { useLoading } from '@/components/load/Loading';
import { Picker } from '@/components/picker';
import { locale } from '@/i18n/locale';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import type { DeliveryAddress } from '@/net/services/DeliveryInfo';
import type { EntryForm } from '../entries/EntryChoicePage';
import { EntryEditPage } from '../entries/EntryEditPage';
import { EntryRow } from '../entries/EntryRow';
import { addressBook, emptyAddress } from './addressBook';
import { areaCodes, areaOf, loadRegions } from './regions';

interface RowProps {
  address: DeliveryAddress;
  onEdit: (change: Partial<DeliveryAddress>) => void;
}

/** Adds an address, or puts one right. */
export const DeliveryAddressEditPage = observer(
  ({ data, ...list }: HostProps & EntryForm<DeliveryAddress>) => {
    // Made once per mount, so that renders pass on the same book. A change of user while the page
    // is open is not followed.
    const [book] = useState(() => addressBook(bookingUser()?.Account ?? ''));
    // `data` only gives the starting values; a later change of that prop does not reach the form.
    const [address, setAddress] = useState(data ?? emptyAddress);
    useEffect(() => {
      analytics({ AccessURL: '地址编辑', PageTypeCode: 'I', PageFunctionCode: 'CX' });
    }, []);
    // Merges into the latest state rather than the address of this render, so two changes in a row
    // both survive. The spread makes a new object, which leaves `data` and the shared
    // `emptyAddress` untouched.
    const edit: RowProps['onEdit'] = (change) => setAddress((before) => ({ ...before, ...change }));
    return (
      <EntryEditPage
        {...list}
        title={data ? locale.booking_addressForm : locale.booking_newAddress}
        book={book}
        entry={address}
        failure={data ? locale.booking_addressNotChanged : locale.booking_addressNotAdded}
      >
        <RegionRow address={address} onEdit={edit} />
        <EntryRow
          label={locale.booking_street}
          value={address.Address}
          onChange={(Address) => edit({ Address })}
        />
        <EntryRow
          label={locale.booking_receiver}
          value={address.Consignee}
          onChange={(Consignee) => edit({ Consignee })}
        />
        <EntryRow
          type="number"
          label={locale.booking_receiverPhone}
          value={address.Phone}
          onChange={(Phone) => edit({ Phone })}
        />
        <EntryRow
          last
          optional
          type="email-address"
          autoCapitalize="none"
          label={locale.booking_receiverMail}
          value={address.Mail}
          onChange={(Mail) => edit({ Mail })}
        />
      </EntryEditPage>
    );
  },
);

/** Its choices load with the first address. A tap asks for those that did not come. */
const RegionRow = observer(({ address: { Area }, onEdit }: RowProps) => {
  const { result, failure, reload } = useLoading(loadRegions);
  const title = locale.booking_deliveryRegion;
  // Empty names drop out: a city without districts reads "province,city", with no comma at the
  // end.
  const names = [Area.ProvinceName, Area.CityName, Area.DistrictName].filter(Boolean).join(',');
  const hint = failure ? locale.passengers_loadAgain : ask(locale.form_selectHint, title);
  return (
    <Picker
      title={title}
      data={result?.areaList}
      disabled={!result}
      value={areaCodes(Area)}
      format={() => names}
      extra={hint}
      onChange={(codes) => {
        // `result!` counts on the picker being disabled until the regions have loaded.
        const chosen = areaOf(result!.rows, codes);
        // Codes that fit no row leave the address as it was. Otherwise the whole area is replaced,
        // so its names and codes stay in step.
        if (chosen) onEdit({ Area: chosen });
      }}
    >
      <ListItem {...PRESSED} onClick={() => failure && void reload()}>
        {locale.booking_chooseRegion}
      </ListItem>
    </Picker>
  );
});
