/*
 * Draws one guest of a room as a block of the form, with names, birthday, sex and the mark of the
 * main guest. It keeps no state of its own: an edited field leaves through onChange as a partial
 * guest and is seen again once the owner passes a new guest. Birthday and Sex wrap the same Pick
 * in different pickers, and the picker around it supplies the chosen text and the press handler.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { DatePicker, Picker } from '@/components/picker';
import { Press } from '@/components/Press';
import { COLORS, hasLargeText, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { dayText, pickerDay } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { isAdult, type HotelGuest } from './guests';
import { NameFields } from './NameFields';

interface Props {
  guest: HotelGuest;
  /** 旅客1 */
  name: string;
  /** Where the wheels of the birthday begin: so many years ago. */
  likelyAge: number;
  anyLetters: boolean;
  /**
   * Gets only the fields that changed, such as { Sex: 0 }, so the receiver has to merge them into
   * the guest rather than replace him.
   */
  onChange: (change: Partial<HotelGuest>) => void;
  /**
   * The row does not touch guest.Master itself; the owner has to set the mark and pass the guest
   * anew.
   */
  onMaster: () => void;
  /** Opens all that is known of him. */
  onOpen: () => void;
}

/**
 * There are two groups only: whoever isAdult does not accept is shown as a child.
 */
export const ageText = (guest: HotelGuest) =>
  `(${isAdult(guest) ? locale.adult : locale.children})`;

/** Somebody who sleeps in a room: typed in, or taken from the list of travellers. */
export const GuestRow = ({ guest, name, onMaster, onOpen, ...fields }: Props) => (
  <View style={styles.guest}>
    <View style={styles.line}>
      <Text style={TEXT.body}>{name}</Text>
      <Text style={[TEXT.note, styles.grow]}>{ageText(guest)}</Text>
      <MainGuest isChosen={guest.Master} onPress={onMaster} />
    </View>
    <View style={styles.names}>
      <NameFields
        whose={name}
        first={guest.FirstNameEn}
        last={guest.LastNameEn}
        anyLetters={fields.anyLetters}
        onFirst={(FirstNameEn) => fields.onChange({ FirstNameEn })}
        onLast={(LastNameEn) => fields.onChange({ LastNameEn })}
      />
      <Press aria-label={name + locale.hotels_details} style={styles.open} onPress={onOpen}>
        <Icon icon="0xe677" size={16} color={COLORS.textLighter} />
      </Press>
    </View>
    <View style={styles.line}>
      <Birthday guest={guest} {...fields} />
      <Sex guest={guest} {...fields} />
    </View>
  </View>
);

/**
 * Works as one radio of a group, so pressing it while chosen calls onPress again instead of
 * clearing it. The aria state tells a screen reader what icon and colour tell the eye.
 */
const MainGuest = ({ isChosen, onPress }: { isChosen: boolean; onPress: () => void }) => (
  <Press role="radio" aria-checked={isChosen} style={styles.master} onPress={onPress}>
    <Icon
      icon={isChosen ? '0xe676' : '0xe674'}
      size={18}
      color={isChosen ? COLORS.primary : COLORS.textLighter}
    />
    <Text style={[TEXT.note, isChosen && styles.chosen]}>{locale.hotels_mainGuest}</Text>
  </Press>
);

/**
 * GuestRow spreads all its remaining props into both fields; anyLetters comes along and is not
 * read there.
 */
type FieldProps = Pick<Props, 'guest' | 'likelyAge' | 'onChange'>;

/**
 * The guest keeps his birthday as text: pickerDay turns it into what the picker takes, and dayText
 * turns the picked day back. The default day is no answer, as nothing reaches the guest before
 * onChange. With a likelyAge of 30 it lies thirty years before today, and today is also the last
 * day that can be picked.
 */
const Birthday = ({ guest, likelyAge, onChange }: FieldProps) => (
  <View style={styles.wide}>
    <DatePicker
      optional
      mode="date"
      title={locale.booking_birthday}
      okText={locale.confirm}
      dismissText={locale.cancel}
      extra={locale.select}
      triggerType="onPress"
      minDate={dayjs('1900-01-01')}
      maxDate={dayjs()}
      defaultDate={dayjs().subtract(likelyAge, 'year')}
      value={pickerDay(guest.BirthDay)}
      onChange={(day) => onChange({ BirthDay: dayText(day) })}
    >
      <Pick label={locale.booking_birthday} />
    </DatePicker>
  </View>
);

/**
 * A woman is 0, so an unknown sex has to be told by null: a test for falsiness would show her as
 * not chosen. The picker deals in lists with one item for each column, hence [] for nothing, [1]
 * for a man, and the destructured first item in onChange.
 */
const Sex = ({ guest, onChange }: FieldProps) => (
  <View style={!hasLargeText && styles.grow}>
    <Picker
      title={locale.sex}
      cols={1}
      extra={locale.select}
      data={[
        { value: 1, label: locale.man },
        { value: 0, label: locale.woman },
      ]}
      triggerType="onPress"
      value={guest.Sex === null ? [] : [guest.Sex]}
      onChange={([sex]) => onChange({ Sex: Number(sex) })}
    >
      <Pick label={locale.sex} />
    </Picker>
  </View>
);

/**
 * Everything but the label is optional, because Birthday and Sex write only the label.
 */
interface PickProps {
  label: string;
  /** These come from the picker around it: what is chosen, and whether it lacks. */
  extra?: ReactNode;
  extraTextStyle?: StyleProp<TextStyle>;
  error?: boolean;
  onPress?: () => void;
}

/**
 * The picker opens through the onPress it hands in, so it has to reach Press. The style for an
 * error stands last and thereby wins over the picker's own extraTextStyle.
 */
const Pick = ({ label, extra, extraTextStyle, error, onPress }: PickProps) => (
  <Press style={styles.pick} onPress={onPress}>
    <Text style={TEXT.note}>{label}</Text>
    <Text style={[styles.value, extraTextStyle, error && styles.wrong]}>{extra}</Text>
    <Icon icon="0xe679" size={11} color={COLORS.textLighter} />
  </Press>
);

const styles = StyleSheet.create({
  guest: {
    marginLeft: SPACE.m,
    paddingRight: SPACE.m,
    paddingVertical: SPACE.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.listBorder,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  names: { flexDirection: 'row', gap: SPACE.xs },
  grow: { flex: 1 },
  wide: hasLargeText ? { flexGrow: 1 } : { flex: 1.6 },
  master: { height: 40, flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  chosen: { color: theme.color.brandTap },
  // With its distances a finger has 40 points.
  open: {
    width: 40,
    height: 42,
    marginRight: -SPACE.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pick: { height: 40, flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  value: { ...TEXT.body, fontVariant: ['tabular-nums'] },
  wrong: { color: COLORS.textWrong },
});
