/*
 * Declares the server's course calls as typed functions, each bound by serviceCall to its method
 * name. Courses, categories and comments come back as unknown, so a caller has to put them through
 * a reader first, as fetchCourses does with readCourse.
 */
import { serviceCall } from '@/net/facade';

/**
 * These numbers are sent as SearchMethod, so renumbering them changes what is asked.
 */
export enum CourseSearch {
  all = 1,
  learned = 2,
  favourites = 3,
}

/**
 * Every field may be left out, so an empty object is a valid question.
 */
export interface CourseQuestion {
  UserCode?: string;
  Keywords?: string;
  SearchMethod?: CourseSearch;
}

/** Pages count from 0. */
export const courseGets = serviceCall<
  { TotalResults?: number; Courses?: unknown },
  CourseQuestion & { PageSize: number; PageNo: number; IsPublish: true }
>('CourseXSer.CourseGets');

export const courseGet = serviceCall<{ Course?: unknown }, { ID: number; UserCode?: string }>(
  'CourseXSer.CourseGet',
);

export const courseGroupByLableGets = serviceCall<
  { CourseCategorys?: unknown },
  { UserCode?: string }
>('CourseXSer.CourseGroupByLableGets');

/** Pages count from 0. */
export const courseCommentGets = serviceCall<
  { TotalResults?: number; Comments?: unknown },
  { CourseID: number; PageSize: number; PageNo: number }
>('CourseXSer.CourseCommentGets');

export const courseCommentSave = serviceCall<
  { ID?: number },
  { UserCode?: string; Content: string; CourseID: number }
>('CourseXSer.CourseCommentSave');

/**
 * favourite is 0 and therefore falsy: compare an AttentionType with undefined rather than testing
 * it for truth.
 */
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
