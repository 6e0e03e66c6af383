/*
 * Searches, shows, saves and deletes the films in `data.videos`, and lists the folders of a user.
 * A search filters that list by what the person may watch and shapes its hits with `listed`; a
 * single film is told by `detailed`. Saving serves new and stored films alike and makes its checks
 * before it writes, so a refusal leaves the data as it was. New films enter at the front, and the
 * search keeps the order of the list.
 */
import type { Data } from '../data';
import type { Person } from '../data/people';
import { findPerson } from '../data/people';
import { finder } from '../data/search';
import { findVideo, foldersOf, isPublished, mayWatch, type Video } from '../data/videos';
import { isoTime } from '../dates';
import { date, flag, id, list, oneOf, optional, record, text, whole } from '../fields';
import { classes } from '../films/catalogue';
import { coverAddress, filmAddress } from '../films/service';
import { newId } from '../ids';
import { service, type Methods } from '../method';
import { page } from '../paging';
import { refuse } from '../refusal';
import { demoSettings } from '../settings';

/**
 * An author who is not among the people gets an empty name, so one such film does not spoil a
 * whole list.
 */
const nameOf = ({ people }: Data, code: string) =>
  people.find(({ UserCode }) => UserCode === code)?.PersonName ?? '';

/**
 * The film's own `picture` goes before the cover of its file. There may be neither, so callers
 * have to cope with a missing address.
 */
function coverOf({ films }: Data, { picture, FileID }: Video) {
  if (picture) return demoSettings().posterUrl + picture;
  return films.get(FileID)?.cover && coverAddress(FileID);
}

/**
 * Without a `person` the favourite is null, just as for a person who has not marked the film.
 */
function listed(data: Data, video: Video, person?: Person) {
  const ImageUrl = coverOf(data, video);
  return {
    ID: video.ID,
    Title: video.Title,
    UserCode: video.UserCode,
    PersonName: nameOf(data, video.UserCode),
    UploadDate: video.CreateDate,
    PlayCount: video.PlayCount,
    UserVideoFavouriteID: (person && video.favourites.get(person.UserCode)) ?? null,
    VideoDetail: ImageUrl ? { ImageUrl, ImageVideo: { ImgUrls: [{ Url: ImageUrl }] } } : null,
  };
}

/**
 * Plays, comments, likes and favourites of other users stay out of the answer. So does the bare
 * `picture`, whose full address goes out as `ImageUrl`.
 */
function detailed(data: Data, video: Video) {
  const { viewers: _viewers, comments: _comments, likedBy: _likedBy, ...told } = video;
  const { favourites: _favourites, picture: _picture, ...detail } = told;
  return {
    ...detail,
    ClassName: classes[video.ClassID - 1],
    PersonName: nameOf(data, video.UserCode),
    OutVideoDetail: {
      ImageUrl: coverOf(data, video) ?? '',
      ImageVideo: { VideoUrls: [{ Definition: 30, Url: filmAddress(video.FileID) }] },
    },
  };
}

const period = { StartDate: optional(date), EndDate: optional(date) };

/** A film can only be saved by the adviser to whom it belongs. */
function ownVideo(data: Data, ID: number, UserCode: string) {
  // The two refusals differ: one for an `ID` that finds nothing, one for a film of another user.
  const video = findVideo(data, ID) ?? refuse('视频不存在');
  return video.UserCode === UserCode ? video : refuse('只能修改自己上传的视频');
}

/**
 * A day that was not given is stored as null, not as undefined.
 */
const time = (value?: string) => (value ? isoTime(value) : null);

const folderList = (UserCode: string) => foldersOf(UserCode).map(({ ID, Name }) => ({ ID, Name }));

