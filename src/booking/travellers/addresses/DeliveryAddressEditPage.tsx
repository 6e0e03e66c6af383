import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { PRESSED, Prompt, TextRow } from '@/components/form/formRows';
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
import { addressBook, emptyAddress } from './addressBook';
import { areaCodes, areaOf, loadRegions } from './regions';

interface RowProps {
  address: DeliveryAddress;
  onEdit: (change: Partial<DeliveryAddress>) => void;
}

/** Adds an address, or puts one right. */
export const DeliveryAddressEditPage = observer(
  ({ data, ...list }: HostProps & EntryForm<DeliveryAddress>) => {
    const [book] = useState(() => addressBook(bookingUser()?.Account ?? ''));
    const [address, setAddress] = useState(data ?? emptyAddress);
    useEffect(() => {
      analytics({ AccessURL: '地址编辑', PageTypeCode: 'I', PageFunctionCode: 'CX' });
    }, []);
    const edit: RowProps['onEdit'] = (change) => setAddress((before) => ({ ...before, ...change }));
    return (
      <EntryEditPage
        {...list}
        title={data ? '地址编辑' : '新增地址'}
        book={book}
        entry={address}
        loading={locale.booking_loading}
        failure={data ? '修改地址失败' : '添加地址失败'}
      >
        <RegionRow address={address} onEdit={edit} />
        <TextRow
          value={address.Address}
          placeholder="请输入详细地址"
          onChange={(Address) => edit({ Address })}
        >
          详细地址
        </TextRow>
        <TextRow
          value={address.Consignee}
          placeholder="请输入收件人姓名"
          onChange={(Consignee) => edit({ Consignee })}
        >
          收件人姓名
        </TextRow>
        <TextRow
          type="number"
          value={address.Phone}
          placeholder="请输入收件人手机"
          onChange={(Phone) => edit({ Phone })}
        >
          收件人手机
        </TextRow>
        <TextRow
          last
          optional
          inputMode="email"
          autoCapitalize="none"
          value={address.Mail}
          placeholder="请输入收件人邮箱"
          onChange={(Mail) => edit({ Mail })}
        >
          收件人邮箱
        </TextRow>
      </EntryEditPage>
    );
  },
);

/** Its choices load with the first address. A tap asks for those that did not come. */
const RegionRow = observer(({ address: { Area }, onEdit }: RowProps) => {
  const { result, failure, reload } = useLoading(loadRegions);
  const names = [Area.ProvinceName, Area.CityName, Area.DistrictName].filter(Boolean).join(',');
  const hint = failure ? locale.passengers_loadAgain : '请选择配送地区';
  return (
    <Picker
      title="配送地区"
      data={result?.areaList}
      disabled={!result}
      value={areaCodes(Area)}
      format={() => names}
      extra={<Prompt text={hint} />}
      onChange={(codes) => {
        const chosen = areaOf(result!.rows, codes);
        if (chosen) onEdit({ Area: chosen });
      }}
    >
      <ListItem {...PRESSED} onClick={() => failure && void reload()}>
        选择地区
      </ListItem>
    </Picker>
  );
});
