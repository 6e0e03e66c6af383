import { observable } from 'mobx';
import { countedPage, PagedList, type RowPage } from '@/components/load/PagedList';
import { answerOf } from '@/net/answers';
import type { VideoListItem } from './records';
import { videoByCondition, type FilmQuery } from './requests';

const PAGE_SIZE = 20;

export type FilmQuestion = Omit<FilmQuery, 'PageCount' | 'PageSize'>;

/** Some of the channel's films. A film's own page writes into its record what changes there. */
export async function askForFilms(query: FilmQuery, wanted?: AbortSignal, limitSeconds?: number) {
  const { RowCount, VideoList } = await answerOf(
    (signal) => videoByCondition(query, wanted ?? signal),
    limitSeconds,
  );
  return {
    RowCount,
    VideoList: VideoList?.map((film) => observable(film, undefined, { deep: false })),
  };
}

/** The pages of films that meet some conditions, which are asked for whenever the list begins anew. */
export function filmPages(ask: () => FilmQuestion) {
  let question: FilmQuestion = {};
  return async (PageCount: number, signal: AbortSignal): Promise<RowPage<VideoListItem>> => {
    if (PageCount === 1) question = ask();
    const query = { ...question, PageCount, PageSize: PAGE_SIZE };
    const { RowCount, VideoList } = await askForFilms(query, signal);
    return countedPage(VideoList, RowCount, PageCount, PAGE_SIZE);
  };
}

export const filmList = (ask: () => FilmQuestion) => new PagedList(filmPages(ask));
