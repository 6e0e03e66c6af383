import type { Data } from '../data';
import { findPerson } from '../data/people';
import { isOver, madeKey, publishedPosters } from '../data/posters';
import { isoTime } from '../dates';
import { list, oneOf, optional, record, text, whole, type Args } from '../fields';
import { newId } from '../ids';
import { service, type Methods } from '../method';
import { page } from '../paging';
import { refuse } from '../refusal';

/** Some screens know an adviser by the number of his person, others by that of the staff. */
function checkStaff({ people }: Data, UserCode: string, StaffCode: string) {
  const person = findPerson(people, UserCode);
  if (![person.PersonCode, person.StaffCode].includes(StaffCode)) refuse('员工信息不正确');
}

/** The published posters, and the own ones of this adviser. */
const postersOf = ({ ownPosters }: Data, UserCode: string) => [
  ...ownPosters.filter((one) => one.UserCode === UserCode),
  ...publishedPosters(),
];

const posterOfUser = { UserCode: text, StaffCode: text, PosterID: whole };

/** Makes all of them or none. One that was made before stays as it is. */
function make(data: Data, asked: Args<typeof posterOfUser>[]) {
  for (const { UserCode, StaffCode, PosterID } of asked) {
    checkStaff(data, UserCode, StaffCode);
    const posters = postersOf(data, UserCode);
    const poster = posters.find(({ ID }) => ID === PosterID) ?? refuse('海报不存在');
    // One that is still to come can be made ahead.
    if (isOver(poster)) refuse('海报已过期，无法生成');
  }
  for (const { UserCode, PosterID } of asked) {
    const key = madeKey(UserCode, PosterID);
    if (data.madePosters.has(key)) continue;
    data.madePosters.set(key, { IsShare: false, UserPosterCreateDate: isoTime() });
  }
}

export const posterMethods: Methods = {
  /** The posters that there are for an adviser, or those that `PosterUserCode` has made himself. */
  UserPosterListByUserCode: service(
    {
      UserCode: text,
      PosterUserCode: optional(text),
      PosterCategoryID: oneOf(1, 2, 3, 4, 5, 6, 7),
      PageSize: whole,
      PageCount: whole,
    },
    ({ UserCode, PosterUserCode = UserCode, PosterCategoryID, PageSize, PageCount }, { data }) => {
      findPerson(data.people, UserCode);
      const found = postersOf(data, PosterUserCode).filter(
        (one) => one.PosterCategoryID === PosterCategoryID,
      );
      return {
        RowCount: found.length,
        UserPosterList: page(found, PageSize, PageCount).map(
          ({ UserCode: _author, ...poster }) => ({
            ...poster,
            IsShare: null,
            UserPosterCreateDate: null,
            ...data.madePosters.get(madeKey(UserCode, poster.ID)),
          }),
        ),
      };
    },
  ),

  UserPosterBatchCreate: service(
    { UserPosters: list(record(posterOfUser)) },
    ({ UserPosters }, { data }) => make(data, UserPosters),
  ),

  UserPosterAdd: service(posterOfUser, (asked, { data }) => make(data, [asked])),

  /** Keeps a poster that an adviser has made himself; its picture was uploaded before. */
  PosterCU: service(
    {
      PosterCategoryID: oneOf(5),
      ImagePath: text,
      UserCode: text,
      StaffCode: text,
      Title: text,
      PlatFormID: oneOf(3),
    },
    ({ PlatFormID: _platform, StaffCode, ...poster }, { data }) => {
      checkStaff(data, poster.UserCode, StaffCode);
      if (!data.uploads.has(poster.ImagePath)) refuse('请先上传海报图片');
      const ID = newId();
      data.ownPosters.unshift({
        ...poster,
        ID,
        Summary: '',
        Remark: '',
        StartDate: null,
        EndDate: null,
        CreateDate: isoTime(),
      });
      return { ID };
    },
  ),
};
