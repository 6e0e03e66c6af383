import type { Adjustment, Engine, EngineEvents } from './engineTypes';

/** The browser's player for films and sounds alike; a film shows where its element is put. */
export class PlayerEngine implements Engine {
  readonly video = document.createElement('video');
  readonly replace: Engine['replace'] = undefined;

  constructor(
    uri: string,
    private readonly events: EngineEvents,
  ) {
    const { video } = this;
    video.playsInline = true;
    // Until it plays, its first picture is enough: a large film would take 100 MB of memory ahead.
    video.preload = 'metadata';
    const hear = (name: keyof HTMLMediaElementEventMap, listener: () => void) =>
      video.addEventListener(name, listener);
    hear('loadedmetadata', () => {
      // A recording whose file does not tell its length has an endless one.
      events.onLoad(Number.isFinite(video.duration) ? video.duration * 1000 : undefined);
    });
    hear('timeupdate', () => events.onProgress(video.currentTime * 1000));
    hear('waiting', () => events.onBuffering(true));
    hear('canplay', () => events.onBuffering(false));
    hear('play', () => events.onPlaying(true));
    // What fails to load pauses as well, but has to play when it is tried again.
    hear('pause', () => !video.ended && !video.error && events.onPlaying(false));
    hear('ended', events.onEnd);
    hear('error', () => events.onError(video.error?.message));
    video.src = uri;
  }

  play = () => {
    // Nothing plays before the first touch of a page.
    this.video
      .play()
      .catch(({ name }: Error) => name === 'NotAllowedError' && this.events.onPlaying(false));
  };
  pause = () => this.video.pause();
  seek = (positionMs: number) => {
    this.video.currentTime = positionMs / 1000;
  };
  adjust({ rate, volume, isMuted }: Adjustment) {
    if (rate !== undefined) this.video.playbackRate = rate;
    if (volume !== undefined) this.video.volume = volume;
    if (isMuted !== undefined) this.video.muted = isMuted;
  }
  release() {
    this.video.pause();
    // Also ends the download.
    this.video.removeAttribute('src');
    this.video.load();
  }
}
