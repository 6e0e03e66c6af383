import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';
import type { RestReply } from '../net/facade';

interface Props extends HostProps {
  type: 'Article' | 'Trip';
  GetQRCode?: (reply: RestReply<{ QRCode?: string }> & { Name: string | null }) => void;
}

export const ArticleTripPickerPage = ({ navigator }: Props) => (
  <HostScreen navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
