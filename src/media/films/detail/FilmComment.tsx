/*
 * Maps a film's comment onto the shared comment row. The face comes from the caller; the comment's
 * own UserFace is not consulted.
 */
import { UtilFunc } from '@/net/UtilFunc';
import { CommentRow } from '../../PersonRows';
import type { VideoComment } from '../records';

interface Props {
  comment: VideoComment;
  face?: string;
}

export const FilmComment = ({ comment: { PersonName, CreateDate, Content }, face }: Props) => (
  <CommentRow face={face} name={PersonName} date={UtilFunc.showDate(CreateDate)} text={Content} />
);
