/*
 * Draws the approval of an order as a column of steps, each with an icon at the left and its
 * people at the right. A step's mark picks its icon, the colour of the line down to the next step
 * and the colour of the state text beside each person. What a person's row holds depends on his
 * data: with a phone number it ends in a button that hands the number to `askToCall`.
 */
import { StyleSheet, View } from 'react-native';
import { askToCall } from '@/components/askToCall';
import { Icon } from '@/components/Icon';
import { PersonBadge } from '@/components/PersonBadge';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { ApprovalStep, ShownApprover } from './steps';

/**
 * One look for each mark a step can have. A new mark needs an entry here, as both the step and its
 * people look theirs up without a fallback.
 */
const marks = {
  passed: { icon: '0xe676', color: COLORS.correctColor, text: COLORS.textSecondary },
  refused: { icon: '0xe698', color: COLORS.errorColor, text: COLORS.textWrong },
  waiting: { icon: '0xe69b', color: COLORS.textLighter, text: COLORS.textWaiting },
} as const;

/** From the booker to the last approver. The line is green as far as the order has come. */
export const ApprovalSteps = ({ steps }: { steps: readonly ApprovalStep[] }) => (
  <View>
    {steps.map(({ mark, approvers }, place) => (
      <View key={place} style={styles.step}>
        <View style={styles.marks}>
          <Icon size={20} icon={marks[mark].icon} color={marks[mark].color} />
          {place < steps.length - 1 && (
            <View style={[styles.line, mark === 'passed' && styles.done]} />
          )}
        </View>
        <View style={styles.people}>
          {approvers.map((one) => (
            <Person key={one.name} approver={one} mark={mark} />
          ))}
        </View>
      </View>
    ))}
  </View>
);

interface PersonProps {
  approver: ShownApprover;
  /**
   * The mark of the whole step, so the state texts of its people share one colour.
   */
  mark: ApprovalStep['mark'];
}

const Person = ({ approver, mark }: PersonProps) => {
  const { name, state, time, taken, phone } = approver;
  // `!!` matters for `taken` and `phone`: an empty string left by `&&` would be raw text in a
  // View, which React Native does not allow.
  return (
    <View style={styles.person}>
      <PersonBadge name={name} />
      <View style={styles.texts}>
        <View style={styles.pair}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.time}>{time}</Text>
        </View>
        <View style={styles.pair}>
          <Text style={[styles.state, { color: marks[mark].text }]}>{state}</Text>
          {!!taken && <Text style={styles.time}>{`${locale.times}:${taken}`}</Text>}
        </View>
      </View>
      {!!phone && (
        <Press style={styles.hurry} onPress={() => askToCall(phone)}>
          <Text style={styles.hurryText}>{locale.hurryUp}</Text>
        </Press>
      )}
    </View>
  );
};

/**
 * The line is 2 wide and starts at 9, so its middle is at 10, that of an icon 20 wide. It fills
 * the height its row leaves and runs 15 into the next row, whose icon starts at 17: a gap of 2
 * remains.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row' },
  marks: { width: 30, paddingTop: 17 },
  line: { flex: 1, width: 2, marginLeft: 9, marginBottom: -15, backgroundColor: COLORS.line },
  done: { backgroundColor: COLORS.correctColor },
  people: { flex: 1 },
  person: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  texts: { flex: 1 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: SPACE.s },
  name: { ...TEXT.body, flexGrow: 1 },
  state: { ...TEXT.note, flexGrow: 1 },
  time: { ...TEXT.caption, fontVariant: ['tabular-nums'] },
  hurry: {
    height: 40,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.primary,
  },
  hurryText: { ...TEXT.note, color: theme.color.brandTap },
});
