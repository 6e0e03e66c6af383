import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';
import type { Picture } from '../platform/pictures';
import type { MaterialItem, MaterialLabelInfo } from './records';

interface Props extends HostProps {
  LabelInfoResult: MaterialLabelInfo;
  getPicture?: (choice: MaterialItem | Picture) => void;
}

export const MaterialPickerPage = ({ navigator }: Props) => (
  <HostScreen navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
