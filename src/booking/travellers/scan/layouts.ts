import type { ImageSourcePropType } from 'react-native';
import { uploadPicture } from '@/net/services/uploadPicture';
import { UtilFunc } from '@/net/UtilFunc';
import { scanIDCard, scanPassport } from './recognition';

interface Side {
  title?: string;
  /** How the photo has to look. */
  sample: ImageSourcePropType;
  /** Said when there is none. */
  missing: string;
}

/** Identity cards are read where they were uploaded. */
const uploaded = async (content: string) =>
  UtilFunc.getPosterImagePath(await uploadPicture(content));

const passport = {
  title: '申请者护照',
  sides: [
    {
      sample: require('./images/passport.png') as ImageSourcePropType,
      missing: '请上传护照',
    },
  ] as Side[],
  demands:
    '1、护照尾页需持照人亲笔签名；有效期需至少半年（从所申请签证有效期最后一天算起）；护照至少有2页供使用的签证空白页；如有旧护照必须全部提供。',
  sourceOf: (content: string): string | Promise<string> => content,
  scan: scanPassport,
};

const identityCard: typeof passport = {
  title: '身份证',
  sides: [
    {
      title: '身份证正面',
      sample: require('./images/id-front.png') as ImageSourcePropType,
      missing: '请上传身份证正面',
    },
    {
      title: '身份证背面',
      sample: require('./images/id-back.png') as ImageSourcePropType,
      missing: '请上传身份证反面',
    },
  ],
  demands: '1、正反面复印件，内容必须清晰。',
  sourceOf: uploaded,
  scan: scanIDCard,
};

/** What is photographed of a certificate, and how it is read. */
export const layoutOf = (type: string) => (type === 'PP' ? passport : identityCard);
