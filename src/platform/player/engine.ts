import { createVideoPlayer, type VideoPlayer } from 'expo-video';
import type { Adjustment, Engine, EngineEvents } from './engineTypes';

const REPORT_SECONDS = 0.25;

/** The phone's player for films and sounds alike. */
export class PlayerEngine implements Engine {
  readonly video: VideoPlayer;

  constructor(uri: string, events: EngineEvents) {
    const video = createVideoPlayer({ uri });
    this.video = video;
    video.timeUpdateEventInterval = REPORT_SECONDS;
    let isLoaded = false;
    video.addListener('statusChange', ({ status, error }) => {
      if (status === 'error') return events.onError(error?.message);
      events.onBuffering(status === 'loading');
      if (isLoaded || status !== 'readyToPlay') return;
      isLoaded = true;
      events.onLoad(video.duration > 0 ? video.duration * 1000 : undefined);
    });
    video.addListener('timeUpdate', ({ currentTime }) => events.onProgress(currentTime * 1000));
    video.addListener('playingChange', ({ isPlaying }) => {
      // It also stops to load more, but then it goes on by itself.
      if (isPlaying || video.status === 'readyToPlay') events.onPlaying(isPlaying);
    });
    video.addListener('playToEnd', events.onEnd);
  }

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
