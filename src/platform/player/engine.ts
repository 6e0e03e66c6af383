import { createVideoPlayer, type VideoPlayer } from 'expo-video';
import type { Adjustment, Engine, EngineEvents } from './engineTypes';

const REPORT_SECONDS = 0.25;

const song = (uri: string, title: string) => ({ uri, metadata: { title } });

/** The phone's player for films and sounds alike. */
export class PlayerEngine implements Engine {
  readonly video: VideoPlayer;
  private isLoaded = false;

  /** A song has a title, which shows on the dark phone: it plays on there. */
  constructor(uri: string, events: EngineEvents, title?: string) {
    const video = createVideoPlayer(title === undefined ? { uri } : song(uri, title));
    this.video = video;
    // Without something to see the system soon ends what goes on in the background.
    video.showNowPlayingNotification = title !== undefined;
    video.staysActiveInBackground = title !== undefined;
    video.timeUpdateEventInterval = REPORT_SECONDS;
    video.addListener('statusChange', ({ status, error }) => {
      if (status === 'error') return events.onError(error?.message);
      events.onBuffering(status === 'loading');
      if (this.isLoaded || status !== 'readyToPlay') return;
      this.isLoaded = true;
      events.onLoad(video.duration > 0 ? video.duration * 1000 : undefined);
    });
    video.addListener('timeUpdate', ({ currentTime }) => events.onProgress(currentTime * 1000));
    video.addListener('playingChange', ({ isPlaying }) => {
      // It also stops to load more, but then it goes on by itself.
      if (isPlaying || video.status === 'readyToPlay') events.onPlaying(isPlaying);
    });
    video.addListener('playToEnd', events.onEnd);
  }

  replace: Engine['replace'] = (uri, title) => {
    this.isLoaded = false;
    void this.video.replaceAsync(song(uri, title));
  };
  play = () => this.video.play();
  pause = () => this.video.pause();
  seek = (positionMs: number) => {
    this.video.currentTime = positionMs / 1000;
  };
  adjust({ rate, volume, isMuted }: Adjustment) {
    if (rate !== undefined) this.video.playbackRate = rate;
    if (volume !== undefined) this.video.volume = volume;
    if (isMuted !== undefined) this.video.muted = isMuted;
  }
  release = () => this.video.release();
}
