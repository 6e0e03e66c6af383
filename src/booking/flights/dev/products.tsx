/*
 * Shows package rows that can be picked and the popup for choosing a leg, both with sample data.
 * Packages keeps the code and quantity of one chosen row and lays them over the samples at each
 * render, so units itself stays unchanged. The properties give the product page an offer that ends
 * 40 days after today.
 */
import { useState } from 'react';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { SPACE } from '@/components/theme';
import { daysLater, timeInChina } from '@/i18n/times';
import { LegChoice } from '../ancillary/popups';
import { PackageRow } from '../products/PackageRow';
import type { OfferedPackage } from '../products/ProductRecommendationStore';
import { offer } from './cabins';

/**
 * The place in the list becomes the Code, '0' or '1', which is both the key and the mark of the
 * chosen row. String and Number are needed since each entry mixes texts with a price.
 */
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
  // Starts with the second package, the one with long texts, at a quantity of 9; a pick without a
  // quantity counts as 1.
  const [chosen, choose] = useState({ Code: '1', Qty: 9 });
  return (
    <Card style={{ gap: SPACE.s }}>
      {units.map((one) => (
        <PackageRow
          key={one.Code}
          data={{ ...one, ...(one.Code === chosen.Code && { ...chosen, checked: true }) }}
          onPick={(Qty = 1) => choose({ Code: one.Code, Qty })}
        />
      ))}
    </Card>
  );
};

/** Nothing opens it yet. */
function Legs() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button onClick={() => setIsOpen(true)}>选择航段</Button>
      <LegChoice visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

export const productExamples: Example[] = [
  { title: '套餐；长文字', Example: Packages },
  { title: '附加服务的航段', Example: Legs },
];

export const productProperties: AreaExamples['properties'] = {
  ProductRecommendationPage: {
    travelProduct: {
      ...offer(9013, '当地玩乐', '伦敦泰晤士河观光船票'),
      EffectiveEnd: daysLater(timeInChina(), 40),
    },
  },
};
