import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';

interface Props extends HostProps {
  CourseID: number;
  UserCode?: string;
  /** After it was saved. */
  Refresh: () => void;
}

export const CourseCommentPage = ({ navigator }: Props) => (
  <HostScreen title="评论" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
