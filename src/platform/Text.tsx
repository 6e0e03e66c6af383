import { createContext, useContext, type ReactNode, type Ref } from 'react';
import {
  PixelRatio,
  StyleSheet,
  Text as SystemText,
  type StyleProp,
  type TextProps as SystemProps,
  type TextStyle,
} from 'react-native';
import { display } from './display';
import { inTextFont } from './fonts';

/** The element behind a text, for the focus. */
export type TextElement = SystemText;

export interface TextProps extends SystemProps {
  ref?: Ref<TextElement>;
  /** Names of people keep their characters in every script: they are those of a certificate. */
  isName?: boolean;
}

/** More than a line of any window holds. */
const LINE_LETTERS = 500;

/** Where only some lines show, the toolkit would lay out all the same a text of any length. */
const shortened = (content: ReactNode, lines?: number) =>
  lines && typeof content === 'string' ? content.slice(0, lines * LINE_LETTERS) : content;

const PictureContext = createContext(false);

/** Around texts that belong to a picture: however large the system's text is, they don't grow. */
export const PictureTexts = ({ children }: { children: ReactNode }) => (
  <PictureContext value>{children}</PictureContext>
);

/** The toolkit limits only the letters: their lines would go on growing apart. */
function limitLines(style: StyleProp<TextStyle>, limit?: number | null) {
  const scale = PixelRatio.getFontScale();
  if (!limit || scale <= limit) return style;
  const { lineHeight } = StyleSheet.flatten(style) ?? {};
  return lineHeight ? [style, { lineHeight: (lineHeight * limit) / scale }] : style;
}

/**
 * The app's text element: shows its content in the chosen script. It grows with the system's text, up
 * to `maxFontSizeMultiplier` where there is no room for more.
 */
export function Text({ children, style, isName, ...props }: TextProps) {
  const isPicture = useContext(PictureContext);
  const content = shortened(children, props.numberOfLines);
  return (
    <SystemText
      {...props}
      {...(isPicture && { allowFontScaling: false })}
      style={inTextFont(limitLines(style, props.maxFontSizeMultiplier))}
    >
      {isName ? content : display.children(content)}
    </SystemText>
  );
}
