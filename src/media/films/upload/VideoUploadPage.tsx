import type { StaffAccount } from '@/net/records';
import type { ChosenFilm } from '@/platform/films';
import type { VideoDetail } from '../records';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';

interface Props extends HostProps {
  /** A chosen film, or with `isEdit` one that was published before. */
  VideoInfo: ChosenFilm | VideoDetail;
  UserInfo: StaffAccount;
  isEdit?: boolean;
  /** After it was saved. */
  Refresh: () => void;
}

export const VideoUploadPage = ({ navigator }: Props) => (
  <HostScreen title="上传视频" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
