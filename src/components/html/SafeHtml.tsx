import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { COLORS } from '../theme';
import { LinkText } from './LinkText';
import { readHtml, type HtmlLine, type HtmlRun } from './readHtml';
import { wholeNumbers } from './wholeNumbers';

interface Props {
  /** As it came, or lines of it that have been read. */
  html: string | readonly HtmlLine[];
  /** Of all its text. */
  style?: StyleProp<TextStyle>;
  /** Opens a web page. Telephones need no help. */
  onOpenUrl?: (address: string) => void;
}

/** HTML from outside, drawn as texts of the app. */
export function SafeHtml({ html, style, onOpenUrl }: Props) {
  const lines = useMemo(() => (typeof html === 'string' ? [...readHtml(html)] : html), [html]);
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

const Run = ({ text, isBold, href, open }: HtmlRun & { open: Props['onOpenUrl'] }) => {
  const style = isBold && styles.bold;
  if (!href) return <Text style={style}>{wholeNumbers(text)}</Text>;
  return (
    <LinkText href={href} style={style} onOpenUrl={open}>
      {wholeNumbers(text)}
    </LinkText>
  );
};

const styles = StyleSheet.create({
  line: { fontSize: 16, lineHeight: 20, color: COLORS.textBase },
  apart: { marginTop: 8 },
  bold: { fontWeight: 'bold' },
});
