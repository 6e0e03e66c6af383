/*
 * Draws the pieces of a dialog: heading, scrolling body, footer row and its buttons, with one
 * style sheet keyed by class name. The three containers put their own class before the caller's
 * `className` and let `resolveClassStyles` turn both into styles, while a button takes its entries
 * straight from the sheet. No part keeps state: what a press does is up to the `onPress` passed
 * in.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressBox } from '@/components/PressBox';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { ACCENT } from '../colors';
import { resolveClassStyles, scaled, type ClassList } from '../kitStyles';

interface Props {
  /** Further entries of `modalStyles`. */
  className?: ClassList;
  children?: ReactNode;
}

export const AtModalHeader = ({ className, children }: Props) => (
  <Text role="heading" style={resolveClassStyles(['at-modal__header', className], modalStyles)}>
    {children}
  </Text>
);

/** Scrolls when it is long. */
export const AtModalContent = ({ className, children }: Props) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    style={resolveClassStyles(['at-modal__content', className], modalStyles)}
    contentContainerStyle={modalStyles['at-modal__content-box']}
  >
    {children}
  </ScrollView>
);

/** The row of buttons. */
export const AtModalAction = ({ className, children }: Props) => (
  <View style={resolveClassStyles(['at-modal__footer', className], modalStyles)}>{children}</View>
);

interface ButtonProps {
  /** What the dialog is there for. */
  isMain?: boolean;
  /**
   * A plain string, because it is put straight into a `Text`.
   */
  children: string;
  onPress?: () => void;
}

/** Shares the row with the other buttons. */
export const ModalButton = ({ isMain, children, onPress }: ButtonProps) => (
  <PressBox
    style={({ pressed }) => [modalStyles.button, pressed && modalStyles.pressed]}
    onPress={onPress}
  >
    <Text style={[modalStyles.buttonText, isMain && modalStyles.mainText]}>{children}</Text>
  </PressBox>
);

/**
 * Shared by the footer's top border and the buttons' left borders, so that all rules have one
 * colour.
 */
const line = { borderColor: COLORS.line };

/**
 * The components above read this while rendering, when the module has long been evaluated, so it
 * may stand below them. A short body is centred because its inner box is as high as the least
 * height of the scroll view, `scaled(90)`; a long one shrinks to what the container leaves it and
 * scrolls. The negative left margin of a button moves its left border one hairline outwards, so
 * that of the first lies beside the row and the others separate neighbours.
 */
export const modalStyles = StyleSheet.create({
  'at-modal': { alignItems: 'center', justifyContent: 'center' },
  'at-modal__overlay': { backgroundColor: 'rgba(0,0,0,0.3)' },
  'at-modal__container': { width: scaled(270), maxHeight: '90%', borderRadius: scaled(12) },
  'at-modal__header': {
    paddingTop: scaled(18),
    paddingHorizontal: scaled(15),
    fontSize: scaled(18),
    lineHeight: scaled(26),
    color: COLORS.textBase,
    textAlign: 'center',
  },
  'at-modal__content': {
    flexGrow: 0,
    flexShrink: 1,
    minHeight: scaled(90),
    maxHeight: scaled(420),
  },
  'at-modal__content-box': {
    minHeight: scaled(90),
    padding: scaled(15),
    justifyContent: 'center',
  },
  'at-modal__content-text': {
    fontSize: scaled(14),
    lineHeight: scaled(21),
    color: COLORS.textLight,
  },
  'input-value': {
    minHeight: scaled(50),
    padding: scaled(10),
    borderRadius: scaled(6),
    fontSize: scaled(15),
    lineHeight: scaled(21),
    color: COLORS.textBase,
    backgroundColor: COLORS.containerBg,
    textAlignVertical: 'top',
  },
  'at-modal__footer': { ...line, flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  button: {
    ...line,
    flex: 1,
    height: 48,
    marginLeft: -StyleSheet.hairlineWidth,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: StyleSheet.hairlineWidth,
  },
  pressed: { backgroundColor: '#f3f3f3' },
  buttonText: { fontSize: 17, color: COLORS.textLight },
  mainText: { color: ACCENT },
});
