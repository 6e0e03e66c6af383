/*
 * Turns the chord and melody of a bar into notes for four styles of band. Each band pairs a table
 * of channels, with instrument and mix settings, with a bar function that hands notes to play; the
 * channel names it uses must be keys of its own table. The section of the bar decides how much is
 * played, often by returning early, so the order of the steps in a bar function matters. Small
 * helpers move chord notes into a register, space out strokes and play the melody.
 */
import {
  bars,
  bass,
  brass,
  cymbal,
  flute,
  guitar,
  harp,
  hat,
  kettledrum,
  kick,
  lead,
  piano,
  snare,
  strings,
} from './instruments';
import type { Channel } from './mix';
import type { Bar } from './scores';

/** Plays a note of an instrument: times in quarters from the beginning of the bar. */
type Play = (channel: string, pitch: number, at: number, beats: number, loud?: number) => void;

/**
 * A name passed to play is looked for among these channels, so a new part needs an entry here as
 * well as its notes in bar.
 */
interface Band {
  channels: Record<string, Channel>;
  /** What the band plays in a bar of so many quarters; `isFirst` in each section. */
  bar: (play: Play, bar: Bar, beats: number, isFirst: boolean) => void;
}

/** The same note in the octave that begins here. */
const from = (low: number, pitch: number) => low + ((((pitch - low) % 12) + 12) % 12);

/**
 * Gives the evenly spaced times of a bar without its end: a step of 0.5 in 4 quarters gives 0, 0.5
 * and so on up to 3.5, eight in all.
 */
const every = (step: number, beats: number) =>
  Array.from({ length: Math.round(beats / step) }, (_, index) => index * step);

/**
 * Each note sounds for 96 percent of its length, so that repeated notes stay apart. The shift is
 * in semitones: 12 is an octave up, -12 an octave down.
 */
function sing(play: Play, channel: string, { melody }: Bar, loud = 1, higher = 0) {
  for (const { pitch, at, beats } of melody) play(channel, pitch + higher, at, beats * 0.96, loud);
}

/**
 * Shared by several bands, which spread an entry and change single settings, so a change here
 * reaches them too.
 */
const drums = {
  kick: { instrument: kick, level: 0.6, right: 0.5, room: 0.02 },
  snare: { instrument: snare, level: 1.1, right: 0.46, room: 0.12 },
  hat: { instrument: hat, level: 0.6, right: 0.64, room: 0.03 },
  cymbal: { instrument: cymbal, level: 0.5, right: 0.36, room: 0.15 },
};
/**
 * Drums have no tune, so all strokes get the same pitch and length.
 */
const beat = (play: Play, drum: string, times: number[], loud = 1) => {
  for (const at of times) play(drum, 69, at, 0.25, loud);
};

const popular: Band = {
  channels: {
    ...drums,
    piano: { instrument: piano, level: 0.26, right: 0.4, room: 0.14 },
    bass: { instrument: bass, level: 0.27, right: 0.5, room: 0 },
    bars: { instrument: bars, level: 0.24, right: 0.58, room: 0.22 },
    lead: { instrument: lead, level: 0.4, right: 0.54, room: 0.24 },
    strings: { instrument: strings, level: 0.16, right: 0.62, room: 0.3 },
  },
  // The fixed times run up to 3.5, so this pattern is laid out for bars of four quarters.
  bar(play, bar, beats, isFirst) {
    const { chord, section } = bar;
    const isEnd = section === 'end';
    const isFull = section === 'refrain';
    // Chord notes are folded into 57 to 68, whatever octave they are written in. A 48 becomes 60:
    // it lies 9 below 57, which wraps to 3 above it.
    for (const at of isEnd ? [0] : [0, 1.5, 2.5, 3.5])
      for (const pitch of chord)
        play('piano', from(57, pitch), at, isEnd ? 4 : 0.9, at === 0 ? 1 : 0.7);
    for (const at of isEnd ? [0] : [0, 1.5, 2])
      play('bass', from(36, chord[0]), at, isEnd ? 3 : 0.9);
    // Stands before the return for the end, so the closing section gets its cymbal too, while the
    // intro begins without one.
    if (isFirst && section !== 'intro') beat(play, 'cymbal', [0]);
    if (isEnd) return beat(play, 'kick', [0]);
    play('bass', from(36, chord[2]), 3, 0.9, 0.8);
    beat(play, 'hat', every(0.5, beats), section === 'intro' ? 0.6 : 0.9);
    // The intro stops here with piano, bass and hat, before the drums and the melody.
    if (section === 'intro') return;
    beat(play, 'kick', isFull ? [0, 1.5, 2] : [0, 2]);
    beat(play, 'snare', [1, 3]);
    // A verse has its melody on the bars alone. In the refrain the lead takes it, and the bars
    // double it an octave higher and softer.
    sing(play, isFull ? 'lead' : 'bars', bar);
    if (!isFull) return;
    sing(play, 'bars', bar, 0.6, 12);
    for (const pitch of chord) play('strings', from(60, pitch), 0, beats);
  },
};

