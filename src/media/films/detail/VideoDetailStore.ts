/*
 * Holds what is known of one film and sends the adviser's changes to it. Opening finds the account
 * first, because the requests carry its codes, then reports a play and loads the record, the vote,
 * the viewers and the comments side by side. Likes, favourites, comments and deletions each come
 * with a way to look up on the server whether the change is there, and the state here follows only
 * after a reply. Title, cover and favourite are also written into the record the page was opened
 * with, which lists share. Comment texts not yet sent live outside the store and so outlast it.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { joined, sure } from '@/components/load/Change';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Loading } from '@/components/load/Loading';
import { Toast } from '@/components/Toast';
import type { Page } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { answerOf } from '@/net/answers';
import type { StaffAccount } from '@/net/records';
import { Alert } from '@/platform/Alert';
import { settings } from '@/settings';
import { Marking } from '../../Marking';
import { Unsaved } from '../../Unsaved';
import { playedAddress } from '../addresses';
import { adviserCodes } from '../adviserCodes';
import type { VideoComment, VideoDetail, VideoListItem, VideoPlayRecord } from '../records';
import {
  Change,
  checkVideoVote,
  videoByCondition,
  videoByIDGet,
  videoCommentAdd,
  videoCommentByVideoID,
  videoDelete,
  videoFavouriteCD,
  videoPlayAdd,
  videoPlayByVideoID,
  videoVoteAdd,
} from '../requests';
import { downloadFilm } from './downloadFilm';
import { withFaces } from './people';

/**
 * Viewers and comments are asked for once with this size and no further page, so their counts are
 * those of the records loaded.
 */
const PageSize = 100;
const CHANGE_FAILED = '操作失败，请稍后重试！';

/** A row of a list lacks most of it. */
type KnownDetail = Partial<VideoDetail> & Pick<VideoDetail, 'ID'>;

/**
 * One for the whole module: a store lasts as long as its page, but the text must still be there
 * when the film is opened again.
 */
const unsavedComments = new Unsaved<string>();

/**
 * One film, with those who watched it and what they say. Changes go on when the adviser leaves the
 * page, and he still hears of those that failed.
 */
export class VideoDetailStore {
  /**
   * Observed by reference alone, so a change must put a new object here; writing into the present
   * one would redraw nothing.
   */
  videoDetail: KnownDetail;
  /** The film's address; none before the whole record is there, or when it has none. */
  videoUrl = '';
  /** Whether the adviser keeps the film, and the record that says so. */
  isCollect: boolean;
  /**
   * Needed to take the film out of the favourites again; null while he doesn't keep it.
   */
  UserVideoFavouriteID: number | null;
  /** Whether he likes it. */
  Flag = false;
  /** What the server said of an earlier visit is out of date. */
  private hasVoted = false;
  userInfo?: StaffAccount = undefined;
  /** Per cent of the film that are downloaded; 0 while nothing is. */
  progressNum = 0;

  readonly detail = new Loading((signal) => this.fetchDetail(signal));
  readonly plays = new Loading((signal) => this.fetchPlays(signal), undefined, '播放记录加载失败');
  readonly comments = new Loading(
    (signal) => this.fetchComments(signal),
    undefined,
    '评论加载失败',
  );
  private readonly vote: Marking;
  private readonly favourite: Marking;
  /**
   * Deletion and download have a call each, so that whether one is running says nothing about the
   * other.
   */
  private readonly deletion: GuardedCall;
  private readonly download: GuardedCall;

