import { View } from 'react-native';
import { SafeHtml } from '../../../../../components/html';
import type { Sound } from './soundContent';
import { brokenAnywhere } from './TextMessage';

interface Props {
  data: Sound<'Html'>;
  onOpenUrl?: (address: string) => void;
}

export const HtmlMessage = ({ data, onOpenUrl }: Props) => (
  <View style={{ padding: 10 }}>
    <SafeHtml html={data.Content} style={brokenAnywhere} onOpenUrl={onOpenUrl} />
  </View>
);
