import { flag, listOrNone, number, or, record, text, type Shaped } from '@/net/shapes';

const words = or(text, '');
const isSet = or(flag, false);

const video = record(
  { Title: words, Url: words, IsPlayed: isSet },
  /** In whole seconds. */
  { Duration: number },
);
export type CourseVideo = Shaped<typeof video>;

const chapter = record({ Title: words, Videos: listOrNone(video) });
export type CourseChapter = Shaped<typeof chapter>;

export const readCourse = record(
  {
    ID: number,
    Title: words,
    Labels: listOrNone(record({ Name: text })),
    IsLiked: isSet,
    IsCollected: isSet,
    /** Only the course's own page gets them. */
    Chapters: listOrNone(chapter),
  },
  {
    ImageUrl: text,
    Intro: text,
    /** How many lessons it has. */
    VideoQty: number,
    /** How many have learned from it. */
    Views: number,
    PresenterName: text,
    PresenterIntro: text,
    /** On the host of pictures. */
    PresenterAvatarPath: text,
    LikedQty: number,
  },
);
export type Course = Shaped<typeof readCourse>;

export const readComment = record({
  UserName: words,
  /** On the host of pictures. */
  UserLogo: words,
  Content: words,
  CreateDate: words,
});
export type CourseComment = Shaped<typeof readComment>;

/** The courses under one label; the server spells it so. */
export const readCategory = record({
  Lable: record({ ID: number, Name: text }),
  Courses: listOrNone(record({ ID: number, Title: words })),
});
export type CourseCategory = Shaped<typeof readCategory>;
