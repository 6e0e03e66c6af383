/*
 * Keeps the state of a video poster and leads it from choosing a film to the composed clip. A
 * chosen film gets a player, which shows it and tells its length. Saving pauses that player, waits
 * until it has loaded or failed, fills the code, captures the frame and hands everything to the
 * native composer. posterLoading spans the whole save and keeps a second one from starting. The
 * outcome is a text that is both shown and compared, to decide whether the saved page opens.
 */
import { makeAutoObservable, observableRef, runInAction, when } from 'mobx';
import { screen, type Page } from '../../navigation';
import { LIMIT_SECONDS, within } from '../../net/answers';
import { Alert } from '../../platform/Alert';
import { doublePress } from '../../platform/lastPress';
import { log } from '../../platform/log';
import { MyNativeModule, type VideoRange } from '../../platform/native';
import { Player } from '../../platform/player';
import { PosterCanvas } from '../canvas/PosterCanvas';
import { PosterCode } from '../code/PosterCode';
import { WIDTH } from '../editor/templates';
import { HEIGHT, videoLayouts, type LayoutName } from './layouts';

/** The longest clip. */
const MOST_SECONDS = 30;
/** A slow phone takes several times as long as the clip lasts. */
const COMPOSE_MS = 10 * MOST_SECONDS * 1000;

const SAVED = '合成视频成功，请到相册查看';
const FAILED = '合成视频失败！';

/** A film in a frame that tells whom it is from. */
export class PosterVideoStore {
  readonly canvas = new PosterCanvas();
  readonly code = new PosterCode();
  /** The path of the chosen film, and what shows it. */
  selectVideoResponse: string | null = null;
  player: Player | null = null;
  posterLoading = false;
  private readonly isSecondPress = doublePress();

  constructor(
    readonly selectIndex = 0,
    private readonly page?: Page | null,
    private readonly layoutName: LayoutName = 'newYear',
  ) {
    // The player is observed by reference: replacing it notifies observers, but its fields are not
    // made observable here. autoBind lets methods be passed on as bare functions.
    makeAutoObservable<this, 'page' | 'isSecondPress'>(
      this,
      {
        canvas: false,
        code: false,
        selectIndex: false,
        page: false,
        isSecondPress: false,
        player: observableRef,
      },
      { autoBind: true },
    );
  }

  get layout() {
    return videoLayouts[this.layoutName];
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
    // An unknown length counts as Infinity and ends as 30. 12800 ms are 12.8 seconds and become
    // 12; 400 ms round down to 0 and are raised to 1.
    const seconds = (this.player?.durationMs ?? Infinity) / 1000;
    return Math.max(1, Math.min(MOST_SECONDS, Math.floor(seconds)));
  }

  async _chooseVideo() {
    if (this.isSecondPress()) return;
    const film = await MyNativeModule.chooseVideo().catch((error) =>
      log.debug('No film is chosen', error),
    );
    // The page may have closed while the adviser was choosing. Its cleanup has run by then, so a
    // player made now would not be released by it.
    if (film && !this.page?.closed) this.show(film);
  }

  private show(film: string) {
    // This has to come first, as the reference to the former player is overwritten below.
    this.release();
    this.selectVideoResponse = film;
    this.player = new Player(film);
    this.player.play();
    this.player.open();
  }

  release() {
    this.player?.release();
  }

  async SavePoster() {
    if (this.posterLoading) return;
    if (!this.player) {
      Alert.alert('你还没有选取视频');
      return;
    }
    this.posterLoading = true;
    this.player.pause();
    const outcome = await this.compose(this.player).catch((error) => {
      log.debug('The video poster is not composed', error);
      return FAILED;
    });
    runInAction(() => (this.posterLoading = false));
    // He may have left: he still hears what became of his film.
    Alert.alert(outcome);
    if (outcome === SAVED)
      this.page?.push({ component: screen('PosterSavedPage'), passProps: { type: 'video' } });
  }

  /** Answers what the adviser is told. */
  private async compose(player: Player): Promise<string> {
    // When the time runs out this rejects, which SavePoster turns into the failure text.
    await when(() => player.isLoaded || player.hasFailed, { timeout: LIMIT_SECONDS.read * 1000 });
    if (player.hasFailed) return FAILED;
    // Must precede the capture, because the code is drawn inside the captured frame.
    await this.code.fill();
    const shotImage = await this.canvas.capture().catch((error) => {
      log.debug('The frame is not captured', error);
    });
    if (!shotImage) return '保存失败';
    // Later entries win: the clip's own length, as a string, replaces the 30 from videoRange.
    const options = {
      ...this.videoRange,
      duration: String(this.duration),
      marginLeft: [5, 6].includes(this.selectIndex) ? '0' : '20',
    };
    const work = MyNativeModule.synthesisVideo(options, this.selectVideoResponse!, shotImage.uri);
    const { code } = await within(COMPOSE_MS, work);
    return code === 0 ? SAVED : FAILED;
  }
}
