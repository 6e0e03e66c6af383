import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  /** Gets the chosen one, with the path of its file. */
  getBgMusic: (track: { name: string; url: string }) => void;
}

export const BackgroundMusicPage = ({ navigator }: Props) => (
  <HostScreen title="背景音乐" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
