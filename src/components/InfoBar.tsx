import { StyleSheet, View, type ColorValue } from 'react-native';
import { Text } from '../platform/Text';
import { Icon } from './Icon';
import { PressBox } from './PressBox';
import { COLORS, SPACE, TEXT } from './theme';

interface Props {
  leftText: string;
  rightText?: string | null;
  leftColor?: ColorValue;
  rightColor?: ColorValue;
  /** It can be pressed and says so by an arrow. */
  isVisible?: boolean;
  clickEvent?: () => void;
  /** The width of a line above it. */
  BorderTop?: number;
}

/** A row with a label and its value. */
export function InfoBar({ leftText, rightText, isVisible, clickEvent, ...look }: Props) {
  const style = [styles.row, { borderTopWidth: look.BorderTop }];
  const content = (
    <>
      <Text style={[TEXT.body, styles.label, look.leftColor && { color: look.leftColor }]}>
        {leftText}
      </Text>
      <Text style={[TEXT.body, styles.value, look.rightColor && { color: look.rightColor }]}>
        {rightText}
      </Text>
      {isVisible && <Icon icon="0xe677" style={styles.arrow} />}
    </>
  );
  if (!isVisible) return <View style={style}>{content}</View>;
  return (
    <PressBox role="button" onPress={clickEvent} style={style}>
      {content}
    </PressBox>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    backgroundColor: 'white',
    borderColor: COLORS.line,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  label: { minWidth: '30%' },
  value: { flex: 1, minWidth: 0 },
  arrow: { fontSize: 16, color: COLORS.textSecondary },
});
