import type { ImageSourcePropType } from 'react-native';
import { locale } from '@/i18n/locale';
import { uploadPicture } from '@/net/services/uploadPicture';
import { UtilFunc } from '@/net/UtilFunc';
import { scanIDCard, scanPassport } from './recognition';

interface Side {
  name: string;
  /** How the photo has to look. */
  sample: ImageSourcePropType;
  /** Said when there is none. */
  missing: string;
}

interface Layout {
  title: string;
  sides: Side[];
  demands: string;
  /** What the recognition is given for a photo's content. */
  sourceOf: (content: string) => string | Promise<string>;
  scan: typeof scanPassport;
}

const passport = (): Layout => ({
  title: locale.passengers_passportPhoto,
  sides: [
    {
      name: locale.booking_passport,
      sample: require('./images/passport.png') as ImageSourcePropType,
      missing: locale.passengers_needPassport,
    },
  ],
  demands: locale.passengers_passportDemands,
  sourceOf: (content) => content,
  scan: scanPassport,
});

/** Both sides are read where they were uploaded. */
const identityCard = (): Layout => ({
  title: locale.booking_id,
  sides: [
    {
      name: locale.passengers_cardFront,
      sample: require('./images/id-front.png') as ImageSourcePropType,
      missing: locale.passengers_needFront,
    },
    {
      name: locale.passengers_cardBack,
      sample: require('./images/id-back.png') as ImageSourcePropType,
      missing: locale.passengers_needBack,
    },
  ],
  demands: locale.passengers_cardDemands,
  sourceOf: async (content) => UtilFunc.getPosterImagePath(await uploadPicture(content)),
  scan: scanIDCard,
});

/** What is photographed of a certificate, and how it is read. */
export const layoutOf = (type: string) => (type === 'PP' ? passport() : identityCard());
