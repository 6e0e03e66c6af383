import { HostScreen, type HostProps } from './HostScreen';
import { LabelMembers } from './views';

export const LabelMembersScreen = ({ navigator }: HostProps) => (
  <HostScreen title="选择标签联系人" navigator={navigator}>
    <LabelMembers navigator={navigator} />
  </HostScreen>
);
