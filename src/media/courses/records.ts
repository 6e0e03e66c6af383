import { listOrNone, number, record, text, word, yes, type Shaped } from '@/net/shapes';

const video = record(
  { Title: word, Url: word, IsPlayed: yes },
  /** In whole seconds. */
  { Duration: number },
);
export type CourseVideo = Shaped<typeof video>;

const chapter = record({ Title: word, Videos: listOrNone(video) });
export type CourseChapter = Shaped<typeof chapter>;

export const readCourse = record(
  {
    ID: number,
    Title: word,
    Labels: listOrNone(record({ Name: text })),
    IsLiked: yes,
    IsCollected: yes,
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
  UserName: word,
  /** On the host of pictures. */
  UserLogo: word,
  Content: word,
  CreateDate: word,
});
export type CourseComment = Shaped<typeof readComment>;

/** The courses under one label; the server spells it so. */
export const readCategory = record({
  Lable: record({ ID: number, Name: text }),
  Courses: listOrNone(record({ ID: number, Title: word })),
});
export type CourseCategory = Shaped<typeof readCategory>;
