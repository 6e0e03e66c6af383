import { View } from 'react-native';
import { SafeHtml } from '../../../../../components/html';
import type { Sound } from './soundContent';

interface Props {
  data: Sound<'Html'>;
  onOpenUrl?: (address: string) => void;
}

export const HtmlMessage = ({ data, onOpenUrl }: Props) => (
  <View style={{ padding: 10 }}>
    <SafeHtml html={data.Content} onOpenUrl={onOpenUrl} />
  </View>
);
