import { share } from '@/booking/travellers';
import { joinAddress } from '@/net/address';
import { settings } from '@/settings';
import type { HotelSummary } from '../hotels';
import type { HotelDetailProps } from '../pages';
import { hotelPicture } from '../pictures';

type Shared = Pick<HotelDetailProps, 'data' | 'param'> & { detail: HotelSummary };

/** The page on which others see the same stay. Places may have any character in their names. */
export function sharedPage({ data, param, detail }: Shared, ShareCode: string) {
  const stay = {
    id: data.HotelID,
    adult: param.Adult,
    children: param.Children,
    childrenAge: param.ChildrenAge,
    roomCount: param.RoomCount,
    checkInDate: param.CheckInDate,
    checkOutDate: param.CheckOutDate,
    cityCode: detail.DistrictCode,
    cityName: detail.DistrictName,
  };
  const detailText = encodeURIComponent(JSON.stringify(stay));
  const query = `detail=${detailText}&shareCode=${encodeURIComponent(ShareCode)}`;
  return joinAddress(settings.domain, `hotels/detail?${query}`);
}

/** Sends a hotel to somebody, with the coupon that he gets for it. */
export function shareHotel(shared: Shared, ShareCode: string) {
  const { HotelName = '', HotelEName } = shared.detail;
  const name = HotelEName ? `${HotelName}(${HotelEName})` : HotelName;
  const text = `送你10元现金券，下单立减~${name}`;
  const picture = hotelPicture(shared.data.ImageList?.[0]) || settings.sharePictureUrl;
  share(text, text, sharedPage(shared, ShareCode), picture);
}