  constructor(
    /** Lists show the same record, and follow what changes in it. */
    private readonly opened: VideoListItem | VideoDetail,
    private readonly page?: Page | null,
  ) {
    this.vote = new Marking('点赞', CHANGE_FAILED, page);
    this.favourite = new Marking('收藏', CHANGE_FAILED, page);
    this.deletion = new GuardedCall(page);
    this.download = new GuardedCall(page);
    this.videoDetail = opened;
    this.UserVideoFavouriteID = opened.UserVideoFavouriteID ?? null;
    // Null and 0 both mean that the film is not kept: Number(null) is 0, whereas a record 57 gives
    // true.
    this.isCollect = Number(this.UserVideoFavouriteID) > 0;
    // Private fields have to be named in the type argument before they can be excluded here.
    // Binding lets methods such as close or VideoCommentAdd be passed on as plain functions. The
    // unsaved comment stays a plain getter, which reads the shared texts anew each time.
    makeAutoObservable<this, 'opened' | 'page' | 'vote' | 'favourite' | 'deletion' | 'download'>(
      this,
      {
        videoDetail: observableRef,
        userInfo: observableRef,
        detail: false,
        plays: false,
        comments: false,
        unsavedComment: false,
        opened: false,
        page: false,
        vote: false,
        favourite: false,
        deletion: false,
        download: false,
      },
      { autoBind: true },
    );
  }

  /** Only a whole record can be edited. */
  get isOwn() {
    // Without the check for a code, a film with none and an account that could not be read would
    // match as undefined on both sides.
    const { UserCode } = this.videoDetail;
    return !!this.detail.result && !!UserCode && UserCode === this.userInfo?.UserCode;
  }

  get totalVideoPlays(): readonly VideoPlayRecord[] {
    return this.plays.result ?? [];
  }
  get VideoPlays() {
    // The first five in the order of the answer, while the comments below show their last two.
    return this.totalVideoPlays.slice(0, 5);
  }
  get totalVideoComments(): readonly VideoComment[] {
    return this.comments.result ?? [];
  }
  get VideoComments() {
    return this.totalVideoComments.slice(-2);
  }

  async open() {
    // Everything after this reads the account through viewer, so it has to come first. If it can't
    // be read, the requests go out without its codes.
    const userInfo = await AccountInfo.getAsyncUserInfo().catch(() => undefined);
    runInAction(() => (this.userInfo = userInfo));
    // The play is reported even if the page has closed in the meantime; loading is spared then, as
    // nobody would see it.
    void this._VideoPlayAdd();
    if (!this.page?.closed) this.load();
  }

  /** What the page still waits for ends with it. */
  close() {
    this.detail.clear();
    this.plays.clear();
    this.comments.clear();
  }

  /** Whoever tries again lacks more than the film. */
  load() {
    void this.VideoByIDGet();
    void this.CheckVideoVote();
    void this.plays.reload();
    void this.comments.reload();
  }

  private get viewer() {
    const { UserCode, PersonCode } = this.userInfo ?? {};
    return { VideoID: this.opened.ID, UserCode, PersonCode };
  }

  private get voter() {
    const { VideoID, UserCode: VoterUserCode } = this.viewer;
    return { VideoID, VoterUserCode, VoteTypeID: 1 } as const;
  }

  private async _VideoPlayAdd() {
    const reply = await answerOf(() => videoPlayAdd(this.viewer)).catch(() => undefined);
    // Counted here only once the server has answered; a play that could not be reported changes
    // nothing and is not mentioned to the adviser.
    if (reply) this.count('PlayCount', 1);
  }

  private count(what: 'PlayCount' | 'PlacetCount', change: 1 | -1) {
    const count = this.videoDetail[what];
    // A count that the record lacks stays unknown instead of starting at 0: 41 becomes 42,
    // undefined stays undefined.
    if (count !== undefined) this.videoDetail = { ...this.videoDetail, [what]: count + change };
  }

  VideoByIDGet() {
    return this.detail.reload();
  }

  private async fetchDetail(signal: AbortSignal) {
    const { ID } = this.opened;
    const { VideoDetail } = await answerOf(() => videoByIDGet({ ID }, signal));
    // Shown before it is returned, so the record and the address are in place by the time that
    // detail has its result. An answer without a record leaves what was known before.
    if (VideoDetail) this.show(VideoDetail);
    return VideoDetail ?? null;
  }

