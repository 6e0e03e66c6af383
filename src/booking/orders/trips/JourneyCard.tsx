/*
 * Draws one product of a trip as a card with a coloured edge, whatever kind of product it is. The
 * data come ready for display: `Head` takes the name and its facts, `Way` the start and the end,
 * and `linesOf` chooses the remaining lines by `productType`. Those lines are lists of parts,
 * which `JourneyCard` lays out in wrapping rows below the duration and the distance. Nothing here
 * is kept between renders.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isFlight, Product } from '@/booking/common/codes';
import { airlineLogo } from '@/booking/common/show/flightTexts';
import { productIcon } from '@/booking/common/show/products';
import { AvatarImage } from '@/components/AvatarImage';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { JourneyCardInfo } from './JourneyCardInfo';

/** Shown by a card that was given nothing. */
const sample: JourneyCardInfo = {
  productType: Product.domesticFlight,
  leftBordeColor: '#ed7571',
  borderViewColor: '#e9524e',
  productIcon: productIcon(Product.domesticFlight),
  airIcon: 'XX',
  prodyctName: '示例航空 XX1234',
  aircraftType: '机型321',
  cabin: '经济舱Y',
  startTime: '08:00 出发机场T1',
  endTime: '11:05 到达机场T2',
  timeLong: '时长:03:05',
  allRoad: '总里程:1890km',
  passenger: [{ PassengerName: '旅客', TicketNrDisplay: '999-2000000000' }],
};

/**
 * The logo needs both a flight and an airline code. The two facts are tested one by one, so a
 * hotel, which has neither, shows its name alone and no stray dividing line.
 */
const Head = ({ Info }: { Info: JourneyCardInfo }) => (
  <View style={styles.head}>
    {isFlight(Info.productType) && !!Info.airIcon && (
      <AvatarImage
        pathType={1}
        imagePath={airlineLogo(Info.airIcon)}
        imgWidth={15}
        imgHeight={15}
      />
    )}
    <Text style={styles.name}>{Info.prodyctName}</Text>
    {[Info.aircraftType, Info.cabin].map(
      (text, place) =>
        !!text && (
          <Text key={place} style={styles.fact}>
            {text}
          </Text>
        ),
    )}
  </View>
);

/** From the start down to the end. */
const Way = ({ Info }: { Info: JourneyCardInfo }) => {
  // One colour for both rings and the dotted line between them, so that they read as a single
  // connector.
  const colour = { borderColor: Info.borderViewColor };
  return (
    <View style={styles.way}>
      <Icon icon={Info.productIcon} size={28} color="#d5d5d5" />
      <View style={styles.connector}>
        <View style={[styles.ring, colour]} />
        <View style={[styles.dots, colour]} />
        <View style={[styles.ring, colour]} />
      </View>
      <View style={styles.ends}>
        <Text style={styles.end}>{Info.startTime}</Text>
        <Text style={styles.end}>{Info.endTime}</Text>
      </View>
    </View>
  );
};

/**
 * The names are a `Text` of their own, so that `isName` applies to them and not to the label. Both
 * stand in one array and thus form one part of a line, which is why the element needs a key.
 */
const people = (label: string, names?: string) => [
  label,
  <Text isName key="names">
    {names}
  </Text>,
];

/** Each line by its parts, which stay whole where there is room for one alone. */
function linesOf({ productType, passenger = [], ...Info }: JourneyCardInfo): ReactNode[][] {
  // Flights are told by `isFlight`, the same test that `Head` uses for the logo, so the two agree
  // on what a flight is. Two passengers give two lines, each with a name and a ticket number; no
  // passengers give none.
  if (isFlight(productType)) {
    return passenger.map(({ PassengerName = '', TicketNrDisplay = '' }) => [
      people(`${locale.passenger}:`, PassengerName),
      `${locale.ticketNum}${TicketNrDisplay}`,
    ]);
  }
  switch (productType) {
    // The label is empty: a line reads as the name followed by the ticket number in brackets.
    case Product.train:
      return passenger.map(({ PassengerName = '', TicketNrDisplay = '' }) => [
        people('', PassengerName),
        `(${TicketNrDisplay})`,
      ]);
    // Four lines whatever is known: a missing value leaves its label with nothing after the colon.
    case Product.hotel:
      return [
        [`${locale.address}:${Info.address ?? ''}`],
        [`${locale.telephone}:${Info.phoneNum ?? ''}`],
        [`${locale.roomLayout}:${Info.roomType ?? ''}`],
        [`${locale.number}:${Info.count ?? ''}`],
      ];
    // The names arrive already joined in `person`, so however many are insured there is one line,
    // not one for each ticket.
    case Product.insurance:
      return [[people(`${locale.beInsurance}:`, Info.person)]];
    case Product.visa:
      return [[people(locale.passenger, Info.person)]];
    // A category without a layout still gets its head and its way, just no lines below them.
    default:
      return [];
  }
}

/** One product of a trip. */
export const JourneyCard = observer(({ Info = sample }: { Info?: JourneyCardInfo }) => {
  // Empty texts are dropped before the row is made: a flight with a duration but an empty
  // `allRoad` has one part here. This row comes first, so a flight with two passengers has three
  // rows. For a hotel it has no parts and takes up no height.
  const spans = [Info.timeLong, Info.allRoad].filter((span) => !!span);
  return (
    <View style={[styles.card, { borderLeftColor: Info.leftBordeColor }]}>
      <Head Info={Info} />
      <Way Info={Info} />
      {[spans, ...linesOf(Info)].map((parts, line) => (
        <View key={line} style={styles.line}>
          {parts.map((part, place) => (
            <Text key={place} style={styles.part}>
              {part}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
});

/**
 * Serves as width, height and radius alike; a radius of at least half the side makes the box a
 * circle.
 */
const RING = 7;

/**
 * A part may be as wide as the card and no wider: a long address then breaks within its own row
 * instead of running over the edge.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: SPACE.s,
    paddingHorizontal: SPACE.m,
    paddingBottom: SPACE.s,
    borderLeftWidth: 4,
    borderRadius: 6,
    backgroundColor: '#fff',
  },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 6,
    paddingVertical: SPACE.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.line,
  },
  name: TEXT.body,
  fact: {
    ...TEXT.note,
    paddingLeft: 6,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: COLORS.textLighter,
  },
  way: { flexDirection: 'row', alignItems: 'center', paddingVertical: SPACE.s, gap: SPACE.m },
  connector: { alignItems: 'center' },
  ring: { width: RING, height: RING, borderRadius: RING, borderWidth: 1 },
  dots: { height: 22, borderLeftWidth: 1, borderStyle: 'dotted' },
  ends: { flex: 1, gap: 8 },
  end: TEXT.body,
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.s },
  part: { ...TEXT.note, maxWidth: '100%', lineHeight: 20 },
});
