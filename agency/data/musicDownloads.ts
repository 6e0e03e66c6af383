import { tracks } from '../music/catalogue';

/** That somebody has downloaded a track, as it was then. */
interface MusicDownload {
  UserCode: string;
  MusicID: number;
  MusicName: string;
  LabelName: string;
  MusicUrl: string;
}

const downloads = (UserCode: string, count: number) =>
  tracks
    .filter(({ MusicDetails }) => MusicDetails.length > 0)
    .slice(-count)
    .map(({ ID, MusicName, Labels, MusicDetails }): MusicDownload => ({
      UserCode,
      MusicID: ID,
      MusicName,
      LabelName: Labels[0]?.Name ?? '',
      MusicUrl: MusicDetails[0]!.Url,
    }));

/** The latest first. */
export const musicDownloads = () => [...downloads('200001', 3), ...downloads('200003', 35)];
