import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarqueeText, SegmentedTabs } from '@/components/bars';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { weekday } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { SHADES } from './surfaces';

interface RouteProps {
  from: string;
  to: string;
  /** 去程, 回程, 第3程 */
  leg: string;
}

/** So many characters of both cities have room in large letters. */
const SHORT = 8;

/** The title of a list: the cities stand out, the leg doesn't, but always shows. */
export const RouteTitle = ({ from, to, leg }: RouteProps) => (
  <View role="heading" style={styles.route}>
    <Text
      numberOfLines={1}
      style={[styles.cities, from.length + to.length > SHORT && styles.longCities]}
    >
      {from} - {to}
    </Text>
    <Text style={styles.leg}>({leg})</Text>
  </View>
);

/** Of a title beside a `BarSwitch`, as `titleStyle` of the bar. */
export const BESIDE_SWITCH = { left: 44, right: 114 };

interface SwitchProps {
  titles: readonly [string, string];
  chosen: number;
  onChoose: (index: number) => void;
}

/** Two ways to look at a page, at the right end of its bar. */
export const BarSwitch = ({ titles, chosen, onChoose }: SwitchProps) => {
  const isLong = titles.some(({ length }) => length > SHORT_HALF);
  return (
    <View>
      <View style={styles.switchGround} />
      <SegmentedTabs
        tabNames={titles}
        activeTab={chosen}
        onClink={onChoose}
        style={[styles.switch, isLong && styles.longSwitch]}
        tabStyle={styles.half}
        tabItemStyle={styles.halfLook}
        tabItemActiveStyle={styles.chosenHalf}
        textStyle={[styles.halfText, isLong && styles.longText]}
        textActiveStyle={styles.chosenText}
      />
    </View>
  );
};

/** Longer words, all of them English, get smaller letters and some more room. */
const SHORT_HALF = 4;

interface DateBarProps {
  /** 2027-01-21 */
  day: string;
  onBefore: () => void;
  /** False on the first day that can be chosen. */
  hasBefore?: boolean;
  onAfter: () => void;
  /** False on the last one. */
  hasAfter?: boolean;
  onChoose: () => void;
}

/** The day of a list, and the ways to another one. */
export const DateBar = observer(
  ({ day, hasBefore = true, hasAfter = true, ...press }: DateBarProps) => (
    <View style={styles.dates}>
      <Press
        disabled={!hasBefore}
        style={[styles.step, !hasBefore && styles.off]}
        onPress={press.onBefore}
      >
        <View style={styles.stepLook}>
          <Icon icon="0xe683" size={12} color="#fff" />
          <Text maxFontSizeMultiplier={1.1} style={styles.stepText}>
            {locale.flights_beforeDay}
          </Text>
        </View>
      </Press>
      <Press style={styles.day} onPress={press.onChoose}>
        <View style={styles.dayLook}>
          <Icon icon="0xe67f" size={16} color={COLORS.primary} />
          <Text style={styles.date}>{day.replaceAll('-', '.')}</Text>
          <Text maxFontSizeMultiplier={1.1} style={TEXT.note}>
            {weekday(day)}
          </Text>
        </View>
      </Press>
      <Press
        disabled={!hasAfter}
        style={[styles.step, styles.after, !hasAfter && styles.off]}
        onPress={press.onAfter}
      >
        <View style={styles.stepLook}>
          <Text maxFontSizeMultiplier={1.1} style={styles.stepText}>
            {locale.flights_afterDay}
          </Text>
          <Icon icon="0xe677" size={12} color="#fff" />
        </View>
      </Press>
    </View>
  ),
);

interface NoteProps {
  icon: string;
  /** A red word in front of it. */
  label?: string;
  text: string;
  ground?: string;
  /** Else a press shows the whole text. */
  onPress?: () => void;
}

/** One line that runs by above a list: for whom one books, or what one should know. */
export const NoteLine = ({ icon, label, text, ground = SHADES.settled, onPress }: NoteProps) => (
  <View style={[styles.note, { backgroundColor: ground }]}>
    <Icon icon={icon} size={16} color={label ? COLORS.textWrong : theme.color.brandTap} />
    {!!label && <Text style={styles.label}>{label}</Text>}
    <View style={styles.running}>
      <MarqueeText
        alert
        data={text}
        onPress={onPress}
        bgColor={styles.strip}
        textStyle={styles.noteText}
      />
    </View>
  </View>
);

/** A line in the middle of a list, between its parts. */
export const ListCaption = ({ children }: { children: ReactNode }) => (
  <View style={styles.caption}>
    <View style={styles.rule} />
    <Text style={TEXT.note}>{children}</Text>
    <View style={styles.rule} />
  </View>
);

/** How high a `NoteLine` is: all of it can be pressed. */
export const NOTE = 40;
/** Under white texts on the green of the bars, which is too light for small ones. */
const ON_GREEN = theme.color.brandTap;

const styles = StyleSheet.create({
  route: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  cities: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: '#fff' },
  longCities: { fontSize: 14 },
  leg: { flexShrink: 0, fontSize: 13, color: '#fff' },
  switch: { width: 100, backgroundColor: COLORS.transparent },
  longSwitch: { width: 124 },
  switchGround: {
    position: 'absolute',
    top: 7,
    left: 0,
    right: 0,
    height: 30,
    borderRadius: 15,
    backgroundColor: ON_GREEN,
  },
  half: { alignItems: 'stretch' },
  halfLook: { height: 26, marginHorizontal: 2, borderRadius: 13 },
  chosenHalf: { backgroundColor: '#fff' },
  halfText: { fontSize: 13, color: '#fff' },
  longText: { fontSize: 11 },
  chosenText: { color: theme.color.brandTap, fontWeight: 'bold' },
  dates: { height: 44, flexDirection: 'row', backgroundColor: COLORS.primary },
  step: { width: '25%', paddingLeft: SPACE.m, alignItems: 'flex-start', justifyContent: 'center' },
  after: { paddingLeft: 0, paddingRight: SPACE.m, alignItems: 'flex-end' },
  off: { opacity: 0.5 },
  stepLook: {
    height: 32,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    borderRadius: 16,
    backgroundColor: ON_GREEN,
  },
  stepText: { fontSize: 13, color: '#fff' },
  day: { flex: 1, justifyContent: 'center' },
  dayLook: {
    height: 32,
    marginHorizontal: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  date: { ...TEXT.body, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
  note: { height: NOTE, paddingLeft: SPACE.m, flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { ...TEXT.note, fontWeight: 'bold', color: COLORS.textWrong },
  running: { flex: 1, overflow: 'hidden' },
  strip: { height: NOTE, justifyContent: 'center' },
  noteText: { fontSize: 13, lineHeight: 18, color: COLORS.textBase },
  caption: {
    marginTop: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
  },
  rule: { width: 24, height: StyleSheet.hairlineWidth, backgroundColor: COLORS.textLighter },
});
