import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { log } from '../log';
import { PlayerEngine } from './engine';
import type { Adjustment, EngineEvents } from './engineTypes';

const atStart = {
  isLoaded: false,
  hasFailed: false,
  isBuffering: false,
  positionMs: 0,
  durationMs: undefined as number | undefined,
};

/** Whoever waits so long for the first picture or sound has waited for nothing. */
const LIMIT_MS = 30_000;

/** Plays one film or sound. All that can be read of it is observable. */
export class Player {
  isLoaded = atStart.isLoaded;
  hasFailed = atStart.hasFailed;
  isBuffering = atStart.isBuffering;
  positionMs = atStart.positionMs;
  /** Unknown before it has loaded, and of live streams. */
  durationMs = atStart.durationMs;
  /** Whether it plays, or will as soon as it can. */
  isPlaying = false;
  /** What was adjusted; without a value it is as usual. */
  adjustment: Adjustment = {};
  engine?: PlayerEngine = undefined;
  private expiry?: ReturnType<typeof setTimeout>;
  /** Songs play on while the phone is dark. */
  private songTitle?: string = undefined;

  constructor(
    private uri: string,
    /** Hears when it has played to the end; a film is back at the start then. */
    private readonly onEnd?: () => void,
  ) {
    makeAutoObservable<this, 'uri' | 'onEnd' | 'songTitle' | 'expiry'>(
      this,
      { engine: observableRef, uri: false, onEnd: false, songTitle: false, expiry: false },
      { autoBind: true },
    );
  }

  /** Loads it, again after a failure; plays if it has been told to. */
  open() {
    this.release();
    Object.assign(this, atStart, { hasFailed: !this.uri });
    if (!this.uri) return;
    const engine: PlayerEngine = new PlayerEngine(
      this.uri,
      this.eventsOf(() => engine),
      this.songTitle,
    );
    this.engine = engine;
    this.expectAnswer();
    engine.adjust(this.adjustment);
    if (this.isPlaying) engine.play();
  }

  /** Turns to a song; without a pause when one was playing, which could be the end in the background. */
  openSong(uri: string, title: string) {
    this.uri = uri;
    this.songTitle = title;
    if (!this.engine?.replace) return this.open();
    Object.assign(this, atStart);
    this.engine.replace(uri, title);
    this.expectAnswer();
  }

  /** A server that never answers is no failure to those who play: they would wait for ever. */
  private expectAnswer() {
    clearTimeout(this.expiry);
    this.expiry = setTimeout(() => {
      if (!this.isLoaded && this.engine) runInAction(() => (this.hasFailed = true));
    }, LIMIT_MS);
  }

  /** Ends the sound and the download. */
  release() {
    clearTimeout(this.expiry);
    this.engine?.release();
    this.engine = undefined;
  }

  play() {
    this.isPlaying = true;
    this.engine?.play();
  }

  pause() {
    this.isPlaying = false;
    this.engine?.pause();
  }

  toggle() {
    if (this.isPlaying) this.pause();
    else this.play();
  }

  /** Plays from the beginning; what has failed is tried again. */
  restart() {
    if (this.hasFailed) this.open();
    else this.seek(0);
    this.play();
  }

  seek(positionMs: number) {
    this.positionMs = positionMs;
    this.engine?.seek(positionMs);
  }

  /** Pauses at the start. */
  stop() {
    this.pause();
    this.seek(0);
  }

  adjust(adjustment: Adjustment) {
    this.adjustment = { ...this.adjustment, ...adjustment };
    this.engine?.adjust(adjustment);
  }

  private eventsOf(engine: () => PlayerEngine): EngineEvents {
    /** What a released engine still has to say is of no interest. */
    const report = (change: () => void) => this.engine === engine() && runInAction(change);
    return {
      onLoad: (durationMs) =>
        report(() => {
          clearTimeout(this.expiry);
          this.isLoaded = true;
          // Later than anybody hoped for.
          this.hasFailed = false;
          this.durationMs = durationMs;
        }),
      onProgress: (positionMs) => report(() => (this.positionMs = positionMs)),
      onBuffering: (isBuffering) => report(() => (this.isBuffering = isBuffering)),
      onPlaying: (isPlaying) => report(() => (this.isPlaying = isPlaying)),
      onEnd: () =>
        report(() => {
          if (this.songTitle === undefined) this.stop();
          this.onEnd?.();
        }),
      onError: (reason) =>
        report(() => {
          log.debug('A film or sound does not play', reason);
          this.hasFailed = true;
        }),
    };
  }
}
