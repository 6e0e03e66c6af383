import type { EngineEvents } from './engineTypes';
import { Player } from './Player';

const engines: { calls: string[]; events: EngineEvents }[] = [];

jest.mock('./engine', () => ({
  PlayerEngine: function (uri: string, events: EngineEvents) {
    const calls = [uri];
    engines.push({ calls, events });
    const call = (name: string) => (value?: number) => calls.push([name, value].join(' ').trim());
    return Object.fromEntries(
      ['play', 'pause', 'seek', 'adjust', 'release'].map((name) => [name, call(name)]),
    );
  },
}));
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
  expect(calls).toEqual(['a', 'play', 'pause', 'seek 0', 'play']);
});

test('after a failure it loads anew, and hears no more of the first try', () => {
  const player = new Player('a');
  player.open();
  const first = engines[0]!;
  first.events.onError('gone');
  expect(player.hasFailed).toBe(true);
  player.open();
  first.events.onProgress(1000);
  first.events.onEnd();
  expect(first.calls).toEqual(['a', 'release']);
  expect(player).toMatchObject({ hasFailed: false, positionMs: 0 });
});
