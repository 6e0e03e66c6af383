import { useMemo, type KeyboardEvent } from 'react';
import { StyleSheet, View, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { Text } from '../../platform/Text';
import { openLink } from '../openLink';
import { COLORS } from '../theme';
import { readHtml, type HtmlRun } from './readHtml';

interface Props {
  html: string;
  /** Of all its text. */
  style?: StyleProp<TextStyle>;
  /** Opens a web page. Telephones need no help. */
  onOpenUrl?: (address: string) => void;
}

/** HTML from outside, drawn as texts of the app. */
export function SafeHtml({ html, style, onOpenUrl }: Props) {
  const lines = useMemo(() => readHtml(html), [html]);
  return (
    <View>
      {lines.map(({ runs, isApart }, position) => (
        <Text key={position} style={[styles.line, style, isApart && styles.apart]}>
          {runs.length
            ? runs.map((run, index) => <Run key={index} {...run} open={onOpenUrl} />)
            : ' '}
        </Text>
      ))}
    </View>
  );
}

const Run = ({ text, isBold, href, open }: HtmlRun & { open: Props['onOpenUrl'] }) => (
  <Text
    {...(href && link(() => openLink(href, open)))}
    style={[isBold && styles.bold, href && styles.link]}
  >
    {text}
  </Text>
);

/** The browser reaches links by keyboard, too. */
const link = (onPress: () => void) =>
  ({
    role: 'link',
    tabIndex: 0,
    onPress,
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter') return;
      event.preventDefault(); // or it would also press a button that opens under it
      onPress();
    },
  }) as TextProps;

const styles = StyleSheet.create({
  line: { fontSize: 16, lineHeight: 20, color: COLORS.textBase },
  apart: { marginTop: 8 },
  bold: { fontWeight: 'bold' },
  link: { color: COLORS.link },
});
