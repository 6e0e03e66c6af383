import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { locale } from '@/i18n/locale';
import { Icon } from '../Icon';
import { InputItem, type InputItemProps } from '../input';
import { ListItem, type ListItemProps } from '../list';
import type { Loading } from '../load/Loading';
import {
  DatePicker,
  Picker,
  type DatePickerProps,
  type PickerOption,
  type PickerValue,
} from '../picker';
import { Press } from '../Press';
import { COLORS, theme } from '../theme';

/** All labels are as wide as the longest of them, so that what is filled in stands in one column. */
export const LABEL_CHARACTERS = 6;

/** For the rows that are pressed. */
export const PRESSED = { labelNumber: LABEL_CHARACTERS, wrap: true, arrow: 'horizontal' };

/** What shows in a row that was not filled in looks like an input's placeholder. */
const colored = (isFilled: boolean) => ({
  color: isFilled ? COLORS.textBase : theme.color.textPlaceholder,
});

interface RemovableProps {
  /** For screen readers: what goes. */
  label: string;
  onRemove: () => void;
  children: ReactNode;
}

/** The first of several rows that can be taken out together. */
export const Removable = ({ label, onRemove, children }: RemovableProps) => (
  <View style={styles.removable}>
    <View style={styles.rows}>{children}</View>
    <Press aria-label={`${locale.passengers_remove}${label}`} onPress={onRemove} style={styles.bin}>
      <Icon icon="0xe67c" size={20} color={COLORS.textSecondary} />
    </Press>
  </View>
);

export const TextRow = (props: InputItemProps) => (
  <InputItem labelNumber={LABEL_CHARACTERS} {...props} />
);

interface LinkRowProps extends Omit<ListItemProps, 'extra' | 'extraTextStyle'> {
  text?: string | null;
  placeholder: string;
}

/** Something that is chosen on a page of its own. */
export const LinkRow = ({ text, placeholder, ...row }: LinkRowProps) => (
  <ListItem {...PRESSED} {...row} extra={text || placeholder} extraTextStyle={colored(!!text)} />
);

interface PickerRowProps<Value> {
  title: string;
  /** What the row says in place of the title. */
  label?: string;
  /** What it says while nothing is chosen. */
  hint?: string;
  options: readonly PickerOption[];
  value?: Value | null;
  onOpen?: () => void;
  onChange: (value: Value) => void;
}

export const PickerRow = <Value extends PickerValue>(props: PickerRowProps<Value>) => {
  const { title, label = title, hint, options, value, onOpen, onChange } = props;
  return (
    <Picker
      title={title}
      data={options}
      cols={1}
      extra={hint ?? locale.passengers_selectHint}
      value={value === null || value === undefined || value === '' ? [] : [value]}
      onChange={([chosen]) => onChange(chosen as Value)}
    >
      <ListItem {...PRESSED} onClick={onOpen}>
        {label}
      </ListItem>
    </Picker>
  );
};

interface DateRowProps extends Pick<
  DatePickerProps,
  'value' | 'minDate' | 'maxDate' | 'optional' | 'onChange'
> {
  title: string;
}

export const DateRow = ({ title, ...picker }: DateRowProps) => (
  <DatePicker
    {...picker}
    mode="date"
    title={title}
    okText={locale.confirm}
    dismissText={locale.cancel}
    extra={locale.passengers_selectHint}
    defaultDate={dayjs()}
  >
    <ListItem {...PRESSED}>{title}</ListItem>
  </DatePicker>
);

interface LoadedPickerRowProps<Value> extends Omit<PickerRowProps<Value>, 'options'> {
  list: Pick<Loading<readonly PickerOption[]>, 'result' | 'failure' | 'reload'>;
}

/** Its choices come from a server. A tap asks for those that did not come. */
export const LoadedPickerRow = observer(
  <Value extends PickerValue>({ list, ...row }: LoadedPickerRowProps<Value>) => {
    const { result, failure } = list;
    if (result) return <PickerRow {...row} options={result} />;
    return (
      <ListItem
        {...PRESSED}
        validator={() => !!row.value}
        errorInfo={locale.form_selectHint + row.title}
        extra={failure ? locale.passengers_loadAgain : locale.state_loading}
        extraTextStyle={colored(false)}
        // Asked again while it waits, it would drop the answer on its way.
        onClick={() => failure && void list.reload()}
      >
        {row.title}
      </ListItem>
    );
  },
);

const styles = StyleSheet.create({
  removable: { flexDirection: 'row' },
  rows: { flex: 1 },
  bin: { width: 44, alignItems: 'center', justifyContent: 'center' },
});
