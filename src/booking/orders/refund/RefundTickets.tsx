/*
 * Lists the store's tickets as rows to choose from, each with its name, number and the state of
 * its refund fee. A press hands the row's place to the parent, which changes the store; the rows
 * then follow the store. The fee is an observer of its own, so an answer about it need not render
 * the whole list again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ChoiceRow } from '@/booking/common/show/ChoiceRow';
import { Price } from '@/booking/common/show/Price';
import type { MergedPassenger } from '@/booking/common/trade/mergedTrade';
import type { FlightRefundChangeStore } from '@/booking/common/trade/refundChange';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';

/**
 * The place is an index into store.list as it stands, not a ticket's ID.
 */
interface Props {
  store: FlightRefundChangeStore;
  onSelect: (place: number) => void;
}

/** The tickets that can still be given back or changed. */
export const RefundTickets = observer(({ store, onSelect }: Props) =>
  store.list.map(({ items: ticket, isSelect }, place) => (
    <ChoiceRow
      key={`${ticket.OrderID} ${ticket.ID}`}
      isTicket
      checked={isSelect}
      isFirst={place === 0}
      isLast={place === store.list.length - 1}
      onPress={() => onSelect(place)}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text isName style={styles.name}>
            {ticket.Name}
          </Text>
          <Text style={styles.number}>{`${locale.ticketNum}：${ticket.TicketNr}`}</Text>
        </View>
        <Fee store={store} ticket={ticket} />
      </View>
    </ChoiceRow>
  )),
);

interface FeeProps {
  store: FlightRefundChangeStore;
  ticket: MergedPassenger;
}

/** What giving it back costs; nothing before that was asked for. */
const Fee = observer(({ store, ticket }: FeeProps) => {
  // Looked up by the ticket object itself, so it must be the one that the refund was asked for,
  // not a copy.
  const refund = store.airlineRefunds.get(ticket);
  // The two states without a sum come first; below them feeOf either has a fee or the row stays
  // without one.
  if (refund === 'asking') return <Text style={TEXT.note}>{locale.costCalculating}</Text>;
  if (refund === 'unknown') return <Text style={styles.unknown}>{locale.order_askAgency}</Text>;
  const fee = store.feeOf(ticket);
  // Compared with undefined, so that a fee of 0 still shows as a price.
  return fee === undefined ? null : <Price amount={fee} size={16} color={COLORS.textBase} />;
});

/**
 * The texts take the width that is left, which keeps the fee at the end of the row; digits of
 * equal width keep ticket numbers aligned.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  texts: { flex: 1, gap: 2 },
  name: { ...TEXT.heading, fontWeight: 'bold' },
  number: { ...TEXT.note, fontVariant: ['tabular-nums'] },
  unknown: { ...TEXT.note, color: COLORS.textWaiting },
});
