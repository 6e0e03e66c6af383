/*
 * Runs a whole drag against a small fake player, once playing and once paused. Its position
 * changes only through `seek`, so the 0 after two moves shows that dragging alone does not seek.
 */
import { Seeking } from './Seeking';

test.each([true, false])(
  'a film that plays (%s) rests while its place is looked for',
  (isPlaying) => {
    const player = {
      isPlaying,
      positionMs: 0,
      play: () => (player.isPlaying = true),
      pause: () => (player.isPlaying = false),
      seek: (ms: number) => (player.positionMs = ms),
    } as never as ConstructorParameters<typeof Seeking>[0] & { positionMs: number };
    const seeking = new Seeking(player);
    seeking.move(10);
    // The player is already paused by now; reading `isPlaying` again here would lose that it had
    // been playing.
    seeking.move(20);
    expect([player.isPlaying, player.positionMs, seeking.targetMs]).toEqual([false, 0, 20]);
    seeking.end(30);
    expect([player.isPlaying, player.positionMs, seeking.targetMs]).toEqual([
      isPlaying,
      30,
      undefined,
    ]);
  },
);
