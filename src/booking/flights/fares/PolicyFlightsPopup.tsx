import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AirSummary, PolicyBreach } from '@/booking/common/flights';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { askOnSheet } from '@/components/sheet/askOnSheet';
import { Sheet } from '@/components/sheet/Sheet';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { Page } from '@/navigation';
import { Text } from '@/platform/Text';
import { breachText } from '../breachText';
import { FlightItem } from '../list/FlightItem';

interface Offered {
  /** What the company would rather pay for, each with its fare. */
  data: readonly AirSummary[];
  /** The rules that the chosen flight breaks. */
  breachPolicy: readonly PolicyBreach[];
  /** "intl" abroad. */
  flightType?: string;
}

interface Props extends Offered {
  onClose: () => void;
  /** He stays with his flight. */
  next: () => void;
  onItemClick: (flight: AirSummary) => void;
}

/** The server's words are Chinese. */
const ruleOf = (breach: PolicyBreach, flightType?: string) =>
  locale.lang === 'EN' ? breachText([breach], flightType ? 1 : 0) : breach.Text;

/** What lies on the sheet that `askForPolicy` opens. */
export const PolicyFlightsPopup = observer(({ data, breachPolicy, flightType, ...on }: Props) => (
  <>
    <Text role="heading" style={styles.title}>
      {locale.flights_policyFlight_title}
    </Text>
    {breachPolicy.map((breach, place) => (
      <View key={place} style={styles.breach}>
        <Icon icon="0xf001" size={16} color={COLORS.textWrong} />
        <Text style={styles.rule}>
          {`${locale.flights_policyFlight_desc1}: ${ruleOf(breach, flightType)}`}
        </Text>
      </View>
    ))}
    <ScrollView style={styles.list}>
      {data.map((flight, place) => (
        <Card key={place} style={styles.card}>
          <FlightItem
            // At home each fare has its own price, abroad all flights share one.
            data={flightType ? flight : { ...flight, ...flight.selectedCabin }}
            flightType={flightType}
            onItemClick={() => on.onItemClick(flight)}
          />
        </Card>
      ))}
      <View style={styles.end} />
    </ScrollView>
    <View style={styles.bar}>
      <Button style={[styles.button, styles.cancel]} onClick={on.onClose}>
        {locale.cancel}
      </Button>
      <Button
        type="submit"
        style={[styles.button, styles.goOn]}
        textStyle={styles.goOnText}
        onClick={on.next}
      >
        {locale.flights_policyFlight_continueBooking}
      </Button>
    </View>
  </>
));

/**
 * Offers what the company would rather pay for, before a flight that breaks its rules is booked.
 * Answers the one that is taken instead, "stay" for the chosen flight, or nothing.
 */
export const askForPolicy = (page: Page, offered: Offered) =>
  askOnSheet<AirSummary | 'stay'>(page, ({ visible, onAnswer, onGone }) => (
    <Sheet
      visible={visible}
      title={locale.flights_policyFlight_title}
      onClose={() => onAnswer()}
      onGone={onGone}
    >
      <PolicyFlightsPopup
        {...offered}
        onClose={() => onAnswer()}
        next={() => onAnswer('stay')}
        onItemClick={onAnswer}
      />
    </Sheet>
  ));

const styles = StyleSheet.create({
  title: { ...TEXT.heading, padding: SPACE.m, paddingBottom: SPACE.s, fontWeight: 'bold' },
  breach: { paddingHorizontal: SPACE.m, paddingBottom: SPACE.s, flexDirection: 'row', gap: 6 },
  rule: { ...TEXT.note, flex: 1, color: COLORS.textWrong },
  list: { height: 300, flexGrow: 0, backgroundColor: COLORS.containerBg },
  card: { padding: 0, overflow: 'hidden' },
  end: { height: SPACE.s },
  bar: {
    padding: SPACE.s,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    gap: SPACE.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
  },
  button: { height: 44, paddingHorizontal: SPACE.s, borderRadius: 22, borderWidth: 1 },
  cancel: { flex: 4 },
  goOn: { flex: 6 },
  goOnText: { fontSize: 16, fontWeight: 'bold', color: '#fff' },
});
