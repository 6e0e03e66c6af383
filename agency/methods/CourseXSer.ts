/*
 * Lists courses, shows them and keeps what users do with them. Plays, likes and favourites lie in
 * `data.courseMarks` as marks of user and course, while comments lie on the course itself. Reading
 * works out the counts and the user's own flags from the marks on each call, so nothing has to be
 * updated when a mark changes. What a user saves passes `attended` first, which finds both the
 * person and the course.
 */
import { labels, presenters } from '../courses/catalogue';
import type { Data } from '../data';
import { addPlay, findCourse, lessonsOf, toggle, type Course } from '../data/courses';
import { findPerson } from '../data/people';
import { finder } from '../data/search';
import { isoTime } from '../dates';
import { oneOf, optional, text, whole } from '../fields';
import { newId } from '../ids';
import { service, type Methods } from '../method';
import { page } from '../paging';
import { refuse } from '../refusal';
import { demoSettings } from '../settings';

/**
 * Values of `SearchMethod`. The third one allowed, 1, leads to all courses, as does leaving it
 * out.
 */
const LEARNED = 2;
const FAVOURITES = 3;
/**
 * The `AttentionType` of a favourite; the other one allowed, 1, stands for a like.
 */
const FAVOURITE = 0;

const total = (numbers: number[]) => numbers.reduce((sum, one) => sum + one, 0);

/**
 * The base has to end in a slash, because `URL` replaces whatever follows the last one: the view
 * `x` gives `/pics/x.jpg` on `/pics/`, but `/x.jpg` on `/pics`.
 */
const pictureOf = ({ view }: Course) =>
  view ? new URL(`${view}.jpg`, demoSettings().coursePictureUrl).href : '';

/** What lists tell of a course, as this user sees it. */
function listed({ people, courseMarks }: Data, course: Course, UserCode = '') {
  const presenter = findPerson(people, course.presenter);
  const ofCourse = ({ CourseID }: { CourseID: number }) => CourseID === course.ID;
  const isOwn = (mark: { UserCode: string }) => mark.UserCode === UserCode;
  const likes = courseMarks.likes.filter(ofCourse);
  // A set, so that a user counts once however often he plays: three plays by A and one by B add 2
  // to `Views`.
  const learners = new Set(courseMarks.plays.filter(ofCourse).map((play) => play.UserCode));
  const lessons = lessonsOf(course);
  return {
    ID: course.ID,
    Title: course.Title,
    ImageUrl: pictureOf(course),
    Labels: course.Labels,
    Intro: course.Intro,
    VideoQty: lessons.length,
    Views: course.views + learners.size,
    TotalDuration: total(lessons.map(({ Duration }) => Duration)),
    PresenterName: presenter.PersonName,
    PresenterIntro: presenters[course.presenter],
    PresenterAvatarPath: presenter.UserLogo,
    IsLiked: likes.some(isOwn),
    IsCollected: courseMarks.favourites.filter(ofCourse).some(isOwn),
    LikedQty: course.likes + likes.length,
  };
}

function detailed(data: Data, course: Course, UserCode = '') {
  // Addresses of the lessons that this user has played in this course. `IsPlayed` compares by
  // address, so changing the `Url` of a lesson loses its plays.
  const played = data.courseMarks.plays
    .filter((play) => play.CourseID === course.ID && play.UserCode === UserCode)
    .map(({ VideoUrl }) => VideoUrl);
  return {
    ...listed(data, course, UserCode),
    Chapters: course.Chapters.map(({ Title, Videos }) => ({
      Title,
      Videos: Videos.map((video) => ({ ...video, IsPlayed: played.includes(video.Url) })),
    })),
  };
}

/** Each course once, in the order of the user's marks. */
function marked(data: Data, marks: { UserCode: string; CourseID: number }[], UserCode = '') {
  const own = marks.filter((mark) => mark.UserCode === UserCode);
  // The set keeps the place where a course first appears: marks for 5, 2, 5 give 5, 2. The `!`
  // needs each mark to name an existing course, which is why the saving methods look up the course
  // before they mark it.
  return [...new Set(own.map(({ CourseID }) => CourseID))].map((ID) => findCourse(data, ID)!);
}

/**
 * The user's own lists follow the order of his marks, all courses that of the catalogue in
 * `data.courses`.
 */
function chosen(data: Data, method: number | undefined, UserCode?: string) {
  if (method === LEARNED) return marked(data, data.courseMarks.plays, UserCode);
  if (method === FAVOURITES) return marked(data, data.courseMarks.favourites, UserCode);
  return data.courses;
}

