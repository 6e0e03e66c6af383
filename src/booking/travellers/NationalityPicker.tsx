import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import type { NationalityItem } from '../../net/services/NationalityInfo';

interface Props extends HostProps {
  callback: (nationality: NationalityItem) => void;
}

export const NationalityPicker = ({ navigator }: Props) => (
  <HostScreen title="选择国籍" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
