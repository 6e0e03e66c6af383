/*
 * Draws one employee as a row to tick, with name, first VIP title, sex, masked card number and
 * department. The selection decides whether the row is chosen and whether it is barred, and a
 * press goes back to it as a toggle. Once chosen, the row also shows the policy, laid over its
 * lower right corner as a press area beside the checkbox and not inside it, so looking at the
 * policy does not untick the person.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CheckMark } from '@/components/choice/CheckMark';
import { Icon } from '@/components/Icon';
import { PlainRow } from '@/components/PlainRow';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { Text } from '@/platform/Text';
import type { EmployeeSelection } from './EmployeeSelection';

interface Props {
  employee: EmployeeRecord;
  selection: EmployeeSelection;
  onPolicy: (employee: EmployeeRecord) => void;
}

/** Enough of the number of an identity card to tell people of one name apart. */
function maskedNumber({ Proofs }: EmployeeRecord) {
  // People without proofs, or without one named ID, give undefined, and the place of the number
  // stays empty.
  const number = Proofs?.find(({ Name }) => Name === 'ID')?.Value;
  // The first two and the last four characters remain: 123456789 becomes 12***6789. The stars are
  // always three, so they do not tell how long the number is.
  return number && `${number.slice(0, 2)}***${number.slice(-4)}`;
}

export const EmployeeSelectRow = observer(({ employee, selection, onPolicy }: Props) => {
  // Read while drawing, so that the observer follows it; it also decides whether the policy shows
  // and whether the department makes room for it.
  const isChosen = selection.has(employee);
  // Of all that others change, only this draws the row anew.
  const isBarred = computed(() => selection.isBarred(employee)).get();
  // Either a style or false, which React Native passes over. It has to stand after a text's own
  // style for its colour to win; its border colour matters only for the framed VIP title.
  const grey = isBarred && styles.barred;
  // Only the first title is shown, and a missing or empty list simply gives none.
  const vip = employee.PersonVips?.[0]?.DisplayName;
  return (
    <View>
      <PlainRow
        role="checkbox"
        aria-checked={isChosen}
        disabled={isBarred}
        style={styles.row}
        onPress={() => selection.toggle(employee)}
      >
        <CheckMark checked={isChosen} disabled={isBarred} checkedStyle={styles.checked} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text isName numberOfLines={1} style={[styles.name, grey]}>
              {employee.PersonName}
            </Text>
            {!!vip && (
              <Text numberOfLines={1} style={[styles.vip, grey]}>
                {vip}
              </Text>
            )}
            <Text style={[styles.note, grey]}>
              {employee.Sex === 0 ? locale.women : locale.man}
            </Text>
            <Text style={[styles.number, grey]}>{maskedNumber(employee)}</Text>
          </View>
          <Text numberOfLines={1} style={[styles.note, grey, isChosen && styles.besidePolicy]}>
            {employee.DepartmentName}
          </Text>
        </View>
      </PlainRow>
      {isChosen && (
        <Press style={styles.policy} onPress={() => onPolicy(employee)}>
          <Icon icon="0xe67a" size={14} color={COLORS.secondary} />
          <Text numberOfLines={1} style={styles.policyName}>
            {(employee.PolicyID && employee.PolicyName) || locale.noBusinessTripPolicy}
          </Text>
        </Press>
      )}
    </View>
  );
});

/**
 * Used twice: as the greatest width of the policy and as the margin that shortens the department
 * of a chosen row. Both have to stay in step, or a long department name would run underneath the
 * policy.
 */
const POLICY_WIDTH = 150;

const styles = StyleSheet.create({
  row: { height: 68, gap: 0 },
  checked: { color: theme.color.brandTap },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  name: { ...TEXT.heading, flexShrink: 1 },
  vip: {
    ...TEXT.caption,
    maxWidth: 90,
    paddingHorizontal: SPACE.xs,
    color: COLORS.secondary,
    borderWidth: theme.border.hairline,
    borderColor: COLORS.secondary,
    borderRadius: 3,
  },
  note: TEXT.note,
  number: { ...TEXT.note, marginLeft: 'auto' },
  barred: { color: theme.color.textDisabled, borderColor: theme.color.textDisabled },
  besidePolicy: { marginRight: POLICY_WIDTH },
  // Rows stay as high as they were: what was to be ticked next is still below the finger.
  policy: {
    position: 'absolute',
    right: SPACE.m,
    bottom: 0,
    maxWidth: POLICY_WIDTH,
    height: 40,
    gap: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
  },
  policyName: { ...TEXT.note, flexShrink: 1, textDecorationLine: 'underline' },
});
