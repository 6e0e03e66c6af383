/*
 * Puts the filter's drawer around the library and fills it with chips, two date fields and two
 * buttons. Presses on chips and dates change only `store.filter`; the list is loaded again when a
 * button calls `applyFilter` or `setAlldata`, and both close the drawer too. The library comes in
 * as `children`, so opening the drawer draws this wrapper again but hands on the same element. The
 * store's methods are passed on bare, which works because the store binds them.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { DatePicker } from '@/components/picker';
import { Press } from '@/components/Press';
import { SideDrawer } from '@/components/sheet/SideDrawer';
import { COLORS, FLEXBOX, SPACE, TEXT } from '@/components/theme';
import { pickerDay, timeInChina } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { roleType, uploadTime, videoType, type Choice } from './FilmFilter';
import type { VideoListStore } from './VideoListStore';

interface Props {
  store: VideoListStore;
}

/** The library, which is not drawn again when the filter's drawer opens over it. */
export const WithFilter = observer(({ store, children }: Props & { children: ReactNode }) => (
  <SideDrawer
    isOpen={store.isFiltering}
    onChange={store.showFilter}
    title="筛选"
    drawer={<FilterPanel store={store} />}
  >
    {children}
  </SideDrawer>
));

/** What the library can be narrowed down to; nothing counts before "确定". */
const FilterPanel = observer(({ store }: Props) => {
  // Closing the drawer without a button keeps the choices made in the filter: they are still
  // marked when it opens again, and the next `applyFilter` uses them.
  const { filter } = store;
  // Joins one kind of choice to a row of chips. `chosenOf` is read here, during the panel's own
  // drawing, so a toggle draws the panel again and `Chips` needs no observer.
  const chips = (choice: Choice, titles: readonly string[]) => (
    <Chips
      titles={titles}
      chosen={filter.chosenOf(choice)}
      onPress={(place) => filter.toggle(choice, place)}
    />
  );
  return (
    <>
      <ScrollView style={styles.choices} contentContainerStyle={styles.content}>
        <Heading text="热门标签" />
        {chips(
          'hotLabel',
          filter.hotLabel.map(({ name }) => name),
        )}
        <Heading text="视频分类" />
        {chips('videoType', videoType)}
        <Heading text="上传时间" />
        <Period store={store} />
        {chips('uploadTime', uploadTime)}
        <Heading text="上传者" />
        {chips('roleType', roleType)}
      </ScrollView>
      <View style={styles.foot}>
        <Press style={styles.pill} onPress={store.setAlldata}>
          <Text style={TEXT.body}>重置</Text>
        </Press>
        <Press style={[styles.pill, styles.ok]} onPress={store.applyFilter}>
          <Text style={styles.okText}>确定</Text>
        </Press>
      </View>
    </>
  );
});

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" style={styles.heading}>
    {text}
  </Text>
);

interface ChipsProps {
  titles: readonly string[];
  /**
   * A place from 0, or undefined when nothing is chosen.
   */
  chosen?: number;
  onPress: (place: number) => void;
}

/** A second press gives a choice up, as the cross on it says. */
const Chips = ({ titles, chosen, onPress }: ChipsProps) => (
  <View style={styles.chips}>
    {titles.map((title, place) => {
      // Compared by value, because place 0 is a choice like the others and a test for truth would
      // miss it.
      const isChosen = place === chosen;
      return (
        <Press
          key={place}
          role="checkbox"
          aria-checked={isChosen}
          style={[styles.chip, isChosen && styles.chosen]}
          onPress={() => onPress(place)}
        >
          <Text numberOfLines={2} style={styles.chipText}>
            {title}
          </Text>
          {isChosen && <Icon icon="0xe198" size={16} color={COLORS.primary} style={styles.badge} />}
        </Press>
      );
    })}
  </View>
);

