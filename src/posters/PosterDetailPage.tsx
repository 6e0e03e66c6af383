import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';
import type { StaffAccount } from '../net/records';
import type { UserPoster } from './records';

interface Props extends HostProps {
  UserPosterList: UserPoster;
  /** Whether the adviser's name, phone and QR code lie on it. */
  IsShow?: boolean;
  UserInfo?: StaffAccount;
  PosterCategoryID?: number;
}

export const PosterDetailPage = ({ navigator }: Props) => (
  <HostScreen navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
