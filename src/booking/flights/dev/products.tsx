import { useState } from 'react';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';
import { PackageRow } from '../products/PackageRow';
import type { OfferedPackage } from '../products/ProductRecommendationStore';
import { offer } from './cabins';

const units: OfferedPackage[] = [
  ['标准套餐', '成人', 210, '使用日期前 3 天（含）以上取消，免费退订；之后取消，不予退款。'],
  ['豪华套餐，含酒店接送、午餐和全程中文讲解，赠送纪念照片', '两位成人和一位儿童', 12378, ''],
].map(([DisplayName, PassengerTypeDisplayName, SalesPrice, PolicyInfo], place) => ({
  Code: String(place),
  DisplayName: String(DisplayName),
  PassengerTypeDisplayName: String(PassengerTypeDisplayName),
  SalesPrice: Number(SalesPrice),
  PolicyInfo: String(PolicyInfo),
  TravelDate: '2027-01-30',
  Qty: 1,
  checked: false,
}));

const Packages = () => {
  const [chosen, choose] = useState({ Code: '1', Qty: 9 });
  return units.map((one) => (
    <PackageRow
      key={one.Code}
      data={{ ...one, ...(one.Code === chosen.Code && { ...chosen, checked: true }) }}
      onPick={(Qty = 1) => choose({ Code: one.Code, Qty })}
    />
  ));
};

export const productExamples: Example[] = [{ title: '套餐；长文字', Example: Packages }];

export const productProperties: AreaExamples['properties'] = {
  ProductRecommendationPage: {
    travelProduct: {
      ...offer(9013, '当地玩乐', '伦敦泰晤士河观光船票'),
      EffectiveEnd: daysLater(timeInChina(), 40),
    },
  },
};