/** The days between which a film was uploaded. */
const Period = observer(({ store }: Props) => {
  // The filter is read inside this observer, so a changed period draws the fields again. A chip
  // such as today's sets `startDate` as well and thus shows in the first field. The two pick
  // methods are taken off the filter and have to work without it as `this`.
  const { startDate, endDate, pickStart, pickEnd } = store.filter;
  // No date has to stay null: `dayjs(null)` would be an invalid day instead of an empty field.
  const dayOf = (date: string | null) => (date ? dayjs(date) : null);
  // The last day on offer follows the clock in China, as the filter's own days do, and not the
  // zone of the phone.
  const maxDate = pickerDay(timeInChina());
  // Shared by both fields. Only the second is bounded by the other: its earliest day is the chosen
  // start, or 2000-01-01 without one. The first may pass the chosen end, and the filter then moves
  // the end to today.
  const usual = { mode: 'date', extra: '年/月/日', format: 'YYYY年MM月DD日', maxDate };
  return (
    <View style={styles.period}>
      <DatePicker
        {...usual}
        title="开始日期"
        minDate={dayjs('2000-01-01')}
        value={dayOf(startDate)}
        onChange={pickStart}
      >
        <DateField name="开始日期" />
      </DatePicker>
      <View style={styles.dash} />
      <DatePicker
        {...usual}
        title="结束日期"
        minDate={dayOf(startDate) ?? dayjs('2000-01-01')}
        value={dayOf(endDate)}
        onChange={pickEnd}
      >
        <DateField name="结束日期" />
      </DatePicker>
    </View>
  );
});

interface DateFieldProps {
  name: string;
  /** Given by the picker around it. */
  extra?: string;
  /**
   * Comes from the picker as well, which is why `Period` writes `DateField` with a name only.
   * Without it a press would open nothing.
   */
  onClick?: () => void;
}

/**
 * The label joins the name to the shown text, since the text alone does not tell the start from
 * the end.
 */
const DateField = ({ name, extra, onClick }: DateFieldProps) => (
  <Press style={styles.date} aria-label={`${name} ${extra}`} onPress={onClick}>
    <Text style={styles.chipText}>{extra}</Text>
  </Press>
);

/**
 * The sizes below are reckoned from this share of the width, so that three chips and four gaps
 * fill it exactly.
 */
const DRAWER = FLEXBOX.width * 0.8;
/**
 * At a width of 360 the drawer is 288 and a chip 80, which leaves (288 - 240) / 4 = 12 for each
 * gap.
 */
const CHIP = (FLEXBOX.width - 120) / 3;
/** Beside the chips as much as between them. */
const GAP = (DRAWER - 3 * CHIP) / 4;

/**
 * `date` follows from the same sums: at a width of 360 it is (288 - 24 - 26) / 2 = 119. Two fields
 * and the dash of 10 take 248 of the 264 inside the padding, so 8 remain on either side of the
 * dash.
 */
const styles = StyleSheet.create({
  choices: { flex: 1 },
  content: { paddingHorizontal: GAP, paddingBottom: SPACE.l },
  heading: { ...TEXT.note, fontSize: 14, marginTop: SPACE.l, marginBottom: SPACE.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  chip: {
    width: CHIP,
    height: 40,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#F4F4F4',
  },
  chosen: { backgroundColor: '#D7EBDE' },
  chipText: { fontSize: 13, lineHeight: 17, color: COLORS.textBase, textAlign: 'center' },
  badge: { position: 'absolute', top: -6, right: -6 },
  period: {
    marginBottom: GAP,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  dash: { width: 10, height: 1, backgroundColor: COLORS.textLighter },
  date: {
    width: (DRAWER - 2 * GAP - 26) / 2,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#F4F4F4',
  },
  foot: {
    height: 68,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderTopWidth: 1,
    borderTopColor: COLORS.listBorder,
  },
  pill: {
    width: 100,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#F4F4F4',
  },
  ok: { backgroundColor: COLORS.primary },
  okText: { ...TEXT.body, color: '#fff' },
});
