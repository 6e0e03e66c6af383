/*
 * Holds the songs as text and turns them into bars of MIDI pitches that a band can play. `barsOf`
 * is the way in: it has `section` split the verse and the refrain into bars, and `chordOf` and
 * `melodyOf` read each of them, the latter through `pitchOf`. Nothing is kept between calls, and a
 * miscounted line throws as soon as its song is read. Times are in quarters throughout; `make.ts`
 * turns them into seconds with the tempo.
 */
import type { songs } from './catalogue';

/**
 * Taken from the keys of `songs`, so that a genre unknown to the catalogue does not compile.
 */
type Genre = keyof typeof songs;

/**
 * A song in numbered notation: 1 to 7 are the steps of its scale, "'" an octave up, "," one down, "#"
 * half a tone higher. Each sign is an eighth; "-" holds the note, "0" is silent. Chords stand above
 * their bars, named by the step on which they are built; "#" makes a minor one major.
 */
interface Written {
  /**
   * Also names the MP3 file that `make.ts` writes, so it must be the name that the catalogue uses.
   */
  song: string;
  genre: Genre;
  /** The first step, as a MIDI note. */
  key: number;
  scale: 'major' | 'minor';
  /** Quarters in a minute, and in a bar. */
  tempo: number;
  /**
   * Left out, a bar has four quarters.
   */
  beats?: 3;
  /** How many bars lead into the verse. */
  intro: number;
  /**
   * One chord for each bar of the melody, and one space between bars in both.
   */
  verse: [chords: string, melody: string];
  refrain: [chords: string, melody: string];
}

/**
 * A bar needs eight signs, or six where `beats` is 3; "#", "'" and "," belong to their digit and
 * do not count. The key does more than set the pitch: `make.ts` also seeds its small shifts of
 * time and loudness with it, so another key changes those too.
 */
