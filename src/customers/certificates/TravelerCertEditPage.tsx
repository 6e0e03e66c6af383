import type { PassportInfo } from './records';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  /** 1 stores a new traveller, 2 changes a certificate. */
  Type: 1 | 2;
  PassportInfo: PassportInfo;
  /** After it was saved. */
  Refresh: () => void;
}

export const TravelerCertEditPage = ({ navigator }: Props) => (
  <HostScreen title="编辑信息" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
