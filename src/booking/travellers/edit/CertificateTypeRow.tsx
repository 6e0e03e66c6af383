/*
 * Shows the type of the selected certificate and opens the popup that changes it. The store is the
 * source for both: the row reads its selected certificate, the popup asks it for the number held
 * under each type, and a choice goes straight to its chooseType. The only state kept here is
 * whether the popup is open.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SHADES } from '@/booking/common/show/surfaces';
import { certificateName, typeOf } from '@/booking/common/travellers/certificates';
import { PRESSED } from '@/components/form/formRows';
import { Icon } from '@/components/Icon';
import { ListItem } from '@/components/list';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { CertificateTypePopup } from './CertificateTypePopup';
import type { EditedTraveller } from './TravellerEditStore';

/**
 * CertificateCard extends these props and passes them on through its rest spread, so a prop added
 * here reaches the row without a change there.
 */
export interface TypeRowProps {
  store: EditedTraveller;
  /**
   * Goes into the popup's request for the allowed types.
   */
  ProductCategoryID?: number;
  /** Only some certificates can be read from a photo. */
  onScan?: () => void;
}

/** On what kind of certificate he travels, and the way to have a photo fill it in. */
export const CertificateTypeRow = observer(({ store, ProductCategoryID, onScan }: TypeRowProps) => {
  const [isAsking, setAsking] = useState(false);
  // The certificate's own name is shown first; the name looked up by type steps in only where that
  // is null or undefined.
  const { selectedCertificate: certificate } = store;
  const type = typeOf(certificate);
  return (
    <View>
      <ListItem
        {...PRESSED}
        extra={certificate.CertificateName ?? certificateName(type)}
        extraTextStyle={[styles.name, onScan && styles.besideScan]}
        onClick={() => setAsking(true)}
      >
        {locale.booking_document_type}
      </ListItem>
      {onScan && (
        <Press style={styles.scan} onPress={onScan}>
          <Icon icon="0xe872" size={16} color={theme.color.brandTap} />
          <Text maxFontSizeMultiplier={1.1} style={styles.scanText}>
            {locale.passengers_scan}
          </Text>
        </Press>
      )}
      <CertificateTypePopup
        visible={isAsking}
        ProductCategoryID={ProductCategoryID}
        type={type}
        numberOf={(one) => store.numberOf(one)}
        onChoose={store.chooseType}
        onClose={() => setAsking(false)}
      />
    </View>
  );
});

/**
 * The scan button is laid over the row rather than placed in it, so the name has to keep 90 clear
 * on the right or it would run underneath. The button is 30 high with a radius of 15, half its
 * height, which gives round ends; its text may grow by a tenth at most so that it still fits.
 */
const styles = StyleSheet.create({
  name: { color: COLORS.textBase },
  besideScan: { paddingRight: 90 },
  scan: {
    position: 'absolute',
    right: 40,
    top: 8,
    height: 30,
    paddingHorizontal: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderRadius: 15,
    backgroundColor: SHADES.settled,
  },
  scanText: { ...TEXT.note, color: theme.color.brandTap },
});
