/*
 * Frames the choice of a tag's members; the view gets the navigator and no routes.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { LabelMembers } from '../components/im';

export const LabelMembersScreen = ({ navigator }: HostProps) => (
  <HostScreen title="选择标签联系人" navigator={navigator}>
    <LabelMembers navigator={navigator} />
  </HostScreen>
);
