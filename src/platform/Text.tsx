import { Text as SystemText, type TextProps } from 'react-native';
import { display } from './display';

export type { TextProps };

/** The app's text element: shows its content in the chosen script. */
export const Text = ({ children, ...props }: TextProps) => (
  <SystemText {...props}>{display.children(children)}</SystemText>
);
