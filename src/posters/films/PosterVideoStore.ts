/*
 * Holds the film, texts and colours of one video poster and turns them into a saved result. A
 * chosen film gets a `Player`, and edits mark the poster unsaved. `SavePoster` then takes one of
 * two ways: with a film the phone's native module composes a video, and without one, which only
 * the template allows, a picture of the canvas is uploaded. `posterLoading` spans either way, and
 * `isUnsaved` falls only after success.
 */
import { makeAutoObservable, observableRef, runInAction, when } from 'mobx';
import { Toast } from '@/components/Toast';
import { Chat } from '@/messaging';
import { screen, type Page } from '@/navigation';
import { LIMIT_SECONDS, Unwanted, within } from '@/net/answers';
import { loadStaffInfo } from '@/net/staffInfo';
import { Alert } from '@/platform/Alert';
import { filmProblem } from '@/platform/filmProblem';
import { doublePress } from '@/platform/lastPress';
import { log } from '@/platform/log';
import { MyNativeModule, type VideoRange } from '@/platform/native';
import { Player } from '@/platform/player';
import { PosterCanvas } from '../canvas/PosterCanvas';
import { PosterCode } from '../code/PosterCode';
import { WIDTH } from '../editor/templates';
import { PosterUpload, uploadFrom } from '../uploadPoster';
import { HEIGHT, filmLayouts, type Caption, type LayoutName } from './layouts';

/** The longest clip. */
const MOST_SECONDS = 30;
/** A slow phone takes several times as long as the clip lasts. */
const COMPOSE_MS = 10 * MOST_SECONDS * 1000;

/**
 * Also the mark of success: `saveFilm` compares the outcome with this text, so an outcome worded
 * otherwise counts as not saved.
 */
const SAVED = '合成视频成功，请到相册查看';
const FAILED = '合成视频失败！';

/**
 * By `selectIndex`. The numbers left out, 2 or the template's -1 among them, get the constructor's
 * fallback colours.
 */
const titleColors: Record<number, string> = { 0: '#EC2914', 1: '#000', 3: '#ff5959' };
const subtitleColors: Record<number, string> = { 0: '#BFF232', 1: '#fff', 3: '#333333' };

/** In the place of a frame's number: the phone draws the poster by itself. */
const TEMPLATE = -1;

/** A film in a frame that tells whom it is from. */
export class PosterVideoStore {
  readonly canvas = new PosterCanvas();
  readonly code = new PosterCode();
  /** The path of the chosen film, and what shows it. */
  selectVideoResponse: string | null = null;
  player: Player | null = null;
  posterLoading = false;
  /** The film or its frame has changed since it was saved. */
  isUnsaved = false;
  showPreview = false;
  Template1BigTitleText = '标题(可编辑)';
  Template4TopTitleText = '小标题(可编辑)';
  tp1CityText = '副标题(可编辑)';
  selectTitleColor: string;
  selectSubtitleColor: string;
  private readonly isSecondPress = doublePress();
  private readonly poster = new PosterUpload();

  constructor(
    readonly selectIndex = 0,
    private readonly page?: Page | null,
    private readonly layoutName: LayoutName = 'newYear',
  ) {
    // Both colours are set before `makeAutoObservable`, which makes observable only what the
    // instance has by then.
    this.selectTitleColor = titleColors[selectIndex] ?? '#E32632';
    this.selectSubtitleColor = subtitleColors[selectIndex] ?? '#000';
    makeAutoObservable<this, 'page' | 'layoutName' | 'isSecondPress' | 'poster'>(
      this,
      {
        canvas: false,
        code: false,
        selectIndex: false,
        page: false,
        poster: false,
        layoutName: false,
        isSecondPress: false,
        player: observableRef,
      },
      { autoBind: true },
    );
  }

  /**
   * The preview borrows the `country` layout whatever the poster's own is, so whatever reads
   * `layout` or `videoRange` changes with `showPreview`.
   */
  get layout() {
    return filmLayouts[this.showPreview ? 'country' : this.layoutName];
  }

  private get isTemplate() {
    return this.selectIndex === TEMPLATE;
  }

  get videoRange(): VideoRange {
    return {
      imageWidth: WIDTH,
      imageHeight: HEIGHT,
      ...this.layout.film,
      isVertical: false,
      duration: MOST_SECONDS,
    };
  }

  /** The clip's length in whole seconds. Some recordings don't tell theirs. */
  get duration() {
    // An unknown length counts as endless and is cut to 30. 12 800 ms give 12, and 400 ms would
    // give 0 but are raised to 1.
    const seconds = (this.player?.durationMs ?? Infinity) / 1000;
    return Math.max(1, Math.min(MOST_SECONDS, Math.floor(seconds)));
  }

  async _chooseVideo() {
    if (this.isSecondPress()) return;
    const film = await MyNativeModule.chooseVideo().catch((error) =>
      log.debug('No film is chosen', error),
    );
    // The page may have closed while the phone's chooser was open; then no player is made. Without
    // a film the earlier one stays.
    if (film && !this.page?.closed) this.show(film);
  }

  /**
   * Sets path and player together, so wherever there is a player there is a path too. It is an
   * action of its own, which lets `_chooseVideo` call it after an `await`.
   */
  private show(film: string) {
    this.release();
    this.isUnsaved = true;
    this.selectVideoResponse = film;
    const player = new Player(film);
    this.player = player;
    player.play();
    player.open();
    void when(() => player.hasFailed)
      .then(() => filmProblem(film))
      .then((problem) => {
        // The problem is found out later. If another film was chosen meanwhile, the message would
        // be about one that no longer shows.
        if (this.player === player) Toast.info(problem);
      });
  }

