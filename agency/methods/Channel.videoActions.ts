/*
 * Records plays, comments, likes and favourites of films, all of them on the film object itself.
 * What a user does goes through `watched`, which finds the person and a film he may watch before
 * anything is written. The lists of plays and comments look up the film alone.
 */
import type { Data } from '../data';
import { findPerson } from '../data/people';
import { findVideo, mayWatch } from '../data/videos';
import { isoTime } from '../dates';
import { oneOf, optional, text, whole } from '../fields';
import { newId } from '../ids';
import { service, type Methods } from '../method';
import { refuse } from '../refusal';

const ADD = 1;
const action = oneOf(ADD, 3);

/** The film, and the user who does something with it. */
function watched(data: Data, VideoID: number, userCode: string) {
  const person = findPerson(data.people, userCode);
  const video = findVideo(data, VideoID);
  // A film that is missing and one that this person may not watch get the same answer, so the
  // reply does not reveal a hidden film.
  if (!video || !mayWatch(video, person)) return refuse('视频不存在');
  const { UserCode, PersonName } = person;
  return { video, viewer: { UserCode, PersonName } };
}

const viewer = { VideoID: whole, UserCode: text, PersonCode: text };
const vote = { VideoID: whole, VoterUserCode: text, VoteTypeID: oneOf(1) };
const rowsOf = { VideoID: whole, PageSize: whole };

/** What advisers do with the academy's films. */
export const videoActionMethods: Methods = {
  VideoPlayAdd: service(viewer, ({ VideoID, UserCode }, { data }) => {
    const { video, viewer: person } = watched(data, VideoID, UserCode);
    video.PlayCount++;
    // The user moves to the front and is kept once: after [A, B] a new play by B gives [B, A],
    // while `PlayCount` still rises by 1.
    video.viewers = [person, ...video.viewers.filter((one) => one.UserCode !== UserCode)];
  }),

  VideoPlayByVideoID: service(rowsOf, ({ VideoID, PageSize }, { data }) => ({
    VideoPlays: findVideo(data, VideoID)?.viewers.slice(0, PageSize) ?? refuse('视频不存在'),
  })),

  /** The latest ones, of which the very last one comes last. */
  VideoCommentByVideoID: service(rowsOf, ({ VideoID, PageSize }, { data }) => ({
    VideoComments: findVideo(data, VideoID)?.comments.slice(-PageSize) ?? refuse('视频不存在'),
  })),

  VideoCommentAdd: service(
    { ...viewer, Content: text },
    ({ VideoID, UserCode, Content }, { data }) => {
      const { video, viewer: person } = watched(data, VideoID, UserCode);
      if (!Content.trim()) refuse('请输入评论内容');
      const ID = newId();
      // Goes to the end, because `VideoCommentByVideoID` cuts its answer from the tail.
      video.comments.push({ ...person, ID, CreateDate: isoTime(), Content });
      return { ID };
    },
  ),

  CheckVideoVote: service({ ...vote, IP: text }, ({ VideoID, VoterUserCode }, { data }) => ({
    Flag: watched(data, VideoID, VoterUserCode).video.likedBy.has(VoterUserCode),
  })),

  /** Nobody can like a film twice. */
  VideoVoteAdd: service(
    { ...vote, Action: action },
    ({ VideoID, VoterUserCode, Action }, { data }) => {
      const { video } = watched(data, VideoID, VoterUserCode);
      const before = video.likedBy.size;
      if (Action === ADD) video.likedBy.add(VoterUserCode);
      else video.likedBy.delete(VoterUserCode);
      // The set decides the step, which is 1, 0 or -1. If somebody in a set of 3 adds his like
      // again, 3 - 3 = 0 and the count stays.
      video.PlacetCount += video.likedBy.size - before;
    },
  ),

  /** Adding answers the `ID` that removing asks for. */
  VideoFavouriteCD: service(
    { ...viewer, Action: action, ID: optional(whole) },
    ({ VideoID, UserCode, Action, ID }, { data }) => {
      const { favourites } = watched(data, VideoID, UserCode).video;
      const stored = favourites.get(UserCode);
      if (Action === ADD) {
        // Adding twice answers the first `ID` again, so an `ID` handed out earlier still works for
        // removing.
        const added = stored ?? newId();
        favourites.set(UserCode, added);
        return { ID: added };
      }
      if (!stored || stored !== ID) return refuse('收藏不存在');
      favourites.delete(UserCode);
      return {};
    },
  ),
};
