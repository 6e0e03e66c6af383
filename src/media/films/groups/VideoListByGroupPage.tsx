import type { GroupKind } from './GroupKind';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';

interface Props extends HostProps {
  Type: GroupKind;
  Name: string;
  /** Of the label, the class or the folder. */
  LabelID: number;
  LoginUserCode?: string;
  LoginPersonCode?: string;
}

export const VideoListByGroupPage = ({ navigator }: Props) => (
  <HostScreen title="视频" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
