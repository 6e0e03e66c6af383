import { chance, pluck, RATE } from '../films/music';

/** A tone of this pitch and length, at most about 1 loud; it may ring on after its end. */
export type Instrument = (hertz: number, seconds: number) => Float32Array;

const random = chance(5);
const noise = () => random() * 2 - 1;

const tone = (seconds: number, at: (time: number) => number) =>
  Float32Array.from({ length: Math.round(seconds * RATE) }, (_, index) => at(index / RATE));

/** From the start to its end, with a short fall after it, so that nothing clicks. */
const held = (time: number, seconds: number, attack: number, release: number) =>
  Math.min(1, time / attack) * Math.max(0, Math.min(1, 1 + (seconds - time) / release));

const wave = (hertz: number, time: number) => Math.sin(2 * Math.PI * hertz * time);

/** Takes off the edge of a saw, which would sound as a false tone. */
function smooth(phase: number, step: number) {
  if (phase < step) return (phase / step) * (2 - phase / step) - 1;
  if (phase > 1 - step) return ((phase - 1) / step) * ((phase - 1) / step + 2) + 1;
  return 0;
}

interface Saws {
  /** How far they lie apart, as parts of the pitch: many players are never quite together. */
  apart: number[];
  attack: number;
  release: number;
  /** How far the filter opens as the tone grows, in hertz. */
  bright: number;
  vibrato?: number;
}

const saws =
  ({ apart, attack, release, bright, vibrato = 0 }: Saws): Instrument =>
  (hertz, seconds) => {
    const phases = apart.map(() => random());
    let first = 0;
    let second = 0;
    return tone(seconds + release, (time) => {
      const bend = 1 + vibrato * Math.min(1, time * 2) * wave(5.4, time);
      let sum = 0;
      for (const [index, off] of apart.entries()) {
        const step = (hertz * bend * (1 + off)) / RATE;
        const phase = (phases[index]! + step) % 1;
        phases[index] = phase;
        sum += 2 * phase - 1 - smooth(phase, step);
      }
      const loud = held(time, seconds, attack, release);
      const open = 1 - Math.exp((-2 * Math.PI * (hertz + bright * loud)) / RATE);
      first += open * (sum / apart.length - first);
      second += open * (first - second);
      return second * loud;
    });
  };

export const strings = saws({
  apart: [-0.004, 0, 0.005],
  attack: 0.14,
  release: 0.35,
  bright: 2200,
  vibrato: 0.004,
});
export const brass = saws({
  apart: [-0.002, 0.002],
  attack: 0.045,
  release: 0.14,
  bright: 4200,
  vibrato: 0.002,
});
export const lead = saws({
  apart: [0, 0.003],
  attack: 0.01,
  release: 0.08,
  bright: 3200,
  vibrato: 0.006,
});
export const bass = saws({ apart: [0], attack: 0.006, release: 0.06, bright: 500 });

/** The higher a part of its sound, the sooner it has gone. */
export const piano: Instrument = (hertz, seconds) =>
  tone(seconds + 0.3, (time) => {
    let sum = 0;
    for (let part = 1; part <= 7 && part * hertz < RATE / 2.2; part++)
      sum +=
        (wave(hertz * part * (1 + 0.0003 * part * part), time) / part ** 1.3) *
        Math.exp(-time * (1 + hertz / 400) * (0.6 + part * 0.5));
    return sum * 0.55 * held(time, seconds, 0.003, 0.3);
  });

/** One wave that bends another: struck bars, as in an electric piano. */
export const bars: Instrument = (hertz, seconds) =>
  tone(seconds + 0.4, (time) => {
    const strike = 1.6 * Math.exp(-time * 5) * wave(hertz, time) + 0.25 * wave(hertz * 7, time);
    const fall = Math.exp(-time * 1.6) * held(time, seconds, 0.004, 0.4);
    return Math.sin(2 * Math.PI * hertz * time + strike * Math.exp(-time * 2)) * fall;
  });

export const flute: Instrument = (hertz, seconds) => {
  let breath = 0;
  return tone(seconds + 0.12, (time) => {
    const shake = (0.9 * Math.min(1, time * 1.5) * wave(5, time) * hertz) / 1000;
    const turn = 2 * Math.PI * hertz * time + shake;
    breath += 0.2 * (noise() - breath);
    const sound = Math.sin(turn) + 0.28 * Math.sin(2 * turn) + 0.1 * Math.sin(3 * turn);
    return (sound * 0.7 + breath * 0.12) * held(time, seconds, 0.07, 0.12);
  });
};

/** A string that rings on, and one that the hand stops at once. */
export const harp: Instrument = (hertz) => pluck(hertz, 2.4, random);
export const guitar: Instrument = (hertz, seconds) =>
  pluck(hertz, seconds + 0.04, random).map((sound, index) => {
    const time = index / RATE;
    return sound * held(time, seconds, 0.001, 0.04);
  });

/** Drums have no pitch to be told; the kettledrum has. */
export const kick: Instrument = () =>
  tone(0.32, (time) => {
    const turn = 48 * time + 4.2 * (1 - Math.exp(-time * 32));
    return Math.sin(2 * Math.PI * turn) * Math.exp(-time * 11) * Math.min(1, time * 900);
  });

/** Noise without its low part. */
function hiss(seconds: number, fall: number, low: number) {
  let deep = 0;
  return tone(seconds, (time) => {
    const sound = noise();
    deep += low * (sound - deep);
    return (sound - deep) * Math.exp(-time * fall);
  });
}

export const snare: Instrument = () => {
  const wires = hiss(0.24, 19, 0.25);
  return wires.map((sound, index) => {
    const time = index / RATE;
    return sound * 0.75 + 0.5 * wave(188, time) * Math.exp(-time * 26);
  });
};
export const hat: Instrument = () => hiss(0.07, 65, 0.75);
export const cymbal: Instrument = () => hiss(1.6, 2.6, 0.6);

export const kettledrum: Instrument = (hertz) =>
  tone(1.3, (time) => {
    const skin = wave(hertz, time) + 0.5 * wave(hertz * 1.5, time) + 0.3 * wave(hertz * 1.98, time);
    const stick = noise() * Math.exp(-time * 90) * 0.4;
    return (skin * 0.6 * Math.exp(-time * 3.4) + stick) * Math.min(1, time * 700);
  });
