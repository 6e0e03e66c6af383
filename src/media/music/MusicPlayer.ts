import { makeAutoObservable, observableRef } from 'mobx';
import { Toast } from '@/components/Toast';
import { Player } from '@/platform/player';
import { songAddress, type Song } from './songs';

export const NO_FILE = '该音乐暂无音频文件';

const canPlay = ({ MusicUrl }: Song) => MusicUrl !== '';

/** The rows from a place on, and then those before it. */
const from = (place: number, rows: readonly Song[]) => [
  ...rows.slice(place),
  ...rows.slice(0, place),
];

/** Plays one song of a list after the other, whatever the list shows by then. */
export class MusicPlayer {
  /** The current song. */
  musicInfo?: Song = undefined;
  /** Whether the panel shows. */
  isOpen = false;
  readonly sound: Player;

  constructor(private readonly rows: () => readonly Song[]) {
    makeAutoObservable<this, 'rows'>(
      this,
      { musicInfo: observableRef, sound: false, rows: false },
      { autoBind: true },
    );
    this.sound = new Player('', this._onPlayEnd);
  }

  get isPause() {
    return !this.sound.isPlaying || this.sound.hasFailed;
  }

  /** Where the current song stands; -1 when it is not among those shown. */
  get selectIndex() {
    const { musicInfo } = this;
    if (!musicInfo) return -1;
    const rows = this.rows();
    const index = rows.indexOf(musicInfo);
    return index >= 0 ? index : rows.findIndex(({ ID }) => ID === musicInfo.ID);
  }

  /** It waits for somebody to press "play". */
  prepareFirst() {
    this.take(this.rows().find(canPlay));
  }

  choose(song: Song) {
    if (!canPlay(song)) Toast.info(NO_FILE);
    else if (this.rows()[this.selectIndex] === song) this.play();
    else {
      this.take(song);
      this.sound.play();
    }
  }

  toggle() {
    if (this.isPause) this.play();
    else this.sound.pause();
  }

  previous() {
    const rows = from(Math.max(this.selectIndex, 0), this.rows());
    this.take(rows.reverse().find(canPlay));
  }

  next() {
    this.take(this.following);
  }

  onSliderValueChanged(positionMs: number) {
    this.sound.seek(positionMs);
    if (this.isPause) this.play();
  }

  show(isOpen: boolean) {
    this.isOpen = isOpen;
  }

  pause() {
    this.sound.pause();
  }

  release() {
    this.sound.release();
  }

  private get following() {
    return from(this.selectIndex + 1, this.rows()).find(canPlay);
  }

  private play() {
    this.sound.play();
    if (this.sound.hasFailed) this.sound.open();
  }

  private _onPlayEnd() {
    // A search may have emptied the list by now: the music goes on all the same.
    this.take(this.following ?? this.musicInfo);
  }

  /** Music that was to be heard goes on, also after a song that does not load. */
  private take(song?: Song) {
    if (!song) return;
    this.musicInfo = song;
    this.sound.openSong(songAddress(song), song.MusicName);
  }
}
