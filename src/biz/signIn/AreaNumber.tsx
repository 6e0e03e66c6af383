import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  /** Takes the calling code that was chosen. */
  getAreaNumber: (code: string) => void;
}

export const AreaNumber = ({ navigator }: Props) => (
  <HostScreen title="选择区号" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
