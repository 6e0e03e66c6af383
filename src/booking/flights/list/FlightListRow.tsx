/*
 * Draws a flight as a card whose press toggles its fares through the store's openFares. The row
 * holds no state of its own: which fares show is read from openFares at each render, so a toggle
 * or a press on the line for more cabins comes back as a longer or shorter list.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { AirSummary } from '@/booking/common/flights';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { CabinRow } from '../fares/CabinRow';
import { fareKey } from '../shopping/groupFlights';
import type { DomesticFlightListStore } from './DomesticFlightListStore';
import { FlightItem } from './FlightItem';
import { openingCard } from './openingCard';

interface Props {
  rowData: AirSummary;
  store: DomesticFlightListStore;
}

/** A flight of the list at home, with its fares below it once it was pressed. */
export const FlightListRow = observer(({ rowData, store }: Props) => {
  const { openFares } = store;
  // Empty while the flight is closed, so its length decides both the open mark and whether the
  // part below is drawn. The keys kept on opening are matched with the current BerthList, so a
  // fare that a newer answer lacks drops out: if one of three is gone from five berths, two rows
  // show and the line for more stays.
  const fares = openFares.of(rowData);
  return (
    <Card style={openingCard.card}>
      <FlightItem
        data={rowData}
        isOpen={fares.length > 0}
        onItemClick={rowData.BerthList.length ? () => openFares.toggle(rowData) : undefined}
      />
      {fares.length > 0 && (
        <View style={openingCard.below}>
          {fares.map((fare, place) => (
            <View key={fareKey(fare)} style={place > 0 && openingCard.line}>
              <CabinRow data={fare} rowData={rowData} store={store} />
            </View>
          ))}
          {fares.length < rowData.BerthList.length && (
            <Press
              style={[styles.more, openingCard.line]}
              onPress={() => openFares.showAll(rowData)}
            >
              <Text style={styles.moreText}>{locale.flights_moreCabins}</Text>
              <Icon icon="0xe679" size={12} color={COLORS.textWrong} />
            </Press>
          )}
        </View>
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  more: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  moreText: { ...TEXT.note, color: COLORS.textWrong },
});
