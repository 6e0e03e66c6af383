/*
 * Shows how journeys look in lists, on their own, in leg and fare cards, and inside order blocks.
 * The routes are kept in one table that both the list and the standalone entry walk through, and
 * the leg cards take their flights from the neighbouring sample data. Nothing here keeps state:
 * each entry draws fixed values, and the back handlers do nothing.
 */
import { View } from 'react-native';
import { Card } from '@/components/Card';
import type { Example } from '@/components/dev/Examples';
import { Fact, FormCard, Inside } from '@/components/form/FormCard';
import { COLORS, SPACE } from '@/components/theme';
import { Block, Line, Total } from '../show/Block';
import { CabinPriceRow } from '../show/CabinPriceRow';
import { FlightLegCard } from '../show/FlightLegCard';
import { OrderPeople } from '../show/OrderPeople';
import { Price } from '../show/Price';
import { ProductLine } from '../show/ProductLine';
import { Way, type WayEnd } from '../show/Way';
import { connection, fare, homeward, longLeg, outward, rules } from './flights';

const nothing = () => undefined;
/**
 * Shared by the cards that stack several parts, so their spacing changes in one place.
 */
const blocks = { gap: SPACE.s };

/**
 * Each route is a tuple of start, end and an optional text about stops. The names serve as React
 * keys and are never displayed, but one of them also decides which route is shown as over, so
 * renaming it here alone would lose that. Arrival days are given as text such as "+1", not worked
 * out from the times.
 */
const ways: Record<string, [from: WayEnd, to: WayEnd, stops?: string]> = {
  直飞: [
    { time: '08:00', place: '广州白云国际机场', terminal: 'T2' },
    { time: '11:10', place: '北京大兴国际机场' },
  ],
  转机: [
    { time: '19:20', place: '广州白云国际机场', terminal: 'T1' },
    { time: '00:45', days: '+1', place: '北京首都国际机场', terminal: 'T3' },
    '转1次 武汉',
  ],
  长名字: [
    { time: '23:55', place: '圣卢西亚乔治·查尔斯机场', terminal: 'T1' },
    { time: '06:05', days: '+2', place: '乌兰巴托成吉思汗国际机场', terminal: 'T2' },
    '转3次 特古西加尔巴、圣佩德罗苏拉',
  ],
};

/** With a price beside it, as lists have it. */
const InList = () => (
  <View>
    {Object.entries(ways).map(([name, [from, to, stops]]) => (
      <Card key={name} style={{ flexDirection: 'row', gap: 8 }}>
        <Way isInList from={from} to={to} duration="3h10m" stops={stops} />
        <Price amount={1640} size={22} suffix="起" />
      </Card>
    ))}
    <Card style={{ flexDirection: 'row', gap: 8 }}>
      <Way
        isInList
        from={{ time: '20:05', place: '北京丰台' }}
        to={{ time: '11:02', days: '+1', place: '呼和浩特东' }}
        vehicle="T109"
        duration="14h57m"
      />
      <Price amount={177.5} suffix="起" />
    </Card>
  </View>
);

/**
 * Leaves out the stops that the list version passes on. The comparison with 转机 marks the second
 * route as over, since the entries come in the order they were written.
 */
const Alone = () => (
  <Card style={blocks}>
    {Object.entries(ways).map(([name, [from, to]]) => (
      <Way key={name} from={from} to={to} duration="3h10m" isOver={name === '转机'} />
    ))}
    <Way
      from={{ time: '08:05', place: '北京南', date: '01月21日' }}
      to={{ time: '13:53', place: '上海虹桥', date: '01月21日' }}
      vehicle="G107"
      duration="5h48m"
    />
  </Card>
);

/**
 * The three differ in what they leave out: the first has no state, the second has one, and the
 * third has no note and is also marked as over.
 */
const people = [
  {
    ID: 1,
    Name: '陈立群',
    note: '成人 二等卧',
    lines: ['身份证:440106199004120018', '09车   03号上铺'],
  },
  {
    ID: 2,
    Name: 'ALEXANDRA CONSTANTINOPOULOU MONTGOMERY',
    note: '成人 二等卧',
    lines: ['护照:E82310475'],
    state: '改签成功',
  },
  { ID: 3, Name: '周以宁', lines: ['护照:E82310475'], state: '已退票', isOver: true },
];

