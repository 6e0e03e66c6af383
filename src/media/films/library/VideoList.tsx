import type { HostProps } from '@/components/HostScreen';
import type { StaffAccount } from '@/net/records';
import { Library } from './Library';
import { OwnFilms } from './OwnFilms';

interface Props extends HostProps {
  UserInfo: StaffAccount;
  /** Given: the adviser's own films and those he keeps. */
  type?: 'VideoCollection';
}

export const VideoList = ({ type, ...props }: Props) =>
  type ? <OwnFilms {...props} /> : <Library {...props} />;
