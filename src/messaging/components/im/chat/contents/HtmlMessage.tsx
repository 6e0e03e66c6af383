import { View } from 'react-native';
import { SafeHtml } from '@/components/html';
import type { ContentOf } from './readContent';
import { brokenAnywhere } from './TextMessage';

interface Props {
  data: ContentOf<'Html'>;
  onOpenUrl?: (address: string) => void;
}

export const HtmlMessage = ({ data, onOpenUrl }: Props) => (
  <View style={{ padding: 10 }}>
    <SafeHtml html={data.Content} style={brokenAnywhere} onOpenUrl={onOpenUrl} />
  </View>
);
