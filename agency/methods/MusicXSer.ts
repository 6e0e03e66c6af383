/*
 * Searches the catalogue of tracks and keeps a record of what users downloaded. Records go into
 * data.musicDownloads and are read back from there. They hold just what the client sent, so the
 * intro, the uploader's name and the genres are looked up again when a page of records is shown.
 */
import { findPerson } from '../data/people';
import { finder } from '../data/search';
import { id, list, optional, text, whole } from '../fields';
import { service, type Methods } from '../method';
import { genres, tracks } from '../music/catalogue';
import { page } from '../paging';
import { refuse } from '../refusal';

const pages = { PageSize: whole, PageNo: whole };

const findTrack = (ID: number) => tracks.find((track) => track.ID === ID) ?? refuse('音乐不存在');

/** The music library. Pages count from 0. */
export const MusicXSer: Methods = {
  /** `Keywords` are looked for in the names of tracks and uploaders, `Labels` are genres. */
  MusicGets: service(
    { ...pages, Keywords: optional(text), Labels: optional(list(id)) },
    ({ PageSize, PageNo, Keywords, Labels }, { data }) => {
      // The search runs over the uploader's name as well, so the code of the uploader is exchanged
      // for the name before the keywords are tested. The line break keeps the two names from
      // running together into one word.
      const isMeant = finder(Keywords);
      // One shared genre is enough. Leaving Labels out means any genre, but an empty list matches
      // no track at all.
      const found = tracks
        .filter((track) => !Labels || track.Labels.some(({ ID }) => Labels.includes(ID)))
        .map(({ uploader, ...track }) => ({
          ...track,
          UserName: findPerson(data.people, uploader).PersonName,
        }))
        .filter((track) => isMeant(`${track.MusicName}\n${track.UserName}`));
      // The client counts pages from 0 and page() from 1, so PageNo 0 becomes page 1.
      return { TotalResults: found.length, Musics: page(found, PageSize, PageNo + 1) };
    },
  ),

  /** A track that was downloaded twice stands here twice. */
  MusicDownloadRecordGets: service(
    { ...pages, UserCode: text },
    ({ PageSize, PageNo, UserCode }, { data }) => {
      const own = data.musicDownloads.filter((one) => one.UserCode === UserCode);
      // Paging comes first, so only the records shown are joined with the catalogue. LabelName
      // gives way to the genres of exactly that name; a name that is no genre gives an empty
      // Labels list.
      const records = page(own, PageSize, PageNo + 1).map(({ LabelName, ...record }) => {
        const { Intro, uploader } = findTrack(record.MusicID);
        return {
          ...record,
          Intro,
          UserName: findPerson(data.people, uploader).PersonName,
          Labels: genres.filter(({ Name }) => Name === LabelName),
        };
      });
      return { TotalResults: own.length, MusicDownloadRecords: records };
    },
  ),

  MusicDownloadRecordSave: service(
    { MusicID: whole, MusicName: text, LabelName: text, MusicUrl: text, UserCode: text },
    (download, { data }) => {
      // The person found is not used; the call is here for the check alone, before anything is
      // saved.
      findPerson(data.people, download.UserCode);
      // The address must belong to a file of this very track, not just to some track.
      if (!findTrack(download.MusicID).MusicDetails.some(({ Url }) => Url === download.MusicUrl))
        refuse('音乐文件不存在');
      // Put in front, so that the first page of records shows the latest downloads.
      data.musicDownloads.unshift(download);
    },
  ),
};
