/*
 * Checks how playTime writes milliseconds, and that Seeking pauses a player during a search and
 * afterwards leaves it as it was.
 */
import { playTime } from './playTime';
import { Seeking } from './Seeking';

// Parts of a second are cut off, so 5999 gives 5 seconds. There are no hours: 6,001,000 ms are
// 6001 seconds, or 100 minutes and 1 second.
test.each([
  [undefined, '00:00'],
  [5999, '00:05'],
  [75 * 60_000, '75:00'],
  [6_001_000, '100:01'],
])('%s ms are shown as %s', (ms, text) => expect(playTime(ms)).toBe(text));

test.each([true, false])(
  'a film that plays (%s) rests while its place is looked for',
  (isPlaying) => {
    // A plain object with just the members this test needs; the cast lets it pass as a player.
    const player = {
      isPlaying,
      positionMs: 0,
      play: () => (player.isPlaying = true),
      pause: () => (player.isPlaying = false),
      seek: (ms: number) => (player.positionMs = ms),
    } as never as ConstructorParameters<typeof Seeking>[0] & { positionMs: number };
    const seeking = new Seeking(player);
    seeking.move(10);
    // At the second move the player already rests. What counts for the end is whether it played
    // before the first.
    seeking.move(20);
    // The position is still 0: moving changes only the target, and the player seeks once, at the
    // end.
    expect([player.isPlaying, player.positionMs, seeking.targetMs]).toEqual([false, 0, 20]);
    seeking.end(30);
    expect([player.isPlaying, player.positionMs, seeking.targetMs]).toEqual([
      isPlaying,
      30,
      undefined,
    ]);
  },
);
