import { locale } from '@/i18n/locale';

/** What a hotel may do for its guests, without a promise. */
export interface Wish {
  value: number;
  /** As the hotel reads it, too. */
  label: string;
  des?: string;
}

export const otherDemand = (): readonly Wish[] => [
  { value: 0, label: '禁烟/No-Smoking' },
  { value: 1, label: '吸烟/Smoking' },
  { value: 2, label: '蜜月布置/Honeymoon' },
  { value: 3, label: '高层楼/Higher-Floor' },
  { value: 4, label: '提前入住/Early-Arrival' },
  { value: 5, label: '晚点入住/Late Arriva', des: locale.hotels_otherDemandDes5 },
  { value: 6, label: '原房续住/Extened stay in original room' },
  { value: 7, label: '请提供内部相通的房间/Connecting rooms' },
  { value: 8, label: '加婴儿床/Baby Cot', des: locale.hotels_otherDemandDes8 },
];
