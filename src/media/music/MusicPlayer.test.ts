/*
 * Checks which song `MusicPlayer` moves to and whether it goes on playing, with a fake engine in
 * place of real audio. The fake engines enter themselves in a shared map when made and leave it
 * when released, so the tests read from that map what is loaded.
 */
import { MusicPlayer } from './MusicPlayer';
import type { Song } from './songs';

/** Those that were made and not released. */
const mockSounds = new Map<object, { uri: string; isPlaying: boolean; end: () => void }>();

// Jest lifts these mocks above the imports and lets their factories use outer variables only if
// the names begin with `mock`, hence `mockSounds`.
jest.mock('./songs', () => ({ songAddress: ({ MusicUrl }: Song) => MusicUrl }));
jest.mock('@/platform/player/engine', () => ({
  PlayerEngine: class {
    constructor(uri: string, { onEnd }: { onEnd: () => void }) {
      mockSounds.set(this, { uri: uri.split('/').at(-1)!, isPlaying: false, end: onEnd });
    }
    play = () => (mockSounds.get(this)!.isPlaying = true);
    pause = () => (mockSounds.get(this)!.isPlaying = false);
    seek() {}
    adjust() {}
    release = () => mockSounds.delete(this);
  },
}));

/**
 * Each call makes a new object, so two songs can share an ID without being identical.
 */
const song = (ID: number, hasFile = true) =>
  ({ ID, MusicName: `${ID}`, MusicUrl: hasFile ? `/${ID}` : '' }) as Song;
const songs = (...IDs: number[]) => IDs.map((ID) => song(ID));

/**
 * The player reads its rows through a function, so a test can replace `list.rows` later, as a
 * search would. `sound` lists the songs of all unreleased engines: `[2]` means that song 2 is
 * loaded and that no other engine was left behind.
 */
function setup(rows: Song[], chosen: Song) {
  const list = { rows };
  const player = new MusicPlayer(() => list.rows);
  player.choose(chosen);
  return { player, list, sound: () => [...mockSounds.values()].map(({ uri }) => Number(uri)) };
}

beforeEach(() => mockSounds.clear());

const [one, two, three] = songs(1, 2, 3) as [Song, Song, Song];
const all = [one, two, three];

// For the song a search has moved, 3 is found by ID at index 1 of 5, 3, 6: the previous is 5, the
// next 6. If it is left out, the next is the first row and the previous the last. With no rows,
// song 1 stays.
test.each<[string, Song[], Song, Song[], [previous: number, next: number, afterEnd: number]]>([
  ['the middle', all, two, all, [1, 3, 3]],
  ['the first', all, one, all, [3, 2, 2]],
  ['the last', all, three, all, [2, 1, 1]],
  ['the only one', [one], one, [one], [1, 1, 1]],
  [
    'one beside others without a file',
    [one, song(4, false)],
    one,
    [one, song(4, false)],
    [1, 1, 1],
  ],
  ['one before a song without a file', [one, song(4, false), two], one, [], [1, 1, 1]],
  ['one that a search has moved', all, three, songs(5, 3, 6), [5, 6, 6]],
  ['one that a search has left out', all, three, songs(5, 6), [6, 5, 5]],
])('from %s to its neighbours', (_, rows, chosen, shown, expected) => {
  // Starts afresh for each of the three moves, so that none begins where the one before it ended.
  const arrive = (go: (player: MusicPlayer) => void) => {
    mockSounds.clear();
    const { player, list, sound } = setup(rows, chosen);
    list.rows = shown;
    go(player);
    expect(player.isPause).toBe(false);
    return sound();
  };
  // Calls the end handler of the loaded engine, as if the track had run out.
  const end = () => [...mockSounds.values()][0]!.end();
  expect([
    arrive((player) => player.previous()),
    arrive((player) => player.next()),
    arrive(end),
  ]).toEqual(expected.map((ID) => [ID]));
});

test('a paused player stays so when another song is looked for, and plays what is chosen', () => {
  const { player, sound } = setup(all, one);
  player.toggle();
  player.next();
  expect([sound(), player.isPause]).toEqual([[2], true]);
  // Song 2 is already the current one, so choosing it resumes the sound.
  player.choose(two);
  expect([sound(), player.isPause]).toEqual([[2], false]);
  player.choose(song(4, false));
  expect([sound(), player.musicInfo]).toEqual([[2], two]);
});

// Both copies have ID 1. The row that is the very same object is preferred, which gives 2; a
// search by ID alone would stop at 0.
test('a track that was downloaded twice has two places', () => {
  const again = song(1);
  const { player } = setup([one, two, again, three], again);
  expect(player.selectIndex).toBe(2);
});