export const journeys: Example[] = [
  { title: '列表里的路线：下面的时间对齐', Example: InList },
  { title: '单独的路线；第二条已作废', Example: Alone },
  {
    title: '航段与票价：去程和回程',
    // The second fare spreads the sample and overrides the discount and price, so it keeps the
    // cabin name and the extra text. It gets no endorsement text, unlike the first.
    Example: () => (
      <Card style={blocks}>
        <FlightLegCard data={outward} onBackPress={nothing} />
        <CabinPriceRow data={fare} endorseText={rules} />
        <FlightLegCard data={homeward} onBackPress={nothing} />
        <CabinPriceRow data={{ ...fare, DiscountRate: 10, Price: 940 }} />
      </Card>
    ),
  },
  {
    title: '中转航班，一个总价',
    // One fare row stands under both flights of the connection. Its text splits the total: 11950 +
    // 480 = 12430.
    Example: () => (
      <Card style={blocks}>
        <FlightLegCard data={connection} onBackPress={nothing} />
        <CabinPriceRow
          data={{ CabinName: '高端经济舱', Price: 12430, ExtraPrice: '票价¥11950 税费¥480' }}
        />
      </Card>
    ),
  },
  {
    title: '长名字和状态；旧的航段',
    // Both the leg and its title are copied before the label is replaced; setting it on the shared
    // sample would change the other entries that show it. The "!" is needed because a title is
    // optional, and the last card shows a leg without one.
    Example: () => (
      <Card style={blocks}>
        <FlightLegCard data={longLeg} onBackPress={nothing} />
        <FlightLegCard isOver data={{ ...outward, title: { ...outward.title!, leg: '旧' } }} />
        <FlightLegCard data={{ list: outward.list }} />
      </Card>
    ),
  },
  {
    title: '酒店、火车票和改签的费用',
    // The amounts match their texts: 760 for 1 room and 3 nights is 2280, and 547 x 3 is 1641. The
    // last row has a price of 0, which is not the same as having none.
    Example: () => (
      <Card style={blocks}>
        <CabinPriceRow data={{ type: 2, Price: 2280, ExtraPrice: '房价:¥760x1间x3晚' }} />
        <CabinPriceRow
          data={{ type: 3, Price: 1641, ExtraPrice: '二等卧¥547x3', changeColor: true }}
        />
        <CabinPriceRow data={{ type: 3, Price: 0, isBottom: true }} />
      </Card>
    ),
  },
  {
    title: '车票上的旅客',
    // The rows sit in the form card's inner wrapper, the way an order would nest them.
    Example: () => (
      <FormCard title="火车票信息">
        <Inside>
          <OrderPeople people={people} />
        </Inside>
      </FormCard>
    ),
  },
  {
    title: '跟单的一块：火车票、事实和总价',
    // The sum of 1641 is written three times, as the aside, as a fact with its own currency sign
    // and as the total; nothing adds it up, so the three have to be changed together.
    Example: () => (
      <Block title="火车票信息" aside={<Price amount={1641} size={16} color={COLORS.textBase} />}>
        <Way
          from={{ time: '08:00', place: '广州南', date: '2027-03-08' }}
          to={{ time: '10:30', place: '呼和浩特东', date: '2027-03-08' }}
          vehicle="G1002"
          duration="2h30m"
        />
        <Line />
        <Fact label="联系号码" value="13900000001" />
        <Fact label="费用明细" value="¥1641" isAmount />
        <Fact label="没有内容" value="" />
        <Fact label="订票人Email：" value="alexandra.montgomery@example.com" />
        <Line />
        <Total amount={1641} />
      </Block>
    ),
  },
  {
    title: '卡片里的一件产品',
    // The second product has a long title and neither price nor breach, so the line is seen with
    // and without its optional parts.
    Example: () => (
      <Card style={blocks}>
        <ProductLine
          icon="0xe660"
          title="广州-北京 CZ3101"
          lines={['陈立群，林晓', '']}
          price="¥1230"
          breach="提前预订：少于 3 天"
        />
        <ProductLine
          icon="0xe661"
          title="上海锦溪国际酒店及会议中心，高级双床房，含双早，可免费取消"
          lines={['陈立群']}
        />
      </Card>
    ),
  },
];
