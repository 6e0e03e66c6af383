/*
 * Builds the picker's examples. Each titled customer in the gallery becomes a row whose press does
 * nothing, and the screen gets a page address joined from the configured domain and a path.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { joinAddress } from '@/net/address';
import { UtilFunc } from '@/net/UtilFunc';
import { settings } from '@/settings';
import { CustomerRow } from '../picker/CustomerRow';

const customer = (UserCode: string, name: string) => ({
  UserCode,
  name,
  face: UtilFunc.getUserPicture(UserCode, 3),
});

export const picker: AreaExamples = {
  gallery: {
    客户: Object.entries({
      有头像: customer('710102', '李静怡'),
      '没有头像，名字很长': customer('', '一位名字长得放不进一行的客户 Alexandria Featherstone'),
    }).map(([title, one]) => ({
      title,
      Example: () => <CustomerRow customer={one} onPress={() => undefined} />,
    })),
  },
  properties: { Customer: { url: joinAddress(settings.domain, 'flights/index') } },
};
