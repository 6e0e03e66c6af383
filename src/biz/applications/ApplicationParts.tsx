/*
 * Holds the cards that make up the body of an application's page: the facts about applicant and
 * reason, one card per trip, and the travel policy. Each takes the application as it is, keeps no
 * state and observes it, so a reloaded application redraws them. The trips draw on helpers for
 * their dates, reference flights and cost, and parts without content are left out instead of
 * standing empty.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PolicyLines } from '@/booking/common/policy/PolicyLines';
import { productIcon } from '@/booking/common/show/products';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type {
  ApplicationContent,
  ApplicationSegment,
  BusinessTripApplication,
} from '@/net/services/BusinessTrip';
import { Text } from '@/platform/Text';
import { referencesOf, tripDates } from './trips';
import { referenceCost } from './referenceCost';
import { ReferenceTripList } from './ReferenceTripList';
import { StateText } from './StateText';

interface Props {
  application: BusinessTripApplication;
}

/** Who wants to travel, and why. */
export const ApplicationFacts = observer(({ application }: Props) => {
  // Without companions, or with null for the list, this is an empty string, and the row for them
  // is left out below.
  const companions = (application.Persons ?? []).map(({ PersonName }) => PersonName).join(',');
  return (
    <Card>
      <Fact
        label={locale.orderDetail_applicant}
        value={
          <>
            <Text isName>{`${application.ApplicantUserName} `}</Text>
            <Icon icon="0xe67a" size={13} color={COLORS.textLighter} />
          </>
        }
      >
        <StateText application={application} />
      </Fact>
      {!!companions && (
        <Fact label={locale.orderDetail_fellowWorker} value={<Text isName>{companions}</Text>} />
      )}
      <Fact label={locale.orderDetail_applicationCode} value={application.BTANr} />
      <Fact label={locale.orderDetail_tripReason} value={application.Reason} />
      <Fact label={locale.orderDetail_costCenter} value={application.CostCenterInfo} />
    </Card>
  );
});

interface FactProps {
  label: string;
  /**
   * A node and not just a string, since the applicant's name comes with an icon.
   */
  value: ReactNode;
  /** At the end of the row. */
  children?: ReactNode;
}

/**
 * The value takes what width is left, so children end up at the right edge. English labels get at
 * least 140 instead of 80 to keep the values aligned in a column.
 */
const Fact = ({ label, value, children }: FactProps) => (
  <View style={styles.fact}>
    <Text style={[styles.label, locale.lang === 'EN' && styles.wideLabel]}>{`${label}：`}</Text>
    <Text style={styles.value}>{value}</Text>
    {children}
  </View>
);

/** Where it goes and when, each trip with the flights that the applicant has in mind. */
export const Trips = observer(({ application }: Props) =>
  application.Contents.map(({ Content }, place) => <Trip key={place} content={Content} />),
);

const Trip = observer(({ content }: { content: ApplicationContent }) => {
  const { Segment, ProductCategoryID } = content;
  // Passed on whole to the list of flights; its data alone decides whether that part is shown.
  const references = referencesOf(content);
  // Undefined means no breach and no line. An empty string still is a breach: the filter below
  // drops the empty reason, and the label stands alone without a colon.
  const { breach } = referenceCost(content);
  return (
    <Card>
      <View style={styles.trip}>
        <Icon icon={productIcon(ProductCategoryID)} size={20} color={COLORS.primary} />
        <View style={styles.texts}>
          <Text style={styles.route}>{routeOf(Segment)}</Text>
          <Text style={TEXT.note}>{tripDates(Segment, locale.day)}</Text>
        </View>
      </View>
      {references.data.length > 0 && (
        <View style={styles.references}>
          <Text role="heading" style={TEXT.note}>{`${locale.orderDatail_referTrip}：`}</Text>
          <ReferenceTripList {...references} />
          {breach !== undefined && (
            <Text style={styles.breach}>
              {[locale.detail_violatePolicy, breach].filter(Boolean).join('：')}
            </Text>
          )}
        </View>
      )}
    </Card>
  );
});

/** There, or there and back. */
function routeOf(segment: ApplicationSegment) {
  // Names of cities are shown in Chinese only; with every other language the codes stand in for
  // them.
  const isChinese = locale.lang === 'ZH';
  const from = isChinese ? segment.DepartureCityName : segment.DepartureCityCode;
  const to = isChinese ? segment.ArrivalCityName : segment.ArrivalCityCode;
  // The start is repeated at the end for 'RT': CAN and SHA give CAN-SHA-CAN, and CAN-SHA for other
  // types.
  return [from, to, ...(segment.TripType === 'RT' ? [from] : [])].join('-');
}

/** What the travel policy said when it was written; nothing for whom there is none. */
export const Policy = observer(({ application: { TravelPolicyContent } }: Props) => {
  // Splitting an empty text still gives one empty piece, so the filter is what makes a missing
  // policy end up with no lines. It also drops the piece after a closing semicolon: 'A;;B;' leaves
  // A and B. Pieces that stay keep their outer spaces.
  const lines = (TravelPolicyContent ?? '').split(';').filter((line) => line.trim());
  if (!lines.length) return null;
  return (
    <Card>
      <Text role="heading" style={styles.heading}>
        {locale.orderDatail_travelPolicy}
      </Text>
      <PolicyLines lines={lines} />
    </Card>
  );
});

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'baseline', paddingVertical: 3 },
  label: { ...TEXT.body, minWidth: 80, color: COLORS.textSecondary },
  wideLabel: { minWidth: 140 },
  value: { ...TEXT.body, flex: 1, minWidth: 0 },
  trip: { flexDirection: 'row', gap: SPACE.s },
  texts: { flex: 1 },
  route: { ...TEXT.body, fontWeight: 'bold' },
  references: { marginTop: SPACE.s },
  breach: { ...TEXT.note, marginTop: SPACE.xs, color: COLORS.textWrong },
  heading: { ...TEXT.heading, marginBottom: SPACE.xs, fontWeight: 'bold' },
});
