/*
 * Draws an approval as a column of steps, each with its marks at the left and its approvers beside
 * them. The caller hands over finished texts and marks; only the time is formatted here. A line
 * joins each step to the next, so three steps have two lines. It turns green only where 'passed'
 * is the step's single mark: 'passed' and 'refused' join to "passed,refused" and leave it grey.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { locale } from '@/i18n/locale';
import { showTime, type ServerTime } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { askToCall } from './askToCall';
import { Icon } from './Icon';
import { PersonBadge } from './PersonBadge';
import { Press } from './Press';
import { COLORS, SPACE, TEXT, theme } from './theme';

/**
 * `color` is for the icon beside the step, `text` for the words on an approver's state. The keys
 * make up `ApprovalMark`, so a new mark needs an entry here and nothing else to be drawn.
 */
const marks = {
  passed: { icon: '0xe676', color: COLORS.correctColor, text: COLORS.textSecondary },
  refused: { icon: '0xe698', color: COLORS.errorColor, text: COLORS.textWrong },
  waiting: { icon: '0xe69b', color: COLORS.textLighter, text: COLORS.textWaiting },
} as const;
export type ApprovalMark = keyof typeof marks;

interface ShownApprover {
  name: string;
  /** What he has decided, or that he is asked. */
  state: string;
  /**
   * Colours `state` alone. The icons come from the step's own `marks`, and nothing here derives
   * one from the other, so the caller has to keep them in agreement.
   */
  mark: ApprovalMark;
  time?: ServerTime;
  /** How long it took him, or has taken so far. */
  taken?: string;
  /** Of whoever can be reminded. */
  phone?: string | null;
}

/**
 * Each mark may occur once in a step, because it serves as the key of its icon.
 */
export interface ApprovalStep {
  /** Two where some have agreed and others not. */
  marks: readonly ApprovalMark[];
  approvers: readonly ShownApprover[];
}

/** From the one who asks to the last approver. The line is green as far as they have agreed. */
export const ApprovalSteps = ({ steps }: { steps: readonly ApprovalStep[] }) =>
  steps.map((step, place) => (
    <View key={place} style={styles.step}>
      <View style={styles.marks}>
        {step.marks.map((mark) => (
          <Icon key={mark} size={20} icon={marks[mark].icon} color={marks[mark].color} />
        ))}
        {place < steps.length - 1 && (
          <View style={[styles.line, step.marks.join() === 'passed' && styles.done]} />
        )}
      </View>
      <View style={styles.people}>
        {step.approvers.map((one, index) => (
          <Person key={index} {...one} />
        ))}
      </View>
    </View>
  ));

/**
 * As an observer it draws again when an observable that it reads changes, even with the same
 * props. Without a phone number, be it null, undefined or empty, there is no button to hurry the
 * approver.
 */
const Person = observer(({ name, state, mark, time, taken, phone }: ShownApprover) => (
  <View style={styles.person}>
    <PersonBadge name={name} />
    <View style={styles.texts}>
      <View style={styles.pair}>
        <Text isName style={styles.name}>
          {name}
        </Text>
        {!!time && <Text style={styles.time}>{showTime(time, 'YYYY.MM.DD  HH:mm')}</Text>}
      </View>
      <View style={styles.pair}>
        <Text style={[styles.state, { color: marks[mark].text }]}>{state}</Text>
        {!!taken && <Text style={styles.time}>{taken}</Text>}
      </View>
    </View>
    {!!phone && (
      <Press style={styles.hurry} onPress={() => askToCall(phone)}>
        <Text style={styles.hurryText}>{locale.hurryUp}</Text>
      </Press>
    )}
  </View>
));

/**
 * The line is 2 wide under an icon of 20, so a left margin of 9 centres it. Its bottom margin of
 * -15 carries it into the next step's top padding of 17, which ends it 2 short of the next icon.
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
