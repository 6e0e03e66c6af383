/*
 * Draws the services of a branded fare as a row of icons and tells them in an alert when pressed.
 * Both come from texts separated by semicolons: the icon codes are made unique and looked up, the
 * words are put on a line each.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { Brand } from '@/booking/common/flights';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';

const brandIcons: Partial<Record<string, string>> = {
  MEALS: '0xe64c',
  BAGGAGE: '0xe643',
  CARRYON: '0xe654',
  SEATRES: '0xe655',
  PRIORITY: '0xe64e',
  LOUNGE: '0xe64a',
  SNACKS: '0xe64d',
  MILEAGE: '0xe652',
  SECURITY: '0xe64f',
  EMPTYMIDDLESEAT: '0xe64b',
  MAGAZINES: '0xe653',
};

/** What a fare includes, in icons; a press tells it in words. */
export const BrandStrip = observer(({ brand }: { brand: Brand }) => {
  const title = locale.flights_brandServices;
  const tell = () =>
    Alert.alert(title, brand.BrandTexts.replaceAll(';', '\n'), [{ text: locale.confirm }]);
  return (
    <Press style={styles.strip} aria-label={title} onPress={tell}>
      {/* Several services may have the same. */}
      {[...new Set(brand.BrandIcons.split(';'))].map((code) => {
        // A code that is not in the table draws nothing, so MEALS;MEALS;OTHER gives one icon. The
        // last icon stays even when no code is known, so the words can still be reached.
        const icon = brandIcons[code];
        return icon && <Icon key={code} icon={icon} size={18} color={COLORS.textLight} />;
      })}
      <Icon icon="0xe677" size={11} color={COLORS.textSecondary} />
    </Press>
  );
});

const styles = StyleSheet.create({
  strip: {
    height: 40,
    marginBottom: -SPACE.s,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
  },
});