  release() {
    this.player?.release();
  }

  /**
   * Without `most` the `slice` keeps the whole text. 'Normal' stands for no chosen colour: it
   * brings back the caption's `usualColor`, or leaves the present colour where the caption has
   * none.
   */
  write({ name, most, color, usualColor }: Caption, text: string, chosen = 'Normal') {
    this.isUnsaved = true;
    this[name] = text.slice(0, most);
    if (color) this[color] = chosen === 'Normal' ? (usualColor ?? this[color]) : chosen;
  }

  PreviewPoster() {
    this.showPreview = true;
  }

  leavePreview() {
    this.showPreview = false;
  }

  async SavePoster() {
    // A second press during a save ends here, so one store does not run two saves at once.
    if (this.posterLoading) return;
    const { player, isTemplate } = this;
    if (!player && !isTemplate) {
      Alert.alert('你还没有选取视频');
      return;
    }
    // Must come before the capture and before `videoRange` is read. Otherwise a `newYear` film
    // would be placed by `country`: 608 high instead of 1200, in the frame's units.
    this.showPreview = false;
    this.posterLoading = true;
    // A template with a film goes to `saveFilm` as well; `savePicture` is only for a template
    // without one.
    await (player ? this.saveFilm(player) : this.savePicture());
    runInAction(() => (this.posterLoading = false));
  }

  private async saveFilm(player: Player) {
    player.pause();
    // Whatever rejects inside `compose`, a wait that ran out included, becomes the failure text
    // here, so an outcome is always shown.
    const outcome = await this.compose(player).catch((error) => {
      log.debug('The video poster is not composed', error);
      return FAILED;
    });
    // He may have left: he still hears what became of his film.
    Alert.alert(outcome);
    if (outcome === SAVED) runInAction(() => (this.isUnsaved = false));
    if (outcome === SAVED)
      this.page?.push({ component: screen('PosterSavedPage'), passProps: { type: 'video' } });
  }

  /** Answers what the adviser is told. */
  private async compose(player: Player): Promise<string> {
    // `when` rejects once the time is up. A film that failed also ends the wait, hence the check
    // that follows.
    await when(() => player.isLoaded || player.hasFailed, { timeout: LIMIT_SECONDS.read * 1000 });
    if (player.hasFailed) return FAILED;
    if (this.isTemplate) return this.SaveVideo();
    // The code is filled before the canvas is captured, because the picture is what the film is
    // later combined with.
    await this.code.fill();
    const shotImage = await this.canvas.capture().catch((error) => {
      log.debug('The frame is not captured', error);
    });
    if (!shotImage) return '保存失败';
    // The later keys win: the text of the real length replaces the number 30 from `videoRange`, so
    // a film of 12.8 seconds is sent as '12'.
    const options = {
      ...this.videoRange,
      duration: String(this.duration),
      marginLeft: [5, 6].includes(this.selectIndex) ? '0' : '20',
    };
    return outcomeOf(
      MyNativeModule.synthesisVideo(options, this.selectVideoResponse!, shotImage.uri),
    );
  }

  /** Has the phone draw texts and code over the film by itself. */
  private async SaveVideo() {
    await this.code._fetchData();
    // A code that was chosen goes before the fetched one, which is why `_fetchData` is awaited
    // first.
    const { selectQRCode, QRCode } = this.code;
    return outcomeOf(
      MyNativeModule.progressWithVideoPath({
        videoPath: this.selectVideoResponse!,
        title: this.Template1BigTitleText,
        subTitle: this.tp1CityText,
        qrCode: selectQRCode ?? QRCode ?? '',
        musicPath: null,
        userInfo: {
          User: {
            FaceUrlPath: Chat.loginUserResult.DetailInfo?.UserLogo ?? '',
            Name: Chat.getAdviserName(),
            CustomerService: { WorkPhone: Chat.getAdviserWorkPhone() },
          },
        },
        titleColor: this.selectTitleColor,
        subtitleColor: this.selectSubtitleColor,
        qrCodeIsLocal: !selectQRCode,
      }),
    );
  }

  /** Without a film the poster goes among the adviser's records, as a picture. */
  private async savePicture() {
    // Handed over as a function, so that `uploadFrom` decides when the work starts. The staff's
    // details are asked for only after the picture has been read.
    const upload = async () => {
      await this.code.fill();
      const picture = await this.canvas.capture().catch((error) => {
        // It went with the page.
        throw this.page?.closed ? new Unwanted() : error;
      });
      return this.poster.run(await picture.base64(), await loadStaffInfo());
    };
    const isUploaded = await uploadFrom(this.page, upload);
    // The poster stays unsaved, and the page where it is.
    if (!isUploaded) return;
    runInAction(() => (this.isUnsaved = false));
    this.page?.push({ component: screen('PosterSavedPage') });
  }
}

/**
 * Only code 0 is a success. The wait is limited to 10 × 30 × 1000 ms, five minutes; a rejection
 * passes through `compose` to `saveFilm`.
 */
async function outcomeOf(work: Promise<{ code: number }>) {
  const { code } = await within(COMPOSE_MS, work);
  return code === 0 ? SAVED : FAILED;
}
