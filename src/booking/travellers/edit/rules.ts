import {
  isCertificateNumber,
  isLatinName,
  needSupplementCHNName,
} from '@/booking/common/travellers/certificates';
import type { InputItemProps } from '@/components/input';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';

type Rule = Pick<InputItemProps, 'validator' | 'errorInfo' | 'onErrorClick'>;

/** A row says what is wrong while it is typed, and once more to whoever taps its mark. */
const rule = (isRight: (text: string) => boolean, errorInfo: string): Rule => ({
  validator: (text) => isRight(text.trim()),
  errorInfo,
  onErrorClick: () => Alert.alert('', errorInfo),
});

export const nameRule = (type = '') =>
  rule((name) => !needSupplementCHNName(name, type), locale.passengers_chineseName);

export const latinRule = () => rule(isLatinName, locale.hotels_nameIsEn);

export const numberRule = (type = '') =>
  rule((number) => isCertificateNumber(number, type), locale.passengers_wrongIDNumber);
