import { LabelMembers } from '../components/im';
import { HostScreen, type HostProps } from '../../components/HostScreen';

export const LabelMembersScreen = ({ navigator }: HostProps) => (
  <HostScreen title="选择标签联系人" navigator={navigator}>
    <LabelMembers navigator={navigator} />
  </HostScreen>
);
