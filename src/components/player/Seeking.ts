import { makeAutoObservable } from 'mobx';
import type { Player } from '@/platform/player';

/** The film rests while another place in it is looked for, and then goes on if it was playing. */
export class Seeking {
  /** Where the thumb is, while it moves. */
  targetMs?: number = undefined;
  private wasPlaying = false;

  constructor(private readonly player: Pick<Player, 'isPlaying' | 'pause' | 'play' | 'seek'>) {
    makeAutoObservable<this, 'player'>(this, { player: false }, { autoBind: true });
  }

  move(targetMs: number) {
    if (this.targetMs === undefined) {
      this.wasPlaying = this.player.isPlaying;
      this.player.pause();
    }
    this.targetMs = targetMs;
  }

  end(targetMs: number) {
    this.targetMs = undefined;
    this.player.seek(targetMs);
    if (this.wasPlaying) this.player.play();
  }
}
