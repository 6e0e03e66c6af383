import { serviceCall } from '../../net/facade';
import type { Course, CourseCategory, CourseComment } from './records';

export enum CourseSearch {
  all = 1,
  learned = 2,
  favourites = 3,
}

/** Pages count from 0. */
export const courseGets = serviceCall<
  { TotalResults?: number; Courses?: Course[] },
  {
    PageSize: number;
    PageNo: number;
    IsPublish: true;
    UserCode?: string;
    Keywords?: string;
    SearchMethod?: CourseSearch;
  }
>('CourseXSer.CourseGets');

export const courseGet = serviceCall<{ Course?: Course }, { ID: number; UserCode?: string }>(
  'CourseXSer.CourseGet',
);

export const courseGroupByLableGets = serviceCall<
  { CourseCategorys?: CourseCategory[] },
  { UserCode?: string }
>('CourseXSer.CourseGroupByLableGets');

/** Pages count from 0. */
export const courseCommentGets = serviceCall<
  { TotalResults?: number; Comments?: CourseComment[] },
  { CourseID: number; PageSize: 30; PageNo: number }
>('CourseXSer.CourseCommentGets');

export const courseCommentSave = serviceCall<
  { ID?: number },
  { UserCode?: string; Content: string; CourseID: number }
>('CourseXSer.CourseCommentSave');

export enum Attention {
  favourite = 0,
  like = 1,
}

/** Sets the mark, or takes it back. */
export const courseAttentionSave = serviceCall<
  object,
  { CourseID: number; AttentionType: Attention; UserCode?: string }
>('CourseXSer.CourseAttentionSave');

export const courseVideoPlayRecordSave = serviceCall<
  object,
  { CourseID: number; VideoUrl: string; UserCode?: string }
>('CourseXSer.CourseVideoPlayRecordSave');
