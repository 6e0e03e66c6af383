import dayjs, { type Dayjs } from 'dayjs';
import { makeAutoObservable, observableRef, runInAction, when } from 'mobx';
import { Loading } from '@/components/load/Loading';
import { showTime, timeInChina } from '@/i18n/times';
import type { StaffAccount } from '@/net/records';
import { releaseFilm, type ChosenFilm } from '@/platform/films';
import { settings } from '@/settings';
import { Unsaved } from '../../Unsaved';
import { playedAddress } from '../addresses';
import { fetchHotLabels } from '../hotLabels';
import {
  filmClasses,
  type TicketFile,
  type VideoDetail,
  type FilmFolder,
  type FilmLabel,
  type VideoSaveRequest,
} from '../records';
import { fileInfoBasic, folderByUserCode } from '../requests';
import { accessOf, audienceOf, type Audience, type AudienceGroup } from './audience';
import { Publishing } from './Publishing';
import { recordOf, relatedOf, type TicketOrder } from './orderTexts';
import { limitText, storedFields } from './storedFilm';

/** The choice "不选择" among the folders. */
export const NO_FOLDER = -1;

export const categorys = filmClasses.map((label, index) => ({ value: index + 1, label }));

export interface UploadProps {
  /** A chosen film, or with `isEdit` one that was published before. */
  VideoInfo: ChosenFilm | VideoDetail;
  UserInfo: StaffAccount;
  isEdit?: boolean;
}

const unsavedTexts = new Unsaved<Pick<VideoUploadStore, 'videoTitle' | 'videoDescribe'>>();

/** What the adviser says about a film. What he leaves as it was is saved as it was. */
export class VideoUploadStore {
  videoTitle = '';
  videoDescribe = '';
  category: { value: number; label: string } = categorys[0]!;
  canDown = true;
  audience: Audience = audienceOf();
  /** Whether it may be played at any time. */
  allTimePlayer = true;
  startDate?: Dayjs = dayjs(timeInChina());
  endDate?: Dayjs = dayjs(timeInChina()).add(1, 'day');
  /** The adviser's choice; before it, the stored folder or the first one. */
  folderID?: number = undefined;
  /** Of the labels that are chosen. */
  labelIDs: readonly number[] = [];
  readonly hotLabels = new Loading(async () =>
    (await fetchHotLabels()).map(({ id, name }): FilmLabel => ({ LabelID: id, LabelName: name })),
  );

  readonly folders = new Loading(
    () => folderByUserCode({ UserCode: this.userInfo.UserCode }),
    undefined,
    '文件夹加载失败',
  );

  selectTicketOrder: readonly TicketOrder[] = [];
  openTicketOrder = false;
  ticketOrderNr = '';
  readonly ticketOrders = new Loading<{ FileInfos?: TicketFile[] }>((signal) =>
    fileInfoBasic({ FileStatus: 'B', Condition: this.ticketOrderNr }, signal),
  );
  /** Whether a search has ever found something. */
  private hasFoundOrders = false;

  /** To be uploaded; none while a film that was published before keeps its file. */
  film?: ChosenFilm = undefined;
  /** Something was entered that is not published. */
  isEdited = false;
  isPublishing = false;
  private readonly stored?: VideoDetail;
  private readonly userInfo: StaffAccount;
  readonly publishing = new Publishing();

  constructor({ VideoInfo, UserInfo, isEdit }: UploadProps) {
    this.userInfo = UserInfo;
    if (isEdit) {
      this.stored = VideoInfo as VideoDetail;
      Object.assign(this, storedFields(this.stored));
    } else this.film = VideoInfo as ChosenFilm;
    Object.assign(this, unsavedTexts.of(this.subject));
    makeAutoObservable<this, 'stored' | 'userInfo'>(
      this,
      {
        stored: false,
        userInfo: false,
        publishing: false,
        ticketOrders: false,
        film: observableRef,
        audience: observableRef,
        startDate: observableRef,
        endDate: observableRef,
        folders: false,
        labelIDs: observableRef,
        hotLabels: false,
        selectTicketOrder: observableRef,
      },
      { autoBind: true },
    );
  }

  /** Whether the server keeps the film without telling where. */
  get lacksAddress() {
    return !this.film && !this.stored?.OutVideoDetail?.ImageVideo?.VideoUrls;
  }

  /** What the preview and the player show. */
  get videoPath() {
    if (this.film) return this.film.uri;
    return this.lacksAddress ? settings.standInFilmUrl : (playedAddress(this.stored!) ?? '');
  }

  /** The hot labels, and those of the film that are not among them. */
  get tabs(): FilmLabel[] {
    const hotLabels = this.hotLabels.result ?? [];
    const hot = new Set(hotLabels.map(({ LabelID }) => LabelID));
    const stored = this.stored?.VideoLabels ?? [];
    return [
      ...hotLabels,
      ...stored.flatMap(({ LabelID, LabelName }) =>
        hot.has(LabelID) ? [] : { LabelID, LabelName },
      ),
    ];
  }

