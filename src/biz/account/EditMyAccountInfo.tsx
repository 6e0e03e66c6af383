import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

interface Props {
  Type: 'FullName' | 'LastNameEn' | 'FirstNameEn' | 'PHONE' | 'EMAIL';
  /** What it is now. */
  Content: string;
  Title: string;
}

export const EditMyAccountInfo = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="修改" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
