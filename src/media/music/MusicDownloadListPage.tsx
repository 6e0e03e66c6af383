import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  LoginUserCode?: string;
}

export const MusicDownloadListPage = ({ navigator }: Props) => (
  <HostScreen title="下载列表" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
