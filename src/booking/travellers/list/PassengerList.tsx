/*
 * Draws the store's travellers as rows to tick. A row reads its tick and text from the store and
 * sends a press back there, while editing goes to the caller, so nothing is kept here.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ChoiceRow } from '@/booking/common/show/ChoiceRow';
import { TravellerText } from '@/booking/common/show/TravellerText';
import { PagedListView } from '@/components/load/PagedListView';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { PassengerRecord } from '@/net/services/PassengerInfo';
import type { PassengerListStore } from './PassengerListStore';

interface Props {
  store: PassengerListStore;
  /** Nobody yet, to add somebody. */
  onEdit: (passenger: PassengerRecord | null) => void;
}

interface RowProps extends Props {
  passenger: PassengerRecord;
  /**
   * Counted from 0, to find both ends of the list: of 12 rows the one at 11 is last, and a single
   * row is first and last at once.
   */
  place: number;
}

/**
 * An observer of its own: it reads the tick by person code, so ticking one traveller needn't draw
 * the others again.
 */
const Row = observer(({ store, passenger, place, onEdit }: RowProps) => (
  <ChoiceRow
    checked={store.isTicked(passenger)}
    isFirst={place === 0}
    isLast={place === store.list.rows.length - 1}
    onPress={() => store.toggle(passenger)}
    onEdit={() => onEdit(passenger)}
  >
    <TravellerText {...store.shown(passenger)} />
  </ChoiceRow>
));

/** The travellers to tick; whose papers don't do has a red line that says why. */
export const PassengerList = ({ store, onEdit }: Props) => (
  <PagedListView
    firstRows={11}
    list={store.list}
    empty={
      <StateView state="empty" action={locale.booking_newly_added} onAction={() => onEdit(null)} />
    }
    contentContainerStyle={styles.content}
    keyExtractor={({ PersonCode }) => PersonCode}
    renderItem={({ item, index }) => (
      <Row store={store} passenger={item} place={index} onEdit={onEdit} />
    )}
  />
);

const styles = StyleSheet.create({ content: { paddingBottom: SPACE.m } });
