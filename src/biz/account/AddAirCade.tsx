import { HostScreen } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { forEmployees } from '../forEmployees';

interface Props {
  CadeName: string;
  CadeNum: string;
  IsAdd: boolean;
  /** The position of the card that changes. */
  Index: number;
}

export const AddAirCade = forEmployees<Props>(({ navigator }) => (
  <HostScreen title="新增航司卡" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
));
