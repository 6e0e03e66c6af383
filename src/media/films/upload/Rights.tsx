/*
 * Lets the adviser say who may watch a film and when. Both parts begin with a choice between two
 * pills, and the details below it appear only where they count: the groups for a public film, the
 * two limits for a period of his own. All values live in the store, so details that are hidden are
 * kept and come back when the choice is reversed.
 */
import type { Dayjs } from 'dayjs';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/choice';
import { FormCard, Inside } from '@/components/form/FormCard';
import { PRESSED } from '@/components/form/formRows';
import { ListItem } from '@/components/list';
import { DatePicker } from '@/components/picker';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { pickerDay, timeInChina } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { openObject } from './audience';
import { Block } from './Block';
import { Pill, pills } from './Pill';
import type { VideoUploadStore } from './VideoUploadStore';

interface ChoiceProps {
  name: string;
  /** What true and false stand for. */
  texts: readonly [yes: string, no: string];
  value: boolean;
  onChange: (value: boolean) => void;
}

/**
 * Shows one boolean as two radios, so exactly one of them is chosen. Pressing the chosen one again
 * just reports the same value.
 */
const Choice = ({ name, texts: [yes, no], value, onChange }: ChoiceProps) => (
  <View role="radiogroup" aria-label={name} style={pills}>
    <Pill role="radio" text={yes} isChosen={value} onPress={() => onChange(true)} />
    <Pill role="radio" text={no} isChosen={!value} onPress={() => onChange(false)} />
  </View>
);

interface AudienceProps {
  store: VideoUploadStore;
  /**
   * Called to change the list of colleagues; the page opens the screen for it and writes the
   * result to the store.
   */
  modifyStaffNum: () => void;
}

/** Who may watch the film. */
export const Audience = observer(({ store, modifyStaffNum }: AudienceProps) => {
  // `groups` is a list although `toggleGroup` leaves at most one entry in it, hence the test with
  // `includes`. The number of colleagues and the link stand only beside the ticked "内部员工".
  const { isPublic, groups, internalStaff } = store.audience;
  return (
    <Block title="播放权限">
      <Choice
        name="播放权限"
        texts={['公开', '仅自己']}
        value={isPublic}
        onChange={(chosen) => store.editAudience({ isPublic: chosen })}
      />
      {isPublic &&
        openObject.map((group) => (
          <View key={group} style={styles.group}>
            <Checkbox checked={groups.includes(group)} onChange={() => store.toggleGroup(group)}>
              {group}
            </Checkbox>
            {group === '内部员工' && groups.includes(group) && (
              <>
                <Text style={TEXT.body}>({internalStaff.length}人)</Text>
                <Press onPress={modifyStaffNum}>
                  <Text style={styles.link}>修改</Text>
                </Press>
              </>
            )}
          </View>
        ))}
    </Block>
  );
});

interface LimitProps {
  label: string;
  title: string;
  value?: Dayjs;
  onChange: (date: Dayjs) => void;
}

/**
 * The range is worked out anew at each render from the clock in China. At 15:30 on 2027-02-01 it
 * runs from that minute to the end of 2028-02-01, as the year is added before the day is rounded
 * up.
 */
const Limit = ({ label, title, value, onChange }: LimitProps) => (
  <DatePicker
    mode="datetime"
    title={title}
    value={value}
    format="YYYY-MM-DD  HH:mm"
    minDate={pickerDay(timeInChina())}
    maxDate={pickerDay(timeInChina())?.add(1, 'year').endOf('day')}
    onChange={onChange}
  >
    <ListItem {...PRESSED}>{label}</ListItem>
  </DatePicker>
);

/** When the film may be played. */
export const Period = observer(({ store }: { store: VideoUploadStore }) => (
  <FormCard title="播放时段">
    <Inside>
      <Choice
        name="播放时段"
        texts={['不限', '自定义']}
        value={store.allTimePlayer}
        onChange={(allTimePlayer) => store.edit({ allTimePlayer })}
      />
    </Inside>
    {!store.allTimePlayer && (
      <>
        <Limit
          label="自"
          title="开始时间"
          value={store.startDate}
          onChange={(startDate) => store.edit({ startDate })}
        />
        <Limit
          label="至"
          title="结束时间"
          value={store.endDate}
          onChange={(endDate) => store.edit({ endDate })}
        />
      </>
    )}
  </FormCard>
));

const styles = StyleSheet.create({
  group: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  link: { ...TEXT.body, color: COLORS.link },
});
