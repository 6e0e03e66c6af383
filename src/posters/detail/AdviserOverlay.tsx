/*
 * Draws the adviser's band over a poster. Places and sizes are the band's measures times `unit`,
 * so one layout serves pictures of different widths, while font sizes and the small corrections of
 * the texts stay in points. The code area appears only when `code` holds an address, but the texts
 * keep clear of its place either way.
 */
import { StyleSheet, View } from 'react-native';
import type { StaffInfo } from '@/net/records';
import { UtilFunc } from '@/net/UtilFunc';
import { Text } from '@/platform/Text';
import { PosterPicture } from '../canvas/PosterPicture';
import type { AdviserBand } from './layouts';

interface Props {
  band: AdviserBand;
  /** Points for each measure of the band. */
  unit: number;
  staff: StaffInfo;
  /** The address of the picture. */
  code?: string;
}

/** Who can be asked about the poster: photo, name, phone, and a QR code that leads to his page. */
export function AdviserOverlay({ band, unit, staff, code }: Props) {
  // The band's `code` is renamed to `place`, since the prop `code` is the address of the picture.
  const { photo, texts, code: place } = band;
  // Drawn twice: as the photo of the band, and small in the middle of the code, after the code's
  // picture so that it lies on top.
  const face = UtilFunc.getFaceUrlPath(staff.UserLogo);
  // With a unit of 0.5 a photo of size 96 becomes a square of 48 points.
  const square = (size: number) => ({ width: size * unit, height: size * unit });
  return (
    <View style={[styles.band, { top: band.top * unit, height: band.height * unit }]}>
      <PosterPicture
        source={face}
        style={[
          styles.placed,
          square(photo.size),
          { left: photo.left * unit, top: photo.top * unit },
        ]}
      />
      <View
        style={[
          styles.placed,
          {
            left: texts.left * unit,
            right: (place.right + place.size) * unit,
            top: texts.top * unit - 4,
          },
        ]}
      >
        <Text numberOfLines={1} style={styles.name}>
          {staff.StaffName}
        </Text>
        <Text numberOfLines={1} style={[styles.phone, { marginTop: texts.between * unit - 3 }]}>
          {staff.WorkPhone}
        </Text>
      </View>
      {!!code && (
        <View
          style={[styles.placed, styles.code, square(place.size), { right: place.right * unit }]}
        >
          <PosterPicture source={code} style={styles.codePicture} />
          <PosterPicture source={face} style={square(place.photo)} />
        </View>
      )}
    </View>
  );
}

const GREEN = 'rgb(35,113,100)';

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0 },
  placed: { position: 'absolute' },
  name: { fontSize: 12, color: GREEN },
  phone: { fontSize: 10, color: GREEN },
  code: { alignItems: 'center', justifyContent: 'center' },
  codePicture: { position: 'absolute', width: '100%', height: '100%' },
});
