import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

export const TravelerCertListPage = ({ navigator }: HostProps) => (
  <HostScreen title="旅客证件信息" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