const classical: Band = {
  channels: {
    harp: { instrument: harp, level: 0.6, right: 0.36, room: 0.3 },
    flute: { instrument: flute, level: 0.25, right: 0.6, room: 0.34 },
    violins: { instrument: strings, level: 0.36, right: 0.34, room: 0.4 },
    violas: { instrument: strings, level: 0.14, right: 0.56, room: 0.4 },
    cellos: { instrument: strings, level: 0.26, right: 0.68, room: 0.36 },
  },
  bar(play, bar, beats) {
    const { chord, section } = bar;
    // The fifth keeps its distance from the root instead of being folded by itself. With the chord
    // 55, 59, 62 the root is 55 and the fifth 62; folding 62 from 48 would give 50, below the
    // root.
    const [root, third, fifth] = [
      from(48, chord[0]),
      from(60, chord[1]),
      from(48, chord[0]) + chord[2] - chord[0],
    ];
    if (section === 'end') {
      // The last chord is rolled upwards, each note 0.12 quarters after the one before, so the
      // fifth note begins at 0.48.
      for (const [index, pitch] of [root - 12, root, fifth, third, root + 24].entries())
        play('harp', pitch, index * 0.12, beats);
      return play('cellos', root - 12, 0, beats, 0.7);
    }
    // A waltz has its bass on the first quarter; other bars are broken into a wave.
    const wave =
      beats === 3 ? [root] : [root, fifth, root + 12, third, fifth + 12, third, root + 12];
    // Notes follow each other by half a quarter. The seven of the wave begin at 0 to 3, and the
    // last one ends with the fourth quarter.
    for (const [index, pitch] of wave.entries())
      play('harp', pitch, index / 2, 1, index === 0 ? 1 : 0.62);
    // The other two quarters of the waltz answer the bass with fifth and third, at half its
    // loudness.
    if (beats === 3)
      for (const at of [1, 2]) for (const pitch of [fifth, third]) play('harp', pitch, at, 1, 0.5);
    if (section === 'intro') return;
    play('cellos', root - 12, 0, beats, section === 'verse' ? 0.5 : 0.9);
    // In a verse the flute has the melody over harp and cellos; the violins and violas wait for
    // the refrain.
    if (section === 'verse') return sing(play, 'flute', bar);
    sing(play, 'violins', bar);
    sing(play, 'flute', bar, 0.4, 12);
    for (const pitch of [fifth, third]) play('violas', pitch, 0, beats);
  },
};

/**
 * The settings common to the three guitars, which add their own level and place; the solo also has
 * more drive and room.
 */
const amplifier = { instrument: guitar, drive: 9, room: 0.06 };

