/*
 * Draws the HTML of a message through LongContent: htmlParts cuts it into groups of lines, and
 * SafeHtml draws the first group with the link handler that LongContent passes on.
 */
import { View } from 'react-native';
import { SafeHtml } from '@/components/html';
import { LongContent, type OpenUrl } from './LongContent';
import { htmlParts } from './parts';
import type { ContentOf } from './readContent';
import { brokenAnywhere } from './TextMessage';

interface Props {
  data: ContentOf<'Html'>;
  onOpenUrl?: OpenUrl;
}

export const HtmlMessage = ({ data, onOpenUrl }: Props) => (
  <View style={{ padding: 10 }}>
    <LongContent
      parts={() => htmlParts(data.Content)}
      draw={(lines, open) => <SafeHtml html={lines} style={brokenAnywhere} onOpenUrl={open} />}
      onOpenUrl={onOpenUrl}
    />
  </View>
);
