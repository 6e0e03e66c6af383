/*
 * Offers a fixed list of reasons in a sheet and hands the chosen one to the caller. It keeps no
 * state: the props decide whether it is visible, and a choice or a cancel only calls back.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetCancel } from '@/components/sheet/SheetCancel';
import { COLORS, theme } from '@/components/theme';
import { BaseComponent } from '@/i18n/BaseComponent';
import { Text } from '@/platform/Text';

const TITLE = '请选择举报原因';
/**
 * Each string is the key of its row, its label and the value given to onReport, so no two may be
 * equal, and a new wording also changes what the caller receives.
 */
const reasons = ['色情低俗', '政治敏感', '令人恶心', '违纪违法', '其他'];
const locale = BaseComponent.getLocale();

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * The sheet doesn't call onClose after it; closing after a choice is up to the caller.
   */
  onReport: (reason: string) => void;
}

/** Asks what is wrong with a conversation. */
export const ReportSheet = observer(({ visible, onClose, onReport }: Props) => (
  <Sheet visible={visible} onClose={onClose} title={TITLE}>
    <View style={styles.row}>
      <Text style={styles.title}>{TITLE}</Text>
    </View>
    {reasons.map((reason) => (
      <Press key={reason} style={styles.row} onPress={() => onReport(reason)}>
        <Text style={styles.reason}>{reason}</Text>
      </Press>
    ))}
    <SheetCancel text={locale.cancel} onPress={onClose} />
  </Sheet>
));

const styles = StyleSheet.create({
  row: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: theme.border.hairline,
    borderColor: COLORS.line,
  },
  title: { fontSize: 14, color: COLORS.textSecondary },
  reason: { fontSize: 16, color: COLORS.link },
});