const rock: Band = {
  channels: {
    ...drums,
    kick: { ...drums.kick, level: 0.75 },
    snare: { ...drums.snare, level: 1.3 },
    left: { ...amplifier, level: 0.2, right: 0.12 },
    right: { ...amplifier, level: 0.2, right: 0.88 },
    solo: { ...amplifier, drive: 14, level: 0.3, right: 0.5, room: 0.22 },
    bass: { instrument: bass, level: 0.24, right: 0.5, room: 0 },
  },
  bar(play, bar, beats, isFirst) {
    const { chord, section } = bar;
    const isOpen = section !== 'verse';
    const isEnd = section === 'end';
    const root = from(40, chord[0]);
    const strokes = isEnd ? [0] : section === 'refrain' ? [0, 1.5, 2, 3, 3.5] : every(0.5, beats);
    for (const [index, at] of strokes.entries()) {
      // A stroke reaches to the next one, and the last to the end of the bar. In the refrain the
      // stroke at 2 has one quarter and sounds for 0.98 of it; verses cut each stroke to half.
      const next = strokes[index + 1] ?? beats;
      // Half a tone of fifths and octaves is all that an amplifier at its limit bears.
      for (const pitch of [root, root + 7, root + 12])
        for (const side of ['left', 'right'])
          play(side, pitch, at, (next - at) * (isOpen ? 0.98 : 0.5), at % 1 ? 0.8 : 1);
    }
    // Folded from 28, exactly an octave below the 40 of the guitars, so the bass is always 12
    // semitones under their root.
    for (const at of isEnd ? [0] : every(0.5, beats))
      play('bass', from(28, chord[0]), at, isEnd ? 4 : 0.46);
    if (isFirst) beat(play, 'cymbal', [0], 1.3);
    if (isEnd) return beat(play, 'kick', [0]);
    beat(play, 'kick', section === 'refrain' ? [0, 0.5, 2, 2.5] : [0, 2, 2.5]);
    beat(play, 'snare', [1, 3]);
    if (section === 'refrain') beat(play, 'cymbal', every(1, beats), 0.5);
    else beat(play, 'hat', every(0.5, beats), 1.2);
    // Only the end returns before this, so an intro plays its melody here as well.
    sing(play, 'solo', bar);
  },
};

const rousing: Band = {
  channels: {
    snare: { ...drums.snare, level: 0.8, room: 0.3 },
    cymbal: { ...drums.cymbal, level: 0.7, room: 0.3 },
    kettledrum: { instrument: kettledrum, level: 0.7, right: 0.5, room: 0.28 },
    strings: { instrument: strings, level: 0.5, right: 0.3, room: 0.26 },
    basses: { instrument: strings, level: 0.4, right: 0.66, room: 0.2 },
    trumpets: { instrument: brass, level: 0.58, right: 0.56, room: 0.34 },
    horns: { instrument: brass, level: 0.15, right: 0.38, room: 0.4 },
  },
  bar(play, bar, beats, isFirst) {
    const { chord, section } = bar;
    // The end counts as full, which gives it the cymbal and the horns before it leaves the
    // function below.
    const isFull = section === 'refrain' || section === 'end';
    const root = from(38, chord[0]);
    play('basses', root, 0, beats);
    if (isFirst && isFull) beat(play, 'cymbal', [0]);
    if (isFull) for (const pitch of chord) play('horns', from(55, pitch), 0, beats);
    // The closing bar holds one chord: trumpets above the horns, over the basses and a single
    // stroke of the kettledrum.
    if (section === 'end') {
      for (const pitch of chord) play('trumpets', from(67, pitch), 0, beats);
      return play('kettledrum', root, 0, beats);
    }
    // Bows that never rest drive the march on.
    const steps = [root + 12, root + 19, root + 24, root + 19];
    // The four steps repeat every two quarters, and the first of each round is accented. The
    // remainder lets the pattern go on for a bar of any length.
    for (const [index, at] of every(0.5, beats).entries())
      play('strings', steps[index % steps.length]!, at, 0.3, index % 4 === 0 ? 1 : 0.7);
    // The stroke at 3 comes in full bars only and goes up a fifth, 7 semitones above the root.
    for (const at of isFull ? [0, 1.5, 2, 3, 3.5] : [0, 2])
      play('kettledrum', at === 3 ? root + 7 : root, at, 1, at === 0 ? 1 : 0.7);
    beat(play, 'snare', isFull ? [0, 1, 1.5, 1.75, 2, 3, 3.25, 3.5, 3.75] : [1, 3, 3.5, 3.75], 0.8);
    sing(play, 'trumpets', bar, isFull ? 1 : 0.8);
    // The horns add the melody an octave below the trumpets, while they also hold the chord from
    // above.
    if (isFull) sing(play, 'horns', bar, 1.3, -12);
  },
};

/**
 * The keys are the names by which a band is picked, so they must stay the same as those used to
 * ask for one.
 */
export const bands = { 流行: popular, 古典: classical, 摇滚: rock, 激昂: rousing };
