/*
 * Shows a settled leg as a card: a bar with the leg's tag, its day and its times, and below it the
 * flight or whatever the caller puts in its place. FlightItem gets no press handler here, so it is
 * drawn as a plain view, and the way back is the button in the bar. It gets no flightType either
 * and falls to the domestic layout, so any other layout has to come in as children.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SHADES } from '@/booking/common/show/surfaces';
import { Tag } from '@/booking/common/show/Tag';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { clock, shortDay } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { FlightItem, type ShownFlight } from './FlightItem';
import { openingCard } from './openingCard';

/**
 * The bar reads its day and times from data even when children take the place of the flight, so
 * data is needed either way.
 */
interface Props {
  /** The flight with its chosen fare laid over it. */
  data: ShownFlight;
  /** 去程 */
  leg: string;
  /** Back to the list that it was chosen from. */
  onBackPress?: () => void;
  /** In place of the flight's card. */
  children?: ReactNode;
}

/** A leg that is settled, above the flights of the next one. */
export const FlightRow = observer(({ data, leg, onBackPress, children }: Props) => (
  <Card style={openingCard.card}>
    <View style={styles.bar}>
      <Tag filled>{leg}</Tag>
      <Text style={styles.when}>{shortDay(data.DepartureDate)}</Text>
      <Text style={styles.when}>
        {clock(data.DepartureDate)} - {clock(data.ArrivalDate)}
      </Text>
      {onBackPress && (
        <Press
          style={styles.again}
          aria-label={`${locale.flights_reselect} ${leg}`}
          onPress={onBackPress}
        >
          <Icon icon="0xe686" size={18} color={theme.color.brandTap} />
        </Press>
      )}
    </View>
    {children ?? <FlightItem data={data} />}
  </Card>
));

/**
 * The button is as high as the bar, and its automatic left margin takes up the free room of the
 * row, which keeps it at the right end however long the texts before it are.
 */
const styles = StyleSheet.create({
  bar: {
    height: 40,
    paddingLeft: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    backgroundColor: SHADES.settled,
  },
  when: { ...TEXT.note, color: COLORS.textBase, fontVariant: ['tabular-nums'] },
  again: {
    width: 48,
    height: 40,
    marginLeft: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
