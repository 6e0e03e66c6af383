import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';

interface Props extends HostProps {
  /** Of the template. */
  selectIndex: number;
}

export const PosterEditPage = ({ navigator }: Props) => (
  <HostScreen navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