export const scores: Written[] = [
  {
    song: 'weekend',
    genre: '流行',
    key: 62,
    scale: 'major',
    tempo: 108,
    intro: 4,
    verse: [
      '1 5 6 4 1 5 6 4',
      '3--35-3- 2-2-5,--- 1--13-1- 6,-1-4-3- 3--35-6- 5-3-2--- 3-2-1-2- 1---0---',
    ],
    refrain: [
      '4 5 3 6 4 5 1 1',
      "6--56-1'- 7--65-2- 5--45-3- 3-2-1--- 4-5-6-1'- 7-6-5-2'- 1'---5--- 1'---0---",
    ],
  },
  {
    song: 'window',
    genre: '流行',
    key: 65,
    scale: 'major',
    tempo: 92,
    intro: 2,
    verse: [
      '6 4 1 5 6 4 1 5',
      "3-3-6-5- 4---1-2- 3-2-1-5,- 2-----0- 3-3-6-7- 1'-7-6-4- 5-3-1-3- 2---5---",
    ],
    refrain: [
      '1 5 6 3 4 1 4 5',
      "5--53-5- 5--42-7,- 1--13-6- 7--65-3- 6--54-6- 5--31-2- 4-5-6-1'- 7---2'---",
    ],
  },
  {
    song: 'postcard',
    genre: '流行',
    key: 67,
    scale: 'major',
    tempo: 100,
    intro: 2,
    verse: [
      '1 6 2 5 1 6 2 5',
      "1-3-5--3 6-5-3--- 4-4-6-5- 2---7,--- 1-3-5-1'- 6---3-5- 4-3-2-6,- 2---5---",
    ],
    refrain: [
      '4 4 3 6 2 5 1 1',
      "6-6-1'-6- 4---6--- 5-5-7-5- 3---6--- 4-5-6-2'- 2'-7-5-7- 1'-5-3-5- 1'---0---",
    ],
  },
  {
    song: 'courtyard',
    genre: '古典',
    key: 67,
    scale: 'major',
    tempo: 84,
    intro: 1,
    verse: [
      '1 4 1 5 6 4 5 1',
      "5---3-5- 6---1'--- 5-3-1-3- 2------- 3---6-7- 1'---6--- 5-4-2-7,- 1-------",
    ],
    refrain: [
      '6 3 4 1 2 5 1 1',
      "1'---6--- 7---5--- 6---4--- 5---3--- 4-5-6-4- 5---7--- 1'---5--- 1'-------",
    ],
  },
  {
    song: 'carousel',
    genre: '古典',
    key: 62,
    scale: 'major',
    tempo: 144,
    beats: 3,
    intro: 4,
    verse: [
      '1 1 5 5 5 5 1 1 1 1 5 5 5 5 1 1',
      "5---3- 1'---5- 7---5- 2'----- 2'-7-5- 7-6-5- 5-4-3- 1----- " +
        "3-4-5- 1'---5- 7-1'-2'- 5----- 5-7-2'- 7-6-7- 1'-5-3- 1-----",
    ],
    refrain: [
      '4 4 1 1 2 5 1 1 4 4 1 1 2 5 1 1',
      "6---1'- 4---6- 5-1'-3'- 5----- 6-4-2- 7---2'- 1'-5-3- 5----- " +
        "6-7-1'- 4'---1'- 3'-1'-5- 3----- 4-6-2'- 7-2'-5- 1'---5- 1'-----",
    ],
  },
  {
    song: 'candle',
    genre: '古典',
    key: 69,
    scale: 'minor',
    tempo: 84,
    intro: 1,
    verse: [
      '1 4 7 3 6 2 5# 1',
      '5--43-1- 4--56-4- 4--32-7,- 3--45-3- 3--21-6,- 2--34-2- 2---7#,--- 1-------',
    ],
    refrain: [
      '6 7 1 1 4 5# 1 1',
      "6--56-1'- 7--67-2'- 1'---5--- 3'-2'-1'-5- 1'-6-4-6- 7#-5-2-5- 1---3--- 1-------",
    ],
  },
  {
    song: 'highway',
    genre: '摇滚',
    key: 64,
    scale: 'minor',
    tempo: 138,
    intro: 4,
    verse: [
      '1 1 7 4 1 1 7 5',
      '1--13-4- 5--43-1- 2--24-2- 1---0--- 1--13-4- 5-7-5-3- 4--32-7,- 2---5---',
    ],
    refrain: [
      '6 7 1 1 6 7 1 1',
      "3'--1'3'-1'- 2'--72'-7- 1'---5-7- 1'---0--- 3'-3'-1'-6- 2'-2'-4'-2'- 5'---3'--- 1'-------",
    ],
  },
  {
    song: 'neon',
    genre: '摇滚',
    key: 57,
    scale: 'minor',
    tempo: 128,
    intro: 4,
    verse: [
      '1 3 7 4 1 3 7 4',
      '5-5-5-43 5---3--- 4-4-4-32 4---1--- 1-3-5-7- 7-5-3-5- 4---2--- 4-5-6---',
    ],
    refrain: [
      '1 6 3 7 1 6 3 7',
      "1'--75-7- 1'---6--- 7--53-5- 4---2--- 1'--75-1'- 3'---1'--- 3'-2'-7-5- 2'---7---",
    ],
  },
  {
    song: 'summit',
    genre: '摇滚',
    key: 62,
    scale: 'major',
    tempo: 146,
    intro: 4,
    verse: [
      '1 1 4 4 6 5 4 4',
      '3-3-3-21 1---5,--- 4-4-4-32 1---6,--- 3-3-6-5- 5---2--- 4-3-1-6,- 1---0---',
    ],
    refrain: [
      '1 5 6 4 1 5 6 4',
      "5-5-1'-5- 7---5--- 6-6-1'-6- 4---6--- 5-1'-3'-1'- 2'---7--- 1'-7-6-3- 4-6-1'---",
    ],
  },
  {
    song: 'departure',
    genre: '激昂',
    key: 63,
    scale: 'major',
    tempo: 112,
    intro: 2,
    verse: [
      '1 1 4 1 6 4 5 5',
      '5,--5,1--- 1--23--- 4--46--- 5---3--- 6--53--- 4--56--- 5---2--- 5-6-7---',
    ],
    refrain: [
      '1 5 6 3 4 1 5 1',
      "1'---5-3'- 2'---7--- 1'--76--- 5---7--- 6--71'--- 3'---1'--- 2'--1'7-2'- 1'-------",
    ],
  },
  {
    song: 'victory',
    genre: '激昂',
    key: 65,
    scale: 'major',
    tempo: 122,
    intro: 2,
    verse: [
      '1 4 1 5 1 4 5 1',
      "1-1-1-3- 4---6--- 5-5-3-1- 2---5,--- 1-3-5-5- 6---1'--- 7-5-2-5- 1---0---",
    ],
    refrain: [
      '4 5 1 6 4 5 1 1',
      "1'--1'6-1'- 2'---7--- 3'--2'1'-5- 6---1'--- 4'--3'1'-6- 2'-5-7-2'- 1'---3'--- 1'-------",
    ],
  },
  {
    song: 'storm',
    genre: '激昂',
    key: 62,
    scale: 'minor',
    tempo: 118,
    intro: 4,
    verse: [
      '1 1 6 6 4 4 5# 5#',
      "1---5--- 3-2-1--- 1---6--- 3-2-1--- 4---1'--- 6-5-4--- 5---7#--- 2'-------",
    ],
    refrain: [
      '1 6 3 7 4 1 5# 1',
      "1'--1'3'--- 3'---1'--- 3'--2'7--- 2'---4'--- 4'--3'1'--- 5'---3'--- 2'---7#--- 1'-------",
    ],
  },
];

