import { cloneElement, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import type { FieldProps } from '../form/useField';
import { useMarkedField } from '../form/useMarkedField';
import { PickerSheet, type PickerSheetProps } from '../sheet/PickerSheet';
import { theme } from '../theme';

/** The row that a picker is wrapped around, normally a `ListItem`. */
export type TriggerRow = ReactElement<{
  extra?: ReactNode;
  extraTextStyle?: StyleProp<TextStyle>;
  error?: boolean;
  [trigger: string]: unknown;
}>;

/** What both pickers take besides their value. */
export interface PickerFieldProps
  extends
    Pick<PickerSheetProps, 'title' | 'styles'>,
    Pick<FieldProps, 'optional' | 'validator' | 'errorInfo'> {
  /** Shown on the row while nothing is chosen. */
  extra?: ReactNode;
  /** The row's property that opens the sheet. */
  triggerType?: string;
  disabled?: boolean;
  getType?: () => string;
  /** The name that a form hands out with its fields; a picker finds its form without it. */
  ref?: string | number;
  children: TriggerRow;
}

interface Props extends PickerFieldProps, Pick<PickerSheetProps, 'okText' | 'dismissText'> {
  getType: () => string;
  value: unknown;
  /** The text of what is chosen, if anything is. */
  text?: string;
  wheels: ReactNode;
  onOpen: () => void;
  onOk: () => void;
}

/** Draws the row with the chosen text, and the sheet that its press opens. */
export function PickerField(props: Props) {
  const { getType, children: row, text, extra, triggerType = 'onClick', disabled } = props;
  const { title, okText, dismissText, styles, wheels, onOpen, onOk } = props;
  const [isOpen, setIsOpen] = useState(false);
  const view = useRef<View>(null);
  const error = useMarkedField({ getType, props, view });

  const open = (...event: unknown[]) => {
    (row.props[triggerType] as ((...event: unknown[]) => void) | undefined)?.(...event);
    onOpen();
    setIsOpen(true);
  };
  return (
    <View ref={view}>
      {cloneElement(row, {
        error: error || row.props.error,
        extra: text ?? extra,
        extraTextStyle: [
          row.props.extraTextStyle,
          { color: text !== undefined ? theme.color.text : theme.color.textPlaceholder },
        ],
        ...(!disabled && { [triggerType]: open }),
      })}
      <PickerSheet
        visible={isOpen}
        title={title}
        okText={okText}
        dismissText={dismissText}
        styles={styles}
        onDismiss={() => setIsOpen(false)}
        onOk={() => {
          setIsOpen(false);
          onOk();
        }}
      >
        {wheels}
      </PickerSheet>
    </View>
  );
}
