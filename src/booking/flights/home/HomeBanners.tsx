/*
 * Fills a carousel of the window's width with advertisements or, as long as there are none, with
 * three pictures that come with the app. A press on an advertisement hands it to the caller, who
 * decides how to open its link; one without a link cannot be pressed, nor can the app's own
 * pictures.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { Photo } from '@/components/Photo';
import { PressBox } from '@/components/PressBox';
import { FLEXBOX } from '@/components/theme';
import { Picture } from '@/platform/Picture';
import type { Advertisement } from './requests';

const STAY_MS = 4000;

const own = [
  require('@/booking/common/show/headers/flights.jpg'),
  require('@/booking/common/show/headers/hotels.jpg'),
  require('@/booking/common/show/headers/trains.jpg'),
] as ImageSourcePropType[];

interface Props {
  /** Without any the app shows pictures of its own. */
  ads: readonly Advertisement[];
  onOpen: (ad: Advertisement) => void;
}

/**
 * The key is the number of advertisements: when it goes from 0 to 5 as they arrive, React mounts a
 * new carousel instead of keeping the place of the old one.
 */
export const HomeBanners = ({ ads, onOpen }: Props) => {
  const look = [styles.banner, { width: FLEXBOX.width }];
  return (
    // Another set begins with its first picture.
    <Carousel key={ads.length} width={FLEXBOX.width} stayMs={STAY_MS}>
      {ads.length
        ? ads.map((ad, place) => (
            <PressBox
              key={place}
              aria-label={ad.title}
              disabled={!ad.link}
              onPress={() => onOpen(ad)}
            >
              <Photo uri={ad.img.uri} style={look} />
            </PressBox>
          ))
        : own.map((picture, place) => <Picture key={place} own={picture} style={look} />)}
    </Carousel>
  );
};

const styles = StyleSheet.create({ banner: { height: 200 } });
