import type { GroupKind } from './GroupKind';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';

interface Props extends HostProps {
  Type: GroupKind;
  /** The hot labels or the classes; null for folders, which the page loads. */
  Label: { name: string; id?: number }[] | null;
  LoginUserCode?: string;
  LoginPersonCode?: string;
}

export const VideoGroupsPage = ({ navigator }: Props) => (
  <HostScreen title="视频" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
