import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { COLORS } from '../theme';
import { LinkText } from './LinkText';
import { PagePicture } from './PagePicture';
import { readHtml, type HtmlLine, type HtmlRun } from './readHtml';
import { wholeNumbers } from './wholeNumbers';

interface Props {
  /** As it came, or lines of it that have been read. */
  html: string | readonly HtmlLine[];
  /** Of all its text. */
  style?: StyleProp<TextStyle>;
  /** Opens a web page. Telephones need no help. */
  onOpenUrl?: (address: string) => void;
  /** For pages that the agency's editors write; what people send each other loads nothing. */
  withPictures?: boolean;
}

/** HTML from outside, drawn as texts of the app. */
export function SafeHtml({ html, style, onOpenUrl, withPictures }: Props) {
  const lines = useMemo(
    () => (typeof html === 'string' ? [...readHtml(html, { withPictures })] : html),
    [html, withPictures],
  );
  return (
    <View>
      {lines.map(({ runs, isApart, picture }, position) =>
        picture ? (
          <PagePicture key={position} uri={picture} />
        ) : (
          <Text key={position} style={[styles.line, style, isApart && styles.apart]}>
            {runs.length
              ? runs.map((run, index) => <Run key={index} {...run} open={onOpenUrl} />)
              : ' '}
          </Text>
        ),
      )}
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
