import type { StaffAccount } from '../../net/records';
import type { Course } from './records';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  CourseID: number;
  /** What to recommend beside it; looked for when it is left out. */
  RecCourse?: Course[];
  UserInfo: StaffAccount;
}

export const CourseDetailPage = ({ navigator }: Props) => (
  <HostScreen title="课程" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
