/*
 * Draws the top of the hotel page, from names and pictures down to the facts of the stay. What it
 * tells of the hotel comes from the store's detail, where the loaded record is laid over what the
 * page was opened with, so it fills in as the record arrives. The remaining props aren't looked
 * into, except for isPrivate, and go on to the stay facts.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { StarRating } from '@/booking/common/show/StarRating';
import { Icon } from '@/components/Icon';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { HotelStayProps } from '../pages';
import { BreachTag } from '../show/BreachTag';
import { Facilities } from '../show/Facilities';
import { Fact } from './Fact';
import type { HotelDetailStore } from './HotelDetailStore';
import { showIntroduction } from './Introduction';
import { PicturesToCome, PictureStrip } from './PictureStrip';
import { StayFacts } from './StayFacts';
import type { ShowPictures } from './usePictures';

/**
 * Without the navigator, since the rest of these props is spread into StayFacts.
 */
interface Props extends Omit<HotelStayProps, 'navigator'> {
  store: HotelDetailStore;
  onPictures: ShowPictures;
}

/** What a hotel is like, and the stay that its rooms are priced for. */
export const HotelHead = observer(({ store, onPictures, ...stay }: Props) => {
  // Both are read inside the observer, so a record that loads or fails draws the head again.
  const { detail, record } = store;
  // A missing HotelName is the sign that the record is still to come: it brings the placeholder
  // and, after a failure, a retry that reloads the record but not the prices. A hotel opened with
  // its name shows neither. ImageList falls back to an empty list so that its length can be read
  // before then.
  const { HotelName, ImageList = [], Address, FacilityList } = detail;
  return (
    <View style={styles.head}>
      <Names detail={detail} isPrivate={stay.isPrivate} />
      {ImageList.length > 0 && <PictureStrip names={ImageList} onPictures={onPictures} />}
      {!HotelName && (
        <PicturesToCome>
          {!!record.failure && (
            <RetryLine message={record.failure} onRetry={() => void record.reload()} />
          )}
        </PicturesToCome>
      )}
      <View style={styles.facts}>
        <Fact icon="0xe63e" label={locale.address}>
          <Text style={styles.address}>{Address}</Text>
        </Fact>
        <Fact
          icon="0xe63f"
          label={locale.hotels_hotelIntroduction}
          onPress={() => showIntroduction(store)}
        >
          <Icon icon="0xe677" size={14} color={COLORS.textLighter} />
        </Fact>
        <Fact icon="0xe640" label={locale.hotels_hotelFacilities}>
          <Facilities list={FacilityList} size={18} />
        </Fact>
      </View>
      <StayFacts {...stay} />
    </View>
  );
});

/**
 * Takes the types from the store and the head, so a change there is checked here too.
 */
type NamesProps = Pick<HotelDetailStore, 'detail'> & Pick<Props, 'isPrivate'>;

/**
 * No observer itself: it draws again when the head does, with the detail that the head has read.
 */
const Names = ({ detail, isPrivate }: NamesProps) => {
  // Without stars the 0 fails the test for more than 0, so no rating is drawn. On a private trip
  // the breach tag stays away even where IsPolicyViolated is set.
  const { HotelName, HotelEName, Star = 0, IsPolicyViolated, PolicyViolations } = detail;
  return (
    <View style={styles.names}>
      {!!HotelName && <Text style={styles.name}>{HotelName}</Text>}
      {!!HotelEName && <Text style={TEXT.note}>{HotelEName}</Text>}
      <View style={styles.class}>
        {Star > 0 && <StarRating starNumber={Star} starStyle={styles.stars} />}
        {!isPrivate && IsPolicyViolated && <BreachTag PolicyViolations={PolicyViolations} />}
      </View>
    </View>
  );
};

/**
 * The address may shrink because React Native texts don't by default: a long one then wraps beside
 * its label instead of running out of the line.
 */
const styles = StyleSheet.create({
  head: { backgroundColor: '#fff' },
  // As high as both names and the stars, which may come later.
  names: { minHeight: 95, padding: SPACE.m, paddingBottom: SPACE.s },
  name: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: COLORS.textBase },
  class: { marginTop: SPACE.xs, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  stars: { fontSize: 15, lineHeight: 19 },
  facts: { marginTop: SPACE.xs, paddingHorizontal: SPACE.m },
  address: { ...TEXT.note, flexShrink: 1, textAlign: 'right' },
});
