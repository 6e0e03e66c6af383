import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

export const BizLoginPage = ({ navigator }: HostProps) => (
  <HostScreen title="企业差旅登录" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
