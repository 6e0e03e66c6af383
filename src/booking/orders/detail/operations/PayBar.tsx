import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BarButton } from '@/booking/common/show/BarButton';
import { BottomBar } from '@/booking/common/show/BottomBar';
import { Price } from '@/booking/common/show/Price';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';

interface Props {
  /** What is still owed. */
  amount: number;
  /** Each only where it can be done. */
  onCancel?: () => void;
  onPay?: () => void;
}

/** Below an order that waits for its payment, or that can only be given up. */
export const PayBar = observer(({ amount, onCancel, onPay }: Props) => (
  <BottomBar>
    <View style={styles.line}>
      {onPay && (
        <View style={styles.amount}>
          <Price amount={amount} size={22} />
        </View>
      )}
      <View style={[styles.buttons, !onPay && styles.alone]}>
        {onCancel && <BarButton wide={!onPay} text={locale.cancelOrder} onPress={onCancel} />}
        {onPay && <BarButton main text={locale.payNow} onPress={onPay} />}
      </View>
    </View>
  </BottomBar>
));

/** The money may be on its way: nobody pays twice, and nothing is cancelled meanwhile. */
export const PaymentUnderWay = observer(() => (
  <BottomBar>
    <View role="status" style={styles.waiting}>
      <ActivityIndicator color={COLORS.primary} />
      <Text style={TEXT.body}>{locale.booking_confirmingPayment}</Text>
    </View>
  </BottomBar>
));

const styles = StyleSheet.create({
  // A large amount stands above the buttons.
  line: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: SPACE.s,
  },
  amount: { flexGrow: 1 },
  buttons: { flexDirection: 'row', gap: SPACE.s },
  alone: { flex: 1 },
  waiting: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
