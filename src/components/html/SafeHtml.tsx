import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../../platform/Text';
import { COLORS } from '../theme';
import { LinkText } from './LinkText';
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

const Run = ({ text, isBold, href, open }: HtmlRun & { open: Props['onOpenUrl'] }) => {
  const style = isBold && styles.bold;
  if (!href) return <Text style={style}>{text}</Text>;
  return (
    <LinkText href={href} style={style} onOpenUrl={open}>
      {text}
    </LinkText>
  );
};

const styles = StyleSheet.create({
  line: { fontSize: 16, lineHeight: 20, color: COLORS.textBase },
  apart: { marginTop: 8 },
  bold: { fontWeight: 'bold' },
});
