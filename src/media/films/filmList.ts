import { countedPage, PagedList } from '../../components/load/PagedList';
import { answerOf } from '../../net/answers';
import type { VideoListItem } from './records';
import { videoByCondition, type VideoQuery } from './requests';

const PAGE_SIZE = 20;

export type FilmQuestion = Omit<VideoQuery, 'PageCount' | 'PageSize'>;

/** The channel's films that meet some conditions, which are asked for whenever the list begins anew. */
export function filmList(ask: () => FilmQuestion) {
  let question: FilmQuestion = {};
  return new PagedList<VideoListItem>(async (PageCount) => {
    if (PageCount === 1) question = ask();
    const { RowCount, VideoList } = await answerOf((signal) =>
      videoByCondition({ ...question, PageCount, PageSize: PAGE_SIZE }, signal),
    );
    return countedPage(VideoList, RowCount, PageCount, PAGE_SIZE);
  });
}
