import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { BaseComponent } from '@/i18n/BaseComponent';
import { display } from '@/platform/display';
import { Wheels } from '../sheet/Wheels';
import {
  chosenOptions,
  columnsOf,
  turned,
  valueOf,
  type PickerOption,
  type PickerShape,
  type PickerValue,
} from './options';
import { PickerField, type PickerFieldProps } from './PickerField';

const locale = BaseComponent.getLocale();
/** Stays in the language that the app started in. */
const startHint = locale.flights_selectHint;

export interface PickerProps extends PickerFieldProps, Partial<PickerShape> {
  /** The chosen value of each level or column. */
  value?: readonly PickerValue[] | null;
  onChange?: (value: PickerValue[]) => void;
  /** Told of every turn of a wheel, before the user confirms. */
  onPickerChange?: (value: PickerValue[]) => void;
  /** Makes the row's text from the chosen labels. */
  format?: ((labels: string[]) => string) | null;
}

const join = (labels: string[]) => labels.join(',');

/** Chooses from a tree of options, level by level, or from columns that don't depend on each other. */
export const Picker = Object.assign(
  observer((props: PickerProps) => {
    const { data, cascade = true, cols = 3, format = join, onChange, onPickerChange } = props;
    const { getType = Picker.getType, extra = startHint } = props;
    const value = props.value ?? [];
    /** What the wheels of the open sheet show, once the user has turned one. */
    const [draft, setDraft] = useState<PickerValue[]>();
    const shape = { data, cascade, cols };
    const labelOf = cascade ? shownLabel : ({ label }: PickerOption) => label;
    return (
      <PickerField
        {...props}
        getType={getType}
        value={value}
        extra={extra}
        text={format?.(chosenOptions(shape, value).map(labelOf)) || undefined}
        okText={locale.confirm}
        dismissText={locale.cancel}
        // Options that come in later leave the wheels where they stand.
        onOpen={() => setDraft(value.length ? undefined : valueOf(columnsOf(shape, value)))}
        onOk={() => {
          const chosen = valueOf(columnsOf(shape, draft ?? value));
          if (chosen.length > 0) onChange?.(chosen);
        }}
        wheels={
          <OptionWheels
            shape={shape}
            value={draft ?? value}
            labelOf={labelOf}
            name={props.title}
            onTurn={(turnedValue) => {
              setDraft(turnedValue);
              onPickerChange?.(turnedValue);
            }}
          />
        }
      />
    );
  }),
  { getType: () => 'Picker' },
);

/** In the script that the user reads; the option itself may be sent to a server and stays as it is. */
const shownLabel = ({ value, label }: PickerOption) =>
  display.options([{ value, label }])[0]?.label ?? label;

interface OptionWheelsProps {
  shape: PickerShape;
  value: readonly PickerValue[];
  labelOf: (option: PickerOption) => string;
  name?: string;
  onTurn: (value: PickerValue[]) => void;
}

function OptionWheels({ shape, value, labelOf, name, onTurn }: OptionWheelsProps) {
  const columns = columnsOf(shape, value);
  return (
    <Wheels
      columns={columns.map(({ parents, options, row }) => ({
        key: parents.join(),
        rowCount: options.length,
        labelOf: (place) => (options[place] ? labelOf(options[place]) : ''),
        row,
        name,
      }))}
      onRow={(column, row) => onTurn(turned(shape, columns, column, row))}
    />
  );
}
