import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';
import { Text } from '@/platform/Text';
import { CardRow } from './form/FormCard';
import { LABEL_CHARACTERS } from './form/formRows';
import { labelWidth } from './input/styles';
import { COLORS, ROW_GROWTH, TEXT, theme } from './theme';

interface Props {
  leftText: string;
  /** A text, or an element. Without any, the label has the whole row. */
  rightText?: ReactNode;
  leftColor?: ColorValue;
  rightColor?: ColorValue;
  /** It can be pressed and says so by an arrow. */
  isVisible?: boolean;
  clickEvent?: () => void;
  /** The width of a line above it. */
  BorderTop?: number;
}

/** In a `FormCard`: a label and its value, where the fields of a form have them. */
export const InfoBar = ({ leftText, rightText, isVisible, clickEvent, ...look }: Props) => (
  <CardRow
    style={[styles.row, { borderTopWidth: look.BorderTop }]}
    onPress={isVisible ? clickEvent : undefined}
  >
    <Text
      maxFontSizeMultiplier={ROW_GROWTH}
      style={[
        rightText === undefined ? styles.value : styles.label,
        look.leftColor && { color: look.leftColor },
      ]}
    >
      {leftText}
    </Text>
    {isValidElement(rightText) ? (
      <View style={styles.place}>{rightText}</View>
    ) : (
      rightText !== undefined && (
        <Text
          maxFontSizeMultiplier={ROW_GROWTH}
          style={[styles.value, look.rightColor && { color: look.rightColor }]}
        >
          {rightText}
        </Text>
      )
    )}
  </CardRow>
);

const styles = StyleSheet.create({
  row: { gap: theme.space.s, borderTopColor: COLORS.listBorder },
  label: { ...TEXT.heading, width: labelWidth(LABEL_CHARACTERS) },
  // A long address breaks where it has to.
  value: { ...TEXT.heading, flex: 1, minWidth: 0 },
  place: { flex: 1, alignItems: 'flex-start' },
});
