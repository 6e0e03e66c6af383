/*
 * Makes three room rows for the gallery and the props of one hotel page. Each row starts from the
 * same raw rate, which readRate turns into the form that rows take; the grouped one comes from
 * five copies at 1000 to 1080, of which only the fifth has breakfast.
 */
import { useState } from 'react';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { OpenRooms } from '../detail/OpenRooms';
import { getGroupRoomInfoList, type RoomRow } from '../detail/roomRows';
import { RoomRateRow } from '../detail/RoomRateRow';
import { readRate } from '../rates';
import { newRequest } from '../search/searchRequest';

const nothing = () => undefined;

const given = {
  Vendor: 'HB',
  VendorRateCode: 'K-RO',
  RoomName: '高级大床房',
  RoomDescription: '<p>30 平方米，<b>一张1.8米大床</b></p><script>alert(1)</script>',
  AveragePrice: 980,
  TotalAmount: 1960,
  VendorTaxExchange: 73.7,
  Breakfast: { Breakfast: true },
  CancelPolicy: { Cancelable: true, PolicyIntro: '免费取消至入住当天 18:00' },
};
const rate = readRate(given)!;
/**
 * The overrides follow the spread and so win: no breakfast, no cancellation terms, a long name and
 * a price with decimals.
 */
const bare = readRate({
  ...given,
  RoomName: '双卧湖景行政套房（含双人下午茶、延迟退房与机场接送服务）',
  AveragePrice: 12_680.4,
  Breakfast: null,
  CancelPolicy: null,
})!;

/** Three others are cheaper. */
const group = getGroupRoomInfoList(
  [1, 2, 3, 4, 5].map((place) => ({
    ...rate,
    VendorRateCode: String(place),
    AveragePrice: 980 + 20 * place,
    Breakfast: { Breakfast: place > 4, BreakfastDesc: '' },
  })),
).at(-1)!;

const Room = ({ row }: { row: RoomRow }) => {
  // One OpenRooms per mounted example, kept over renders; made in the render itself, it would be
  // replaced each time.
  const [openRooms] = useState(() => new OpenRooms());
  return <RoomRateRow rowData={row} openRooms={openRooms} onPictures={nothing} booking={nothing} />;
};

export const roomExamples: Example[] = [
  { title: '特惠', Example: () => <Room row={rate} /> },
  { title: '长名称，没有条款', Example: () => <Room row={bare} /> },
  { title: '房型', Example: () => <Room row={group} /> },
];

/** Nothing but its id is known of a hotel that somebody has looked for. Some of its rooms are in trouble. */
export const roomProperties: AreaExamples['properties'] = {
  HotelDetailPage: {
    data: { HotelID: '10092' },
    param: { ...newRequest(), DistrictCode: 'CNSHA', DistrictName: '上海', HotelID: '10092' },
    isPrivate: true,
    employee: [],
  },
};
