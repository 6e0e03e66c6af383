import type { StaffAccount } from '../../net/records';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  UserInfo: StaffAccount;
}

export const CourseListPage = ({ navigator }: Props) => (
  <HostScreen title="课程列表" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
