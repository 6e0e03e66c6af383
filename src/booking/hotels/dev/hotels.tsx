/*
 * Supplies examples for the hotel pages: cards with made-up hotels, two entries that open a page,
 * and properties for the hotel list. The cards are drawn from plain data and their press does
 * nothing. The entries push real screens through the navigator.
 */
import { useState } from 'react';
import { OnBusiness } from '@/booking/common/dev/OnBusiness';
import { Button } from '@/components/Button';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { screen, usePage } from '@/navigation';
import { HotelCard } from '../list/HotelCard';
import type { HotelSummary } from '../hotels';
import { newRequest } from '../search/searchRequest';

const nothing = () => undefined;

/**
 * The other hotels spread this one, so a change here shows in them too, except in the one that has
 * only a name.
 */
const hotel: HotelSummary = {
  HotelID: '10010',
  HotelName: '上海云庭大酒店',
  HotelEName: 'Shanghai Yunting Grand Hotel',
  Star: 5,
  Price: 980,
  LogoFilename: 'front-4.jpg',
  FacilityList: [1, 2, 3].map((FacilityID) => ({ FacilityID })),
};

/**
 * Each key is the title of an example. The cases cover long names with half a star and a price
 * with decimals, two policy violations at once, and a hotel without star, price or Chinese name.
 */
const hotels: Record<string, HotelSummary> = {
  五星: hotel,
  '长名称，半星': {
    ...hotel,
    HotelName: '上海豫园听雨轩庭院酒店（城隍庙步行街店）',
    HotelEName: 'Tingyu Courtyard Hotel Shanghai Yuyuan Garden',
    Star: 3.5,
    Price: 12_680.4,
  },
  违背差旅政策: {
    ...hotel,
    IsPolicyViolated: true,
    PolicyViolations: [
      { ViolationReason: '上海每间每晚不超过 600 元' },
      { ViolationReason: '酒店不超过 4 星' },
    ],
  },
  只有名称: { HotelID: '1', HotelEName: 'Inn' },
};

export const hotelExamples: Example[] = Object.entries(hotels).map(([title, one]) => ({
  title,
  Example: () => <HotelCard hotel={one} isPrivate={false} onPress={nothing} />,
}));

const BusinessStay = () => (
  <OnBusiness
    title="因公入住"
    open={(navigator) =>
      navigator.push({ component: screen('HotelSearchPage'), passProps: { isPrivate: false } })
    }
  />
);

const IssuingCountry = () => {
  const page = usePage();
  // Kept in state, so the picker is handed the same object however often this is drawn.
  const [info] = useState({ CertIssueName: '中国大陆', CertIssue: 'CN' });
  const open = () =>
    page?.push({ component: screen('CertIssueCountryPicker'), passProps: { info } });
  return <Button onClick={open}>签发国家</Button>;
};

/** No screen leads there. */
export const business: Example[] = [
  { title: '因公', Example: BusinessStay },
  { title: '证件', Example: IssuingCountry },
];

const shanghai = { DistrictCode: 'CNSHA', CityCode: 'CNSHA', DistrictName: '上海' };

/**
 * The request is made once, when the module loads. shanghai is spread after it, so its place
 * replaces the one in the new request.
 */
export const hotelProperties: AreaExamples['properties'] = {
  HotelListPage: { param: { ...newRequest(), ...shanghai }, isPrivate: true, employee: [] },
};
