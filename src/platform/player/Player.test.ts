/*
 * Runs `Player` against a fake engine that writes down each call as text. The tests fire the
 * engine's events by hand, then compare the calls and the player's state.
 */
import type { Adjustment, EngineEvents } from './engineTypes';
import { Player } from './Player';

const engines: { calls: string[]; events: EngineEvents }[] = [];

jest.mock('./engine', () => ({
  // Called with `new`, it returns an object, which then stands in for the instance.
  PlayerEngine: function (uri: string, events: EngineEvents) {
    const calls = [uri];
    engines.push({ calls, events });
    // Without a value only the name is left, as in `play`; `seek` with 0 gives `seek 0`.
    const call = (name: string) => (value?: number | string) =>
      calls.push([name, value].join(' ').trim());
    const names = ['play', 'pause', 'seek', 'release', 'replace'];
    const operations = names.map((name) => [name, call(name)]);
    // Each opened engine is adjusted, even with nothing to change; only muting leaves a trace.
    const adjust = ({ isMuted }: Adjustment) => isMuted && calls.push('mute');
    return { ...Object.fromEntries(operations), adjust };
  },
}));
// So that `engines[0]` is the first engine of the running test.
beforeEach(() => (engines.length = 0));

test('it is back at the start when it has played to the end, and can go on from there', () => {
  const player: Player = new Player('a', () => player.play());
  player.play();
  player.open();
  const { calls, events } = engines[0]!;
  events.onLoad(5000);
  events.onProgress(4900);
  expect(player).toMatchObject({
    isLoaded: true,
    isPlaying: true,
    positionMs: 4900,
    durationMs: 5000,
  });
  events.onEnd();
  expect(player).toMatchObject({ isPlaying: true, positionMs: 0 });
  // `stop` pauses and seeks before `onEnd` is called, which plays again.
  expect(calls).toEqual(['a', 'play', 'pause', 'seek 0', 'play']);
});

test('after a failure it loads anew, as silent as it was, and hears no more of the first try', () => {
  const player = new Player('a');
  player.open();
  player.adjust({ isMuted: true });
  const first = engines[0]!;
  first.events.onError('gone');
  expect(player.hasFailed).toBe(true);
  player.open();
  // The first engine is no longer the player's, so its events change nothing.
  first.events.onProgress(1000);
  first.events.onEnd();
  expect(first.calls).toEqual(['a', 'mute', 'release']);
  expect(engines[1]!.calls).toEqual(['a', 'mute']);
  expect(player).toMatchObject({ hasFailed: false, positionMs: 0 });
});

test('one song follows the other without a pause, which would end the music on a dark phone', () => {
  const player: Player = new Player('', () => player.openSong('b', '启程'));
  player.openSong('a', '石板路');
  player.play();
  const { calls, events } = engines[0]!;
  events.onLoad(5000);
  events.onEnd();
  // A song's end skips `stop`, and `replace` keeps the engine: hence no `pause` and no second
  // `play`.
  expect(calls).toEqual(['a', 'play', 'replace b']);
  expect(player).toMatchObject({ isPlaying: true, isLoaded: false, positionMs: 0 });
});
