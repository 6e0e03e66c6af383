export interface CourseVideo {
  Title: string;
  Url: string;
  /** In whole seconds. */
  Duration: number;
  IsPlayed: boolean;
}

export interface CourseChapter {
  Title: string;
  Videos?: CourseVideo[];
}

export interface Course {
  ID: number;
  Title: string;
  ImageUrl?: string;
  Labels?: { Name: string }[];
  Intro?: string;
  /** How many lessons it has. */
  VideoQty?: number;
  /** How many have learned from it. */
  Views?: number;
  /** In seconds. */
  TotalDuration?: number;
  PresenterName?: string;
  PresenterIntro?: string;
  /** On the host of pictures. */
  PresenterAvatarPath?: string;
  IsLiked?: boolean;
  IsCollected?: boolean;
  LikedQty?: number;
  Chapters?: CourseChapter[];
}

export interface CourseComment {
  UserName: string;
  /** On the host of pictures. */
  UserLogo?: string;
  Content: string;
  CreateDate: string;
}

/** The courses under one label; the server spells it so. */
export interface CourseCategory {
  Lable: { ID: number; Name: string };
  Courses?: { ID: number; Title: string }[];
}
