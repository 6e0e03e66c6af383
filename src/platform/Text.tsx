import type { ReactNode, Ref } from 'react';
import { Text as SystemText, type TextProps as SystemProps } from 'react-native';
import { display } from './display';
import { inTextFont } from './fonts';

/** The element behind a text, for the focus. */
export type TextElement = SystemText;

export interface TextProps extends SystemProps {
  ref?: Ref<TextElement>;
}

/** More than a line of any window holds. */
const LINE_LETTERS = 500;

/** Where only some lines show, the toolkit would lay out all the same a text of any length. */
const shortened = (content: ReactNode, lines?: number) =>
  lines && typeof content === 'string' ? content.slice(0, lines * LINE_LETTERS) : content;

/** The app's text element: shows its content in the chosen script. */
export const Text = ({ children, style, ...props }: TextProps) => (
  <SystemText {...props} style={inTextFont(style)}>
    {display.children(shortened(children, props.numberOfLines))}
  </SystemText>
);