  get folderList(): readonly FilmFolder[] {
    return this.folders.result?.FolderList ?? [];
  }

  /** The chosen folder; nothing where there is none to choose from. */
  get shownFolder() {
    if (this.folderID !== undefined) return this.folderID;
    return this.stored ? (this.stored.FolderID ?? NO_FOLDER) : this.folderList[0]?.ID;
  }

  get foundOrders() {
    return this.ticketOrders.result?.FileInfos ?? [];
  }

  /** Once there was something to choose from, or where nobody can tell, the adviser can search again. */
  get offersOrders() {
    const { hasFoundOrders, selectTicketOrder, ticketOrders } = this;
    return hasFoundOrders || selectTicketOrder.length > 0 || !!ticketOrders.failure;
  }

  edit(change: Partial<VideoUploadStore>) {
    Object.assign(this, change, { isEdited: true });
  }

  toggleLabel(ID: number) {
    const { labelIDs } = this;
    const others = labelIDs.filter((one) => one !== ID);
    this.edit({ labelIDs: labelIDs.includes(ID) ? others : [...labelIDs, ID] });
  }

  editAudience(change: Partial<Audience>) {
    this.edit({ audience: { ...this.audience, ...change } });
  }

  /** The server takes one group: ticking another unticks it. */
  toggleGroup(group: AudienceGroup) {
    this.editAudience({ groups: this.audience.groups.includes(group) ? [] : [group] });
  }

  isChosen(order: TicketOrder) {
    return this.selectTicketOrder.some((one) => recordOf(one) === recordOf(order));
  }

  toggleOrder(order: TicketOrder) {
    const others = this.selectTicketOrder.filter((one) => recordOf(one) !== recordOf(order));
    const selectTicketOrder = this.isChosen(order) ? others : [...this.selectTicketOrder, order];
    this.edit({ selectTicketOrder });
  }

  takeFilm(film: ChosenFilm) {
    this.release();
    this.edit({ film });
  }

  /** A film that is on its way is needed until it has arrived. */
  release() {
    const { film } = this;
    if (film) void when(() => !this.isPublishing).then(() => releaseFilm(film));
  }

  /** What can be chosen; when it didn't come, all of it is asked for again. */
  load() {
    void this.hotLabels.reload();
    void this.getTicketOrder();
    void this.folders.reload();
  }

  async getTicketOrder() {
    this.ticketOrders.clear();
    await this.ticketOrders.reload();
    runInAction(() => (this.hasFoundOrders ||= this.foundOrders.length > 0));
  }

  /** Uploads the film where that is needed, and saves what is said about it. */
  async publish() {
    this.isPublishing = true;
    try {
      const reply = await unsavedTexts.keepUnless(
        () => this.publishing.run(this.film, this.requestOf),
        this.subject,
        () => ({ videoTitle: this.videoTitle, videoDescribe: this.videoDescribe }),
      );
      runInAction(() => (this.isEdited = false));
      return reply;
    } finally {
      runInAction(() => (this.isPublishing = false));
    }
  }

  private get subject() {
    return `${this.userInfo.UserCode} ${this.stored?.ID ?? 'new'}`;
  }

  /** What the adviser reads meanwhile. */
  get progress() {
    const percent = Math.floor(this.publishing.sent * 100);
    return percent ? `上传视频中...${percent}%` : '上传视频中...';
  }

  private requestOf(FileID?: string): VideoSaveRequest {
    const { stored, film, userInfo, audience, allTimePlayer, shownFolder = NO_FOLDER } = this;
    const isSameAudience =
      JSON.stringify(audience) ===
      JSON.stringify(audienceOf(stored?.IsPublic, stored?.VideoAccessAuthoritys));
    return {
      ID: stored?.ID ?? null,
      ChannelID: 1,
      FolderID: shownFolder === NO_FOLDER ? null : shownFolder,
      FileID: FileID ?? stored?.FileID ?? '',
      FileName: film?.fileName ?? stored?.FileName ?? '',
      Title: this.videoTitle,
      Intro: this.videoDescribe,
      ClassID: this.category.value,
      UpLoadDate: showTime(timeInChina(), 'YYYY-MM-DD HH:mm:ss'),
      UserCode: userInfo.UserCode,
      PersonCode: userInfo.PersonCode,
      IsPublic: audience.isPublic,
      Labels: this.tabs.filter(({ LabelID }) => this.labelIDs.includes(LabelID)),
      PlayStartDate: allTimePlayer ? null : limitText(this.startDate, stored?.PlayStartDate),
      PlayEndDate: allTimePlayer ? null : limitText(this.endDate, stored?.PlayEndDate),
      VideoAccessAuthoritys:
        (isSameAudience && stored?.VideoAccessAuthoritys) || accessOf(audience, userInfo.UserCode),
      IsAllowDownload: this.canDown,
      VideoRelateds: this.selectTicketOrder.map(relatedOf),
    };
  }
}
