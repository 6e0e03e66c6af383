/*
 * Holds the styles that the check box and the radio draw with. Both put the shared line on top of
 * the shared reach, whose negative margins take back exactly the padding it adds, so each 10 there
 * must change together with its -10.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '../theme';

const text: TextStyle = { fontSize: theme.font.base, color: theme.color.text };
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center' };

// Lets a finger hit a mark of 20 points without taking room from its neighbours.
const reach: ViewStyle = {
  paddingVertical: 10,
  marginVertical: -10,
  paddingLeft: 10,
  marginLeft: -10,
};

export const checkboxStyles = StyleSheet.create({
  line: { ...line, ...reach },
  label: { ...text, marginLeft: theme.space.m, flexShrink: 1 },
  agreeLine: {
    ...line,
    minHeight: 40,
    paddingVertical: theme.space.s,
    paddingRight: theme.space.l,
  },
  agreeText: { ...text, flex: 1 },
  agreeMark: { marginLeft: theme.space.l },
  checked: { color: theme.color.brandTap },
});

export const radioStyles = StyleSheet.create({
  line: { ...line, ...reach },
  label: { ...text, flexShrink: 1 },
  rowLabel: { fontSize: theme.font.heading, color: theme.color.text },
  disabledLabel: { color: theme.color.textDisabled },
});

export const PRESSED = { opacity: 0.6 };

/**
 * Partial, so that a set may name a few parts and leave out the others.
 */
export type CheckboxStyles = Partial<typeof checkboxStyles>;
export type RadioStyles = Partial<typeof radioStyles>;
