import { Children, Fragment, isValidElement, useRef, type ReactNode } from 'react';
import {
  Image,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/platform/Text';
import { CheckMark } from '../choice/CheckMark';
import type { FieldProps } from '../form/useField';
import { useMarkedField } from '../form/useMarkedField';
import { Icon } from '../Icon';
import { ErrorMark } from '../input/ErrorMark';
import { PressBox } from '../PressBox';
import { ROW_GROWTH, theme } from '../theme';
import { Brief } from './Brief';
import { listStyles, type ListStyles } from './styles';

type PressHandler = (event: GestureResponderEvent) => void;

export interface ListItemProps
  extends
    Pick<FieldProps, 'value' | 'optional' | 'validator' | 'errorInfo'>,
    Pick<PressableProps, 'role' | 'aria-checked' | 'aria-label'> {
  /** The label: texts and elements, one below the other. */
  children?: ReactNode;
  /** The address of a picture, or an element. */
  thumb?: ReactNode;
  /** Given either way, a mark to tick takes the place of the thumbnail. */
  check?: boolean;
  extra?: ReactNode;
  extraTextStyle?: StyleProp<TextStyle>;
  /** Marks the row as wrong. */
  error?: boolean;
  /** "horizontal", "down" or "up"; any other leaves the place empty. */
  arrow?: string;
  multipleLine?: boolean;
  /** "top" or "bottom"; heeded only without the row's line style. */
  align?: string;
  /** Texts stay on one line each unless this is set. */
  wrap?: boolean;
  /** The label's width in characters. */
  labelNumber?: number;
  line?: boolean;
  /** The last row of a block: no line below it. */
  last?: boolean;
  disabled?: boolean;
  onClick?: PressHandler;
  onPressIn?: PressHandler;
  onPressOut?: PressHandler;
  style?: StyleProp<ViewStyle>;
  styles?: ListStyles;
  getType?: () => string;
  /** The name that a form hands out with its fields; a row finds its form without it. */
  ref?: string | number;
}

type PartProps = ListItemProps & { styles: ListStyles };

const verticalArrows = {
  down: require('../style/images/arrow-down.png') as number,
  up: require('../style/images/arrow-up.png') as number,
};

const errorMark = { marginLeft: theme.space.s };

const alignments = { top: 'flex-start', bottom: 'flex-end' } as const;

/** Draws the texts of a list by `draw` and leaves its elements as they are. */
const drawTexts = (content: ReactNode, draw: (text: string | number) => ReactNode) =>
  Children.map(content, (entry) =>
    typeof entry === 'number' || (typeof entry === 'string' && entry) ? draw(entry) : entry,
  );

function LeadingMark({ check, thumb, multipleLine, styles }: PartProps) {
  if (check !== undefined) return <CheckMark checked={check} checkedStyle={styles.checked} />;
  if (typeof thumb !== 'string') return thumb;
  const style = multipleLine ? styles.multipleThumb : styles.thumb;
  return thumb ? <Image source={{ uri: thumb }} style={style} /> : null;
}

const Label = ({ children, labelNumber, wrap, styles }: PartProps) => (
  <View style={labelNumber ? { width: 16 * labelNumber * 1.05, marginRight: 5 } : styles.column}>
    {drawTexts(children, (text) => (
      <Text
        numberOfLines={wrap ? undefined : 1}
        maxFontSizeMultiplier={labelNumber && ROW_GROWTH}
        style={styles.label}
      >
        {text}
      </Text>
    ))}
  </View>
);

function Extra({ extra, extraTextStyle, error, labelNumber, wrap, styles }: PartProps) {
  const textStyle = [
    styles.extra,
    !!labelNumber && styles.extraAtLeft,
    extraTextStyle,
    error && { color: theme.color.error },
  ];
  const draw = (text: string | number) => (
    <Text
      numberOfLines={wrap ? undefined : 1}
      maxFontSizeMultiplier={labelNumber && ROW_GROWTH}
      style={textStyle}
    >
      {text}
    </Text>
  );
  if (typeof extra === 'string' || typeof extra === 'number') {
    return <View style={labelNumber ? styles.column : styles.extraColumn}>{draw(extra)}</View>;
  }
  // A plain view around several parts only holds them together: they take their places in the row.
  if (isValidElement<{ children?: ReactNode }>(extra)) {
    const { children } = extra.props;
    const plain = extra.type === View || extra.type === Fragment;
    if (plain && Array.isArray(children)) return drawTexts(children, draw);
  }
  return extra;
}

function Arrow({ arrow, styles }: PartProps) {
  if (arrow === 'horizontal') return <Icon icon="0xe677" style={styles.arrow} />;
  if (arrow === 'down' || arrow === 'up') {
    return <Image source={verticalArrows[arrow]} style={styles.verticalArrow} />;
  }
  return <View style={styles.noArrow} />;
}

function Content(props: PartProps) {
  const { multipleLine, align, line = true, last, styles } = props;
  const alignItems = alignments[align as keyof typeof alignments];
  return (
    <>
      <LeadingMark {...props} />
      <View
        style={[
          styles.content,
          multipleLine && [styles.multipleLine, alignItems && { alignItems }],
          line && styles.line,
          last && { borderBottomWidth: 0 },
        ]}
      >
        <Label {...props} />
        <Extra {...props} />
        {props.error && <ErrorMark style={errorMark} />}
        <Arrow {...props} />
      </View>
    </>
  );
}

/** One row of a list: a mark, a label, a value and an arrow; also a field of the form around it. */
export function ListItem({ styles = listStyles, ref: _name, ...props }: ListItemProps) {
  const { check, disabled, onClick, onPressIn, onPressOut, style, getType } = props;
  const view = useRef<View>(null);
  const isMarked = useMarkedField({ getType: getType ?? ListItem.getType, props, view });

  const content = <Content {...props} error={props.error || isMarked} styles={styles} />;
  if (!onClick && !onPressIn && !onPressOut) {
    return (
      <View ref={view} style={[styles.row, style]}>
        {content}
      </View>
    );
  }
  return (
    <PressBox
      ref={view}
      role={props.role ?? (check === undefined ? 'button' : 'checkbox')}
      aria-checked={props['aria-checked'] ?? check}
      aria-label={props['aria-label']}
      disabled={disabled}
      onPress={onClick}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      style={({ pressed }) => [styles.row, style, pressed && onClick && styles.tap]}
    >
      {content}
    </PressBox>
  );
}

ListItem.getType = () => 'ListItem';
ListItem.Brief = Brief;
