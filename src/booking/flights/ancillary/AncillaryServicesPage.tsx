/*
 * Draws a scrolling page of extras from fixed samples: a block for each traveller, then one block
 * of transfers for all of them. The single piece of state is whether the price sheet is open.
 * Pressing the insurance box of a traveller calls up to the page, which opens the sheet, and the
 * sheet closes itself through onClose. The transfer rows get no handler, so pressing them changes
 * nothing here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Block, Line } from '@/booking/common/show/Block';
import { FormatPirce } from '@/components/bars';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { LegLine } from './LegLine';
import { PriceDetail } from './popups';
import { samples } from './samples';
import { ServiceLine } from './ServiceLine';

/** A sketch of how services are added to a flight, for each traveller and leg. No order leads to it yet. */
export function AncillaryServicesPage({ navigator }: HostProps) {
  // One flag for the whole page: whichever traveller is pressed, the same sheet opens, and it
  // isn't told who that was.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <HostScreen navigator={navigator}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.end}>
        <View style={styles.head}>
          <Text style={TEXT.title}>{samples.chosen}</Text>
          <Text style={TEXT.note}>{samples.hint}</Text>
        </View>
        {samples.travellers.map((name) => (
          <Traveller key={name} name={name} onChange={() => setIsOpen(true)} />
        ))}
        <Transfers />
      </ScrollView>
      <PriceDetail visible={isOpen} onClose={() => setIsOpen(false)} />
    </HostScreen>
  );
}

/**
 * This and Transfers are constants below the page that uses them, which works because the page
 * reads them when it renders, after the module has loaded. The name is also the key in the page's
 * list, so two travellers of the same name would clash there.
 */
const Traveller = ({ name, onChange }: { name: string; onChange: () => void }) => (
  <Block>
    <View style={styles.line}>
      <Text style={TEXT.heading}>{name}</Text>
      <Text style={styles.kind}>{locale.adult}</Text>
      <Text style={TEXT.note}>{samples.pending}</Text>
      <Icon icon="0xe618" size={14} color={COLORS.textSecondary} />
    </View>
    <Line />
    <ServiceLine
      name={samples.insurance}
      unit="起/人"
      more={samples.changeLegs}
      onChange={onChange}
    />
    {samples.legs.map((leg) => (
      <LegLine key={leg} leg={leg}>
        {FormatPirce(samples.legPrice)}
      </LegLine>
    ))}
  </Block>
);

/** For everybody together. */
const Transfers = () => (
  <Block>
    <View style={styles.line}>
      <Icon icon="0xe6c2" size={24} color={COLORS.primary} />
      <Text style={TEXT.body}>{samples.transferNote}</Text>
    </View>
    {samples.transfers.map((name) => (
      <ServiceLine key={name} name={name} unit="/单" />
    ))}
  </Block>
);

/**
 * The kind of traveller takes the free width of its line and so pushes the pending note and the
 * arrow to the right edge.
 */
const styles = StyleSheet.create({
  head: { paddingTop: SPACE.m, paddingHorizontal: SPACE.m },
  end: { paddingBottom: SPACE.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  kind: { ...TEXT.note, flex: 1 },
});