  private show(videoDetail: VideoDetail) {
    this.videoDetail = videoDetail;
    // A record without a playable address does not take away one found earlier.
    this.videoUrl = playedAddress(videoDetail) ?? this.videoUrl;
    const ImageUrl = videoDetail.OutVideoDetail?.ImageUrl;
    // Writes into the very object that the list holds. An empty or missing cover adds nothing,
    // since Object.assign passes over values without fields of their own, so the row keeps the
    // cover it had.
    Object.assign(
      this.opened,
      { Title: videoDetail.Title },
      ImageUrl && { VideoDetail: { ImageUrl } },
    );
  }

  private async fetchPlays(signal: AbortSignal) {
    const request = { VideoID: this.opened.ID, PageSize } as const;
    return withFaces((await answerOf(() => videoPlayByVideoID(request, signal))).VideoPlays);
  }

  /**
   * Loading passes the signal that ends with the page. The lookup after sending a comment passes
   * none and gets the one of answerOf, so it goes on after the page has closed.
   */
  private async fetchComments(wanted?: AbortSignal) {
    const request = { VideoID: this.opened.ID, PageSize } as const;
    const { VideoComments } = await answerOf((signal) =>
      videoCommentByVideoID(request, wanted ?? signal),
    );
    return withFaces(VideoComments);
  }

  private async CheckVideoVote() {
    const reply = await this.askForVote();
    // If he tapped while this question was on its way, the answer may describe the state before
    // the tap and is dropped.
    if (reply && !this.hasVoted) runInAction(() => (this.Flag = !!reply.Flag));
  }

  private askForVote() {
    const request = { ...this.voter, IP: settings.voterAddress };
    // A failed question gives undefined, which must be told apart from a Flag that is false.
    return answerOf(() => checkVideoVote(request)).catch(() => undefined);
  }

  async setVideoVote() {
    // Set before anything is sent, so that a check still under way can no longer overwrite the
    // outcome.
    this.hasVoted = true;
    const isLiked = !this.Flag;
    const request = { ...this.voter, Action: isLiked ? Change.add : Change.remove };
    // Looks whether the server already has the wanted state. No answer equals neither true nor
    // false and so counts as not found.
    const find = async () => ((await this.askForVote())?.Flag === isLiked ? {} : undefined);
    const reply = await this.vote.run(request, () => videoVoteAdd(request), find);
    if (!reply) return;
    // Flag and count move together and only after a reply, so a failed vote leaves both as they
    // were.
    runInAction(() => (this.Flag = isLiked));
    this.count('PlacetCount', isLiked ? 1 : -1);
  }

  async collectEvent() {
    const isCollect = !this.isCollect;
    // Adding has no record yet and sends null; removing names the record to be removed.
    const request = isCollect
      ? { ...this.viewer, Action: Change.add, ID: null }
      : { ...this.viewer, Action: Change.remove, ID: this.UserVideoFavouriteID };
    const find = async () => {
      const ID = await this.askForFavourite();
      // Compares what is there with what was wanted. When adding, 57 gives { ID: 57 } and 0 gives
      // nothing; when removing, 0 is the success. Undefined means unknown and never counts as
      // done.
      return ID !== undefined && ID > 0 === isCollect ? { ID } : undefined;
    };
    const reply = await this.favourite.run(request, () => videoFavouriteCD(request), find);
    if (reply) this.keep(isCollect, (isCollect && reply.ID) || null);
  }

