/*
 * Draws the cards for a hired car, an insurance and a visa, each from a single order line passed
 * in as a prop. The cards hold no state and ask for nothing; they differ in which nested record of
 * the line they read. A nested record may be absent, so reads of it are optional and the card
 * still stands with its title and total.
 */
import { showYuan } from '@/booking/common/money';
import { Block, Line, Total } from '@/booking/common/show/Block';
import { Fact } from '@/components/form/FormCard';
import { TEXT } from '@/components/theme';
import { dayOf, showTime } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { ShownLine } from './blocks';
import type { Traveller } from './records';

/** A hired car serves everybody who travels. */
export const CarBlock = ({ line, travellers }: { line: ShownLine; travellers: Traveller[] }) => {
  // Only the first rental counts. An empty list leaves `car` undefined, hence the `?.` on each
  // read below.
  const [car] = line.PSOCarRentals;
  return (
    <Block title="用车信息">
      <Fact label="出发地点" value={car?.PickUpLocation} />
      <Fact label="到达地点" value={car?.ReturnLocation} />
      <Fact label="用车时间" value={showTime(car?.PickUpDate, 'YYYY-MM-DD HH:mm')} />
      <Fact label="人数" value={`${line.PSOPassengers.length}人`} />
      <Fact
        isName
        label="用车人"
        value={travellers.map(({ PassengerName = '' }) => `${PassengerName}  `).join('')}
      />
      <Fact label="联系方式" value={travellers[0]?.ContactMobile} />
      <Fact
        label="费用明细"
        value={`${car?.BrandName ?? ''} ${showYuan(line.TotalAmount)}`.trim()}
        isAmount
      />
    </Block>
  );
};

export const InsuranceBlock = ({ line }: { line: ShownLine }) => {
  // One end is enough for the period to show; with both empty the row is left out.
  const [start, end] = [line.PSOInsurance?.EffectiveStart, line.PSOInsurance?.EffectiveEnd].map(
    dayOf,
  );
  return (
    <Block title="保险信息">
      <Text style={TEXT.body}>{line.Intro}</Text>
      {!!(start || end) && <Text style={TEXT.note}>{`${start} - ${end}`}</Text>}
      <Line />
      <Total amount={line.TotalAmount}>
        <Text style={TEXT.note}>保险说明</Text>
      </Total>
    </Block>
  );
};

/**
 * Without a PSOVisa both facts get undefined instead of the card throwing.
 */
export const VisaBlock = ({ line }: { line: ShownLine }) => (
  <Block title="签证信息">
    <Text style={TEXT.body}>{line.Intro}</Text>
    <Fact label="可停留天数：" value={line.PSOVisa?.StopMaxDay} />
    <Fact label="有效期：" value={line.PSOVisa?.ValidDay} />
    <Line />
    <Total amount={line.TotalAmount} />
  </Block>
);
