/*
 * Holds the state behind one course page: the course, the recommended courses, the comments and
 * the lesson that plays. Opening starts the requests, and the first load also picks a lesson.
 * Marks and played lessons are sent to the server first and entered in the loaded course only
 * after a reply, so the page does not run ahead of what was saved. These entries are made on
 * copies of the course. Closing clears or stops the three loaders.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Loading } from '@/components/load/Loading';
import { PagedList } from '@/components/load/PagedList';
import type { Page } from '@/navigation';
import { answerOf, Refused } from '@/net/answers';
import { Marking } from '../Marking';
import { fetchComments } from './fetchComments';
import { fetchCourses } from './fetchCourses';
import { readCourse, type Course, type CourseComment, type CourseVideo } from './records';
import { Attention, courseAttentionSave, courseGet, courseVideoPlayRecordSave } from './requests';

const RECOMMENDED = 4;
const CHANGE_FAILED = '访问接口出错，请稍后再试！';

/**
 * The keys are fields of a course, the values what the server calls the same mark; toggle uses one
 * key for both.
 */
const attention = { IsCollected: Attention.favourite, IsLiked: Attention.like };
type Mark = keyof typeof attention;

/** One course, what is said of it, and which of its lessons plays. */
export class CourseDetailStore {
  /** None before the course is there, or when it has none. */
  lesson?: CourseVideo = undefined;
  readonly detail = new Loading(
    (signal) => this.fetchDetail(signal),
    undefined,
    '访问数据出错，请稍后再试！',
  );
  readonly recommended: Loading<readonly Course[]>;
  readonly comments = new PagedList<CourseComment>((page, signal) =>
    fetchComments(this.CourseID, page, signal),
  );
  private readonly marking: Record<Mark, Marking>;
  /** The addresses of lessons that the server is being told of. */
  private readonly saving = new Set<string>();

  constructor(
    private readonly CourseID: number,
    private readonly UserCode: string,
    private readonly given?: readonly Course[],
    private readonly page?: Page | null,
  ) {
    this.marking = {
      IsCollected: new Marking('收藏', CHANGE_FAILED, page),
      IsLiked: new Marking('点赞', CHANGE_FAILED, page),
    };
    // Made here and not beside the other fields because it takes the given courses as a value,
    // while those read the constructor's parameters only inside functions that run later.
    this.recommended = new Loading<readonly Course[]>(
      (signal) => this.fetchRecommended(signal),
      given,
      '访问推荐课程数据出错，请检查网络是否正常！',
    );
    // Binding lets the page pass methods on without their object, as it does with close. The
    // lesson is watched by reference only, and the loaders and fixed values are left out. Private
    // names have to be listed in the type argument to be accepted as keys.
    makeAutoObservable<this, 'marking' | 'saving' | 'CourseID' | 'UserCode' | 'given' | 'page'>(
      this,
      {
        lesson: observableRef,
        detail: false,
        recommended: false,
        comments: false,
        marking: false,
        saving: false,
        CourseID: false,
        UserCode: false,
        given: false,
        page: false,
      },
      { autoBind: true },
    );
  }

  open() {
    void this.load();
    void this.comments.reload();
    // An empty list counts as given too, so only a missing one is looked for.
    if (!this.given) void this.recommended.reload();
  }

  /** Nothing begins to play any more, and what is still on its way ends. */
  close() {
    this.detail.clear();
    this.recommended.clear();
    this.comments.stop();
  }

  /** Also when the user comes back: he may have marked or played it on another page. */
  async load() {
    await this.detail.reload();
    // A lesson that was already chosen stays, so a reload does not throw the user back to the
    // first one.
    const first = this.detail.result?.Chapters[0]?.Videos[0];
    if (first && !this.lesson) this.play(first);
  }

  play(lesson: CourseVideo) {
    this.lesson = lesson;
  }

  /** A lesson counts as played once its film is there. */
  async savePlay() {
    const VideoUrl = this.lesson?.Url;
    const lessons = this.detail.result?.Chapters.flatMap(({ Videos }) => Videos) ?? [];
    const isPlayed = lessons.some(({ Url, IsPlayed }) => IsPlayed && Url === VideoUrl);
    // Three cases need no request: the course already says played, there is no address, or the
    // same address is on its way. The set covers the time between sending and the entry below,
    // when IsPlayed is still unset.
    if (isPlayed || !VideoUrl || this.saving.has(VideoUrl)) return;
    this.saving.add(VideoUrl);
    const { CourseID, UserCode } = this;
    const reply = await new GuardedCall(this.page).run(
      () => courseVideoPlayRecordSave({ CourseID, VideoUrl, UserCode }),
      { change: '保存学习记录', failure: CHANGE_FAILED },
    );
    // Without a reply the lesson stays unplayed and its address is free again, so the next call
    // tries once more.
    this.saving.delete(VideoUrl);
    if (reply) this.detail.edit((course) => withPlayed(course, VideoUrl));
  }

  /** Sets the mark, or takes it back. */
  async toggle(mark: Mark) {
    const course = this.detail.result;
    if (!course) return;
    // The wish is fixed before anything is sent; a mark that is not known counts as unset and
    // becomes true.
    const isSet = !course[mark];
    const { CourseID, UserCode } = this;
    const wish = { CourseID, AttentionType: attention[mark], UserCode };
    const save = () => courseAttentionSave(wish);
    // Asks the server afresh whether the mark already is as wished. A differing mark and a failed
    // request both give undefined.
    const find = async () => {
      const now = await this.fetchDetail().catch(() => undefined);
      return now?.[mark] === isSet ? {} : undefined;
    };
    const reply = await this.marking[mark].run({ ...wish, isSet }, save, find);
    // The edit starts from the course as known now, not from the one read before the wait, so a
    // reload in between is not undone.
    if (reply) this.detail.edit((known) => withMark(known, mark, isSet));
  }

  private async fetchDetail(wanted?: AbortSignal) {
    const { CourseID: ID, UserCode } = this;
    // The loader's signal goes first; find passes none and gets the one from answerOf.
    const { Course } = await answerOf((signal) => courseGet({ ID, UserCode }, wanted ?? signal));
    const course = readCourse(Course);
    // Thrown so that an unreadable course ends as a failure and not as an empty result.
    if (!course) throw new Refused('查无此课程数据，请稍后再试');
    return course;
  }

  private async fetchRecommended(signal: AbortSignal) {
    return (await fetchCourses({ UserCode: this.UserCode }, 1, signal, RECOMMENDED)).rows;
  }
}

/**
 * Every lesson with this address is marked, in whichever chapter it stands; the others keep their
 * objects.
 */
const withPlayed = (course: Course, url: string): Course => ({
  ...course,
  Chapters: course.Chapters.map((chapter) => ({
    ...chapter,
    Videos: chapter.Videos.map((one) => (one.Url === url ? { ...one, IsPlayed: true } : one)),
  })),
});

function withMark(course: Course, mark: Mark, isSet: boolean): Course {
  // The count moves only if the like really changes. With 7 likes and IsLiked false, setting it
  // gives 8; if a reload has already brought IsLiked true and 8, it stays 8. Keeping a course does
  // not touch the count, and an unknown count stays unknown.
  const change = mark === 'IsLiked' && course.IsLiked !== isSet ? (isSet ? 1 : -1) : 0;
  const { LikedQty } = course;
  return {
    ...course,
    [mark]: isSet,
    LikedQty: LikedQty === undefined ? LikedQty : LikedQty + change,
  };
}