  /** The record that says that he keeps the film, or 0; nothing when it cannot be known. */
  private async askForFavourite() {
    // Searches his favourites by title, which narrows the answer but may fit several films; the ID
    // then decides.
    const query = { IsLoginUserFavorite: true, ...adviserCodes(this.viewer) };
    const { Title } = this.videoDetail;
    const reply = await answerOf(() =>
      videoByCondition({ ...query, Title, PageCount: 1, PageSize }),
    ).catch(() => undefined);
    const kept = reply?.VideoList?.find(({ ID }) => ID === this.opened.ID);
    // Three outcomes: undefined if the question failed, 0 if the film is not among the favourites
    // found, otherwise the number of the record.
    return reply && (kept?.UserVideoFavouriteID ?? 0);
  }

  private keep(isCollect: boolean, ID: number | null) {
    this.isCollect = isCollect;
    this.UserVideoFavouriteID = ID;
    // The list's record has to follow too, as a store opened later from the same row starts from
    // it.
    this.opened.UserVideoFavouriteID = ID;
  }

  private get commentKey() {
    const { UserCode, VideoID } = this.viewer;
    // The account is part of the key, so two advisers using one device don't find each other's
    // texts: A and film 12 give "A 12".
    return `${UserCode} ${VideoID}`;
  }

  get unsavedComment() {
    return unsavedComments.of(this.commentKey);
  }

  async VideoCommentAdd(Content: string) {
    // Taken before sending, as find needs the state from before the comment to compare with.
    const { result: earlier } = this.comments;
    const isSame = (one: VideoComment) =>
      one.UserCode === this.userInfo?.UserCode && one.Content === Content;
    const save = async () => {
      const reply = await videoCommentAdd({ ...this.viewer, Content });
      // A reply with neither a number nor a message says nothing about the outcome and is passed
      // on as null.
      return reply?.ID || reply?.Msg ? reply : null;
    };
    const find = async () => {
      // He may have said the same before.
      if (!earlier) return undefined;
      // Counts equal comments of his before and after: from one to two means that this one was
      // stored, still one means that it was not. Merely finding the text would mistake an older
      // comment for the new one.
      const now = await this.fetchComments();
      return now.filter(isSame).length > earlier.filter(isSame).length ? {} : undefined;
    };
    const saveOnce = () =>
      unsavedComments.keepUnless(
        () => sure(save, find),
        this.commentKey,
        () => Content,
      );
    const reply = await new GuardedCall(this.page).run(saveOnce, {
      change: '发表评论',
      failure: '评论发表失败，请稍后重试！',
    });
    if (!reply) return;
    // The success is told even after the page has closed, but the comments are loaded again only
    // for an open one.
    if (!this.page?.closed) void this.comments.reload();
    Alert.alert('发表评论成功', undefined, [{ text: '确定' }]);
  }

  /** Answers whether the film is gone. */
  async delectVideo() {
    // A second tap gets false at once, so the page neither refreshes the list nor closes twice for
    // one deletion.
    if (this.deletion.isRunning) return false;
    const { ID } = this.opened;
    const find = async () => {
      const reply = await videoByIDGet({ ID });
      // A reply without a record shows that the film is gone; no reply at all shows nothing and
      // must not pass for a deletion.
      return reply && !reply.VideoDetail ? {} : undefined;
    };
    const remove = () => sure<object>(() => videoDelete({ ID }), find);
    // The key depends on the film alone, so it is the same from whichever store the deletion is
    // asked for.
    const reply = await this.deletion.run(() => joined(`${ID} is deleted`, remove), {
      change: '删除视频',
      loading: '视频删除中',
      failure: '视频删除失败，稍后重试！',
    });
    if (reply) Toast.info('视频删除成功');
    return !!reply;
  }

  async downVideo() {
    // Nothing happens before the address is known or while a download of this store is running.
    if (!this.videoUrl || this.download.isRunning) return;
    await downloadFilm(this.download, this.videoUrl, this.videoDetail.Title ?? '', this.progress);
    this.progress(0);
  }

  private progress(part: number) {
    // Rounded down, so that 100 appears only when the whole is there: 0.999 gives 99.
    this.progressNum = Math.floor(part * 100);
  }
}
