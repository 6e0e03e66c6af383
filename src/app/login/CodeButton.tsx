/*
 * Switches one caption between the offer to send a code and a countdown. It runs no timer: the
 * caller passes the seconds left and draws it again as they change.
 */
import { StyleSheet } from 'react-native';
import { Press } from '../../components/Press';
import { COLORS } from '../../components/theme';
import { Text } from '../../platform/Text';
import { NO_COUNTDOWN } from '../StaffLoginStore';

/** Asks for an SMS code, or tells after how many seconds that is possible again. */
export const CodeButton = ({ time, onPress }: { time: number; onPress: () => void }) => {
  // Any other number counts as waiting, so a time of 42 reads "42s 后重发" in the lighter colour.
  const ready = time === NO_COUNTDOWN;
  return (
    <Press style={styles.button} onPress={onPress}>
      <Text style={[styles.caption, !ready && styles.waiting]}>
        {ready ? '获取验证码' : `${time}s 后重发`}
      </Text>
    </Press>
  );
};

const styles = StyleSheet.create({
  button: {
    height: 44,
    minWidth: 88,
    paddingLeft: 12,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  caption: { fontSize: 15, color: COLORS.textBase },
  waiting: { color: COLORS.textLighter },
});
