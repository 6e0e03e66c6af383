import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  LoginUserCode?: string;
  LoginPersonCode?: string;
}

export const MusicListPage = ({ navigator }: Props) => (
  <HostScreen title="音乐列表" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