/**
 * A hit in the title or in the name of one label is enough.
 */
const isAbout = (course: Course, isMeant: ReturnType<typeof finder>) =>
  [course.Title, ...course.Labels.map(({ Name }) => Name)].some(isMeant);

/** The course, for somebody who is known here. */
function attended({ data }: { data: Data }, CourseID: number, UserCode: string) {
  // Only the check counts here; the person himself is not used.
  findPerson(data.people, UserCode);
  return findCourse(data, CourseID) ?? refuse('课程不存在');
}

const pages = { PageSize: whole, PageNo: whole };
const learner = { CourseID: whole, UserCode: text };

/** The academy's courses. Pages count from 0. */
export const CourseXSer: Methods = {
  CourseGets: service(
    {
      ...pages,
      IsPublish: oneOf(true),
      UserCode: optional(text),
      Keywords: optional(text),
      SearchMethod: optional(oneOf(1, LEARNED, FAVOURITES)),
    },
    ({ PageSize, PageNo, UserCode, Keywords, SearchMethod }, { data }) => {
      const isMeant = finder(Keywords);
      const found = chosen(data, SearchMethod, UserCode).filter((one) => isAbout(one, isMeant));
      // `page` counts from 1 and the request from 0, so `PageNo` 0 asks for page 1. `TotalResults`
      // is the number before paging.
      return {
        TotalResults: found.length,
        Courses: page(found, PageSize, PageNo + 1).map((one) => listed(data, one, UserCode)),
      };
    },
  ),

  CourseGet: service({ ID: whole, UserCode: optional(text) }, ({ ID, UserCode }, { data }) => ({
    Course: detailed(data, findCourse(data, ID) ?? refuse('课程不存在'), UserCode),
  })),

  /** A course stands under each of its labels. */
  CourseGroupByLableGets: service({ UserCode: optional(text) }, (_, { data }) => ({
    CourseCategorys: labels.map((Lable) => ({
      Lable,
      Courses: data.courses
        .filter(({ Labels }) => Labels.includes(Lable))
        .map(({ ID, Title }) => ({ ID, Title })),
    })),
  })),

  CourseCommentGets: service(
    { CourseID: whole, ...pages },
    ({ CourseID, PageSize, PageNo }, { data }) => {
      const { comments } = findCourse(data, CourseID) ?? refuse('课程不存在');
      return {
        TotalResults: comments.length,
        Comments: page(comments, PageSize, PageNo + 1).map(({ UserCode, ...comment }) => {
          // Comments store only the `UserCode`; name and picture are looked up on each reading, so
          // they follow changes to the person.
          const { PersonName, UserLogo } = findPerson(data.people, UserCode);
          return { ...comment, UserName: PersonName, UserLogo };
        }),
      };
    },
  ),

  CourseCommentSave: service(
    { ...learner, Content: text },
    ({ CourseID, UserCode, Content }, sandbox) => {
      const { comments } = attended(sandbox, CourseID, UserCode);
      if (!Content.trim()) refuse('请输入评论内容');
      const ID = newId();
      // The latest comes first, so it stands on page 0.
      comments.unshift({ ID, UserCode, CreateDate: isoTime(), Content });
      return { ID };
    },
  ),

  /** Sets the mark, or takes it back. */
  CourseAttentionSave: service(
    { ...learner, AttentionType: oneOf(FAVOURITE, 1) },
    ({ CourseID, UserCode, AttentionType }, sandbox) => {
      // Has to run before the marks are touched, so that no mark names an unknown user or course.
      attended(sandbox, CourseID, UserCode);
      const { favourites, likes } = sandbox.data.courseMarks;
      // The request does not say whether to set or to remove, so sending it twice ends where it
      // began.
      toggle(AttentionType === FAVOURITE ? favourites : likes, { UserCode, CourseID });
    },
  ),

  CourseVideoPlayRecordSave: service(
    { ...learner, VideoUrl: text },
    ({ CourseID, UserCode, VideoUrl }, sandbox) => {
      const lessons = lessonsOf(attended(sandbox, CourseID, UserCode));
      // Only a lesson of this very course can be marked as played.
      if (!lessons.some(({ Url }) => Url === VideoUrl)) refuse('课程里没有这个视频');
      addPlay(sandbox.data.courseMarks.plays, { UserCode, CourseID, VideoUrl });
    },
  ),
};
