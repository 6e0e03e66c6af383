import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  account: string;
  /** The code as the user typed it. */
  verCode: string;
  /** 1 a mail address, 2 a mobile number. */
  accType: 1 | 2;
}

export const ResetPassword = ({ navigator }: Props) => (
  <HostScreen title="重置密码" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
