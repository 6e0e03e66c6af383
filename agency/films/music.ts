export const RATE = 32000;
const BAR = 4;

/** Semitones above the key note: chords of four bars that lead back to the first one. */
const progressions = [
  [0, 9, 5, 7],
  [0, 7, 9, 5],
  [9, 5, 0, 7],
];
const THIRDS: Record<number, number> = { 0: 4, 5: 4, 7: 4, 9: 3 };
const pentatonic = [0, 2, 4, 7, 9, 12, 14, 16];

/** Chance that is the same at every run. */
export function chance(seed: number) {
  let state = seed * 7919 + 17;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

/** A plucked string: noise that runs round a loop and loses its edge. */
export function pluck(hertz: number, seconds: number, random: () => number) {
  const period = RATE / hertz;
  const loop = Float32Array.from({ length: Math.floor(period + 0.4) }, () => random() * 2 - 1);
  // A period is no whole number of steps: without what is left, high strings are out of tune.
  const rest = period + 0.5 - loop.length;
  const share = (1 - rest) / (1 + rest);
  let [dull, late] = [0, 0];
  return Float32Array.from({ length: Math.round(seconds * RATE) }, (_, index) => {
    const at = index % loop.length;
    const tone = loop[at]!;
    const next = 0.4985 * (tone + loop[(at + 1) % loop.length]!);
    late = share * (next - late) + dull;
    dull = next;
    loop[at] = late;
    return tone;
  });
}

/** An echo from each side, so that the strings stand in a room. */
function addRoom(sides: [Float32Array, Float32Array]) {
  for (const [index, side] of sides.entries())
    for (const [delay, share] of [
      [0.29 + index * 0.04, 0.3],
      [0.07 + index * 0.013, 0.18],
    ] as const) {
      const away = Math.round(delay * RATE);
      for (let at = away; at < side.length; at++) side[at]! += side[at - away]! * share;
    }
}

/** A quiet piece for strings, another one for each number: left and right by turns, from -1 to 1. */
export function compose(number: number, seconds: number) {
  const random = chance(number + 1);
  const length = Math.ceil(seconds * RATE);
  const sides = [new Float32Array(length), new Float32Array(length)] as [
    Float32Array,
    Float32Array,
  ];
  const beat = 60 / (76 + ((number * 7) % 24));
  const key = 50 + ((number * 5) % 9);
  const chords = progressions[number % progressions.length]!;

  const play = (note: number, time: number, volume: number, right: number) => {
    const start = Math.round(time * RATE);
    const sound = pluck(440 * 2 ** ((note - 69) / 12), 2.6, random);
    for (let at = 0; at < sound.length && start + at < length; at++) {
      const tone = sound[at]! * volume * Math.min(1, at / 60);
      sides[0][start + at]! += tone * (1 - right);
      sides[1][start + at]! += tone * right;
    }
  };

  for (let step = 0; (step * beat) / 2 < seconds - 1; step++) {
    const time = (step * beat) / 2;
    const chord = chords[Math.floor(step / (2 * BAR)) % chords.length]!;
    const inBar = step % (2 * BAR);
    if (inBar === 0) play(key - 12 + (chord > 7 ? chord - 12 : chord), time, 0.5, 0.5);
    const broken = [0, 7, 12, 12 + THIRDS[chord]!][step % 4]!;
    play(key + (chord > 7 ? chord - 12 : chord) + broken, time, 0.2, 0.3);
    if (inBar % 2 === 0 && random() < 0.72)
      play(key + 12 + pentatonic[Math.floor(random() * pentatonic.length)]!, time, 0.34, 0.68);
  }
  addRoom(sides);
  const loudest = sides
    .flatMap((side) => [...side])
    .reduce((top, tone) => Math.max(top, Math.abs(tone)), 0);
  return Float32Array.from({ length: length * 2 }, (_, index) => {
    const at = index >> 1;
    const end = Math.min(1, (length - at) / (2 * RATE));
    return (sides[index % 2]![at]! / loudest) * 0.8 * end;
  });
}