/** The academy's films: found, read, published and deleted. */
export const videoMethods: Methods = {
  /** Only what the signed-in user may watch, the latest first. */
  VideoByCondition: service(
    {
      Title: optional(text),
      PageCount: whole,
      PageSize: whole,
      IsPublish: optional(flag),
      LoginUserCode: optional(text),
      LoginPersonCode: optional(text),
      IsLoginUserFavorite: optional(flag),
      IsOwnVideo: optional(flag),
      LabelID: optional(id),
      ClassID: optional(id),
      FolderID: optional(id),
      ...period,
    },
    (asked, { data }) => {
      const { LoginUserCode = '', IsPublish, IsOwnVideo, LabelID, StartDate, EndDate } = asked;
      // Uses `find` and not `findPerson`, because a search without a known user is allowed;
      // `mayWatch` then decides without a person.
      const person = data.people.find(({ UserCode }) => UserCode === LoginUserCode);
      const isMeant = finder(asked.Title);
      // A condition that was not asked for lets every film pass. For `IsPublish` and `IsOwnVideo`
      // false is a condition too: `IsOwnVideo` false keeps only the films of others, whereas
      // `IsLoginUserFavorite` false filters nothing. Times are compared as text, which needs
      // `CreateDate` to have the form that `isoTime` gives; both ends of the period are included.
      const found = data.videos.filter(
        (video) =>
          mayWatch(video, person) &&
          isMeant(video.Title) &&
          (IsPublish === undefined || isPublished(video) === IsPublish) &&
          (IsOwnVideo === undefined || (video.UserCode === LoginUserCode) === IsOwnVideo) &&
          (!asked.IsLoginUserFavorite || video.favourites.has(LoginUserCode)) &&
          (!LabelID || video.VideoLabels.some((label) => label.LabelID === LabelID)) &&
          (!asked.ClassID || video.ClassID === asked.ClassID) &&
          (!asked.FolderID || video.FolderID === asked.FolderID) &&
          (!StartDate || isoTime(StartDate) <= video.CreateDate) &&
          (!EndDate || video.CreateDate <= isoTime(EndDate)),
      );
      // `RowCount` counts all hits, not just those on the page.
      return {
        RowCount: found.length,
        VideoList: page(found, asked.PageSize, asked.PageCount).map((video) =>
          listed(data, video, person),
        ),
      };
    },
  ),

  VideoByIDGet: service({ ID: id }, ({ ID }, { data }) => ({
    VideoDetail: detailed(data, findVideo(data, ID) ?? refuse('视频不存在')),
  })),

  /** Without an `ID` the film is new. */
  VideoCU: service(
    {
      ID: optional(whole),
      ChannelID: oneOf(1),
      FolderID: optional(whole),
      FileID: text,
      FileName: text,
      Title: text,
      Intro: text,
      ClassID: whole,
      UpLoadDate: date,
      UserCode: text,
      PersonCode: text,
      IsPublic: flag,
      Labels: list(record({ LabelID: whole, LabelName: text })),
      PlayStartDate: optional(date),
      PlayEndDate: optional(date),
      VideoAccessAuthoritys: list(
        record({ AccessOwnerTypeID: oneOf(6, 7, 8), AccessOwnerCode: optional(text) }),
      ),
      IsAllowDownload: flag,
      VideoRelateds: list(
        record({
          ID: optional(whole),
          RelateOwnerTypeID: oneOf(1),
          // A number passes as it is; anything else has to pass the check of `text`.
          RecordID: (value, name) => (typeof value === 'number' ? value : text(value, name)),
          DisplayName: optional(text),
        }),
      ),
    },
    (asked, { data }) => {
      // `ID` must not stay in `told`, or saving would write it over the film. `ChannelID` and
      // `PersonCode` are checked as input but not stored.
      const { ID, ChannelID: _channel, PersonCode: _person, UpLoadDate, Labels, ...told } = asked;
      // Called for its check alone; the person it finds is not needed.
      findPerson(data.people, told.UserCode);
      const stored = ID === undefined ? undefined : ownVideo(data, ID, told.UserCode);
      if (!data.films.get(told.FileID)?.isTranscoded) refuse('视频文件不存在或尚未转码');
      // Classes are numbered from 1: `ClassID` 1 reads `classes[0]`, and 0 or a number past the
      // end finds nothing and is refused.
      if (!classes[told.ClassID - 1]) refuse('视频分类不存在');
      const FolderID = told.FolderID ?? null;
      if (FolderID && !foldersOf(told.UserCode).some((folder) => folder.ID === FolderID))
        refuse('文件夹不存在');
      // `told` has to come first, so that the fields worked out here replace the raw ones of the
      // same name.
      const saved = {
        ...told,
        FolderID,
        // Another film has another cover.
        picture: stored?.FileID === told.FileID ? stored.picture : undefined,
        VideoLabels: Labels,
        PlayStartDate: time(told.PlayStartDate),
        PlayEndDate: time(told.PlayEndDate),
      };
      // Changes the stored object in place. `saved` has no `ID`, `CreateDate`, counts or marks, so
      // the film keeps its own; `UpLoadDate` matters for new films only.
      if (stored) return { ID: Object.assign(stored, saved).ID };
      const video: Video = {
        ...saved,
        ID: newId(),
        CreateDate: isoTime(UpLoadDate),
        PlayCount: 0,
        PlacetCount: 0,
        viewers: [],
        comments: [],
        likedBy: new Set(),
        favourites: new Map(),
      };
      data.videos.unshift(video);
      return { ID: video.ID };
    },
  ),

  VideoDelete: service({ ID: id }, ({ ID }, { data }) => {
    const video = findVideo(data, ID) ?? refuse('视频不存在');
    // Relies on `findVideo` returning the stored object itself. For a copy `indexOf` would give
    // -1, and `splice` would then take out the last film.
    data.videos.splice(data.videos.indexOf(video), 1);
  }),

  FolderByUserCode: service({ UserCode: text }, ({ UserCode }) => ({
    FolderList: folderList(UserCode),
  })),

  FolderByLoginUserCode: service(
    { LoginUserCode: text, PageSize: whole, PageCount: whole },
    ({ LoginUserCode, PageSize, PageCount }) => ({
      FolderList: page(folderList(LoginUserCode), PageSize, PageCount),
    }),
  ),
};
