import { courses as toldCourses, labels, presenters, remarks } from '../courses/catalogue';
import { moment } from '../dates';
import { lengthOf } from '../films/camera';
import { films } from '../films/catalogue';
import { filmAddress } from '../films/service';
import { newId } from '../ids';
import type { Data } from '.';
import { colleagues } from './colleagues';

interface Lesson {
  Title: string;
  Url: string;
  Duration: number;
}

/** A course of the academy. */
export interface Course {
  ID: number;
  Title: string;
  /** Its picture, a view of the picture library. */
  view?: string;
  Labels: typeof labels;
  Intro: string;
  Chapters: { Title: string; Videos: Lesson[] }[];
  /** The user code of who teaches it. */
  presenter: string;
  /** Learners and likes of those who are not kept by name. */
  views: number;
  likes: number;
  /** The latest first. */
  comments: { ID: number; UserCode: string; CreateDate: string; Content: string }[];
}

interface Mark {
  UserCode: string;
  CourseID: number;
}
interface Play extends Mark {
  VideoUrl: string;
}

export const findCourse = ({ courses }: Data, ID: number) => courses.find((one) => one.ID === ID);

export const lessonsOf = ({ Chapters }: Course) => Chapters.flatMap(({ Videos }) => Videos);

/** Each lesson of a course plays another film, since learners tell lessons by their addresses. */
function lesson(Title: string, place: number): Lesson {
  const film = films[place % films.length]!;
  return { Title, Url: filmAddress(film.id), Duration: Math.floor(lengthOf(film.shots.length)) };
}

/** Those who teach don't write under courses. */
const staff = colleagues().filter(({ UserCode }) => !presenters[UserCode]);

const comments = (count: number, from: number): Course['comments'] =>
  Array.from({ length: count }, (_, index) => ({
    ID: newId(),
    UserCode: staff[(from * 5 + index) % staff.length]!.UserCode,
    CreateDate: moment(-1 - Math.floor(index / 2), `${18 - (index % 2) * 7}:${15 + (index % 40)}`),
    Content: remarks[(from * 3 + index) % remarks.length]!,
  }));

const POPULAR = '三句话问清需求';

function course(told: (typeof toldCourses)[number], index: number): Course {
  const first = films.findIndex(({ shots }) => shots.some(({ view }) => view === told.view));
  let place = Math.max(first, 0);
  const isPopular = told.title === POPULAR;
  const isTaught = told.chapters.some(({ lessons }) => lessons.length > 0);
  const views = isPopular ? 1286 : isTaught ? 40 + ((index * 137) % 900) : 0;
  return {
    ID: 6001 + index,
    Title: told.title,
    view: told.view,
    Labels: labels.filter(({ Name }) => told.labels.includes(Name)),
    Intro: told.intro,
    Chapters: told.chapters.map(({ title, lessons }) => ({
      Title: title,
      Videos: lessons.map((name) => lesson(name, place++)),
    })),
    presenter: told.presenter,
    views,
    likes: Math.round(views / (4 + (index % 7))),
    comments: comments(isPopular ? 40 : isTaught ? index % 6 : 0, index),
  };
}

/** Those with the most learners first. */
export const courses = () =>
  toldCourses.map(course).toSorted((one, other) => other.views - one.views);

/** What advisers have learned and marked, the latest first. */
export function courseMarks() {
  const all = courses();
  const marked = (UserCode: string, ...titles: string[]): Mark[] =>
    all
      .filter(({ Title }) => titles.length === 0 || titles.includes(Title))
      .map(({ ID }) => ({ UserCode, CourseID: ID }));
  const played = (lessons: number, marks: Mark[]): Play[] =>
    marks.flatMap((mark) =>
      lessonsOf(all.find(({ ID }) => ID === mark.CourseID)!)
        .slice(0, lessons)
        .map(({ Url }) => ({ ...mark, VideoUrl: Url })),
    );
  return {
    plays: [
      ...played(4, marked('200001', POPULAR, '申根签证入门', '瑞士火车旅行', '退票和改签')),
      ...played(1, marked('200003')),
    ],
    favourites: [...marked('200001', POPULAR, '关西赏枫', '境外紧急求助'), ...marked('200003')],
    likes: marked('200001', POPULAR, '瑞士火车旅行'),
  };
}

const isSame = (one: Mark) => (other: Mark) =>
  one.UserCode === other.UserCode && one.CourseID === other.CourseID;

/** Sets the mark, or takes it back. */
export function toggle(marks: Mark[], mark: Mark) {
  const place = marks.findIndex(isSame(mark));
  if (place >= 0) marks.splice(place, 1);
  else marks.unshift(mark);
}

/** A lesson that is played again counts as the latest one. */
export function addPlay(plays: Play[], play: Play) {
  const isPlay = isSame(play);
  const place = plays.findIndex((one) => isPlay(one) && one.VideoUrl === play.VideoUrl);
  if (place >= 0) plays.splice(place, 1);
  plays.unshift(play);
}