/**
 * Half tones above the first step. The seventh step of the minor scale is 10, so a tone just below
 * the octave has to be written "7#".
 */
const scales = { major: [0, 2, 4, 5, 7, 9, 11], minor: [0, 2, 3, 5, 7, 8, 10] };
const octaves: Record<string, number> = { "'": 12, ',': -12 };

/**
 * A tone that is struck; silence has no note of its own and shows only as a gap between two.
 */
interface Note {
  pitch: number;
  /** In quarters from the beginning of the bar. */
  at: number;
  beats: number;
}
export interface Bar {
  /**
   * `make.ts` compares it with that of the bar before to tell the band where a new part begins.
   */
  section: 'intro' | 'verse' | 'refrain' | 'end';
  /** The root, the third and the fifth. */
  chord: [number, number, number];
  /**
   * Empty in the intro and in the last bar, where only the chord is given.
   */
  melody: Note[];
}

/**
 * Adds the step, the sharp and the octave to the key: in A minor with key 69, "7#," is 69 + 10 + 1
 * - 12 = 68. It takes only the digits 1 to 7, so `melodyOf` must sort out "0" and "-" before.
 */
function pitchOf({ key, scale }: Written, sign: string) {
  const [, step = '', sharp, octave = ''] = /^(\d)(#?)([',]?)$/.exec(sign)!;
  return key + scales[scale][Number(step) - 1]! + (sharp ? 1 : 0) + (octaves[octave] ?? 0);
}

/**
 * Takes every other step of the scale from the root up. In "weekend", with key 62, chord 5 is 69,
 * 73 and 76: its fifth runs past the seventh step, so it is the second step an octave higher. The
 * "#" raises the third alone: 5# in "candle" is 76, 80, 83 instead of 76, 79, 83.
 */
function chordOf({ key, scale }: Written, name: string): Bar['chord'] {
  const step = Number(name[0]) - 1;
  const above = (steps: number) =>
    key + scales[scale][(step + steps) % 7]! + (step + steps > 6 ? 12 : 0);
  return [above(0), above(2) + (name.endsWith('#') ? 1 : 0), above(4)];
}

function melodyOf(score: Written, bar: string): Note[] {
  // A digit takes its marks with it, so "7#,---" gives four signs. Text without a sign gives an
  // empty list, which the check of the length then refuses.
  const signs = bar.match(/\d#?[',]?|-/g) ?? [];
  const length = (score.beats ?? 4) * 2;
  // One sign too few or too many would shift the notes after it against the chords, so the bar is
  // refused with its song and text.
  if (signs.length !== length) throw new Error(`${score.song}: ${bar} has ${signs.length} eighths`);
  return signs.flatMap((sign, index) => {
    if (sign === '-' || sign === '0') return [];
    // Counts the "-" that follow directly; -1 means that they, or nothing at all, reach to the end
    // of the bar. In "3--35-3-" the first note finds 2 and lasts three eighths, 1.5 quarters; the
    // last finds -1 and lasts 8 - 6 = 2 eighths. No note is held across a bar line.
    const held = signs.slice(index + 1).findIndex((next) => next !== '-');
    const eighths = held < 0 ? length - index : held + 1;
    return [{ pitch: pitchOf(score, sign), at: index / 2, beats: eighths / 2 }];
  });
}

function section(score: Written, name: 'verse' | 'refrain'): Bar[] {
  // Each space parts two bars, which is why the first half of a melody joined from two strings
  // ends in one.
  const [chords, melody] = score[name].map((line) => line.split(' ')) as [string[], string[]];
  // Chords and melody are paired by their index, so both need the same number of bars.
  if (chords.length !== melody.length) throw new Error(`${score.song}: ${name} has spare bars`);
  return chords.map((chord, index) => ({
    section: name,
    chord: chordOf(score, chord),
    melody: melodyOf(score, melody[index]!),
  }));
}

/** The whole song: the verse's chords alone, verse, refrain and a last chord. */
export function barsOf(score: Written): Bar[] {
  // The intro borrows its chords from the opening bars of the verse. "weekend" comes to 4 + 8 + 8
  // + 1 = 21 bars, from which `make.ts` reckons the length of the recording.
  const verse = section(score, 'verse');
  const intro = verse.slice(0, score.intro).map(({ chord }) => ({ chord, melody: [] }));
  return [
    ...intro.map((bar) => ({ ...bar, section: 'intro' as const })),
    ...verse,
    ...section(score, 'refrain'),
    { section: 'end', chord: chordOf(score, '1'), melody: [] },
  ];
}
