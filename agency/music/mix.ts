import { RATE } from '../films/music';
import type { Instrument } from './instruments';

export interface Channel {
  instrument: Instrument;
  level: number;
  /** 0 stands on the left, 1 on the right. */
  right: number;
  /** How much of it the room gives back. */
  room: number;
  /** How far an amplifier is driven beyond its limit. */
  drive?: number;
}

const hertzOf = (pitch: number) => 440 * 2 ** ((pitch - 69) / 12);

/** What one channel plays in the whole song. */
export function track(channel: Channel, seconds: number) {
  const sound = new Float32Array(Math.ceil(seconds * RATE));
  return {
    channel,
    sound,
    play(pitch: number, second: number, length: number, loud: number) {
      const start = Math.round(second * RATE);
      const tone = channel.instrument(hertzOf(pitch), length);
      const end = Math.min(tone.length, sound.length - start);
      for (let at = 0; at < end; at++) sound[start + at]! += tone[at]! * loud;
    },
  };
}
type Track = ReturnType<typeof track>;

/**
 * An amplifier at its limit, and its loudspeaker, which gives neither the deepest nor the highest. The
 * edge of the strings is taken off before, or nothing but a hiss would be left of a chord.
 */
function amplify(sound: Float32Array, drive: number) {
  let [soft, deep, first, second] = [0, 0, 0, 0];
  return sound.map((tone) => {
    soft += 0.22 * (tone - soft);
    const driven = Math.tanh(soft * drive);
    deep += 0.016 * (driven - deep);
    first += 0.55 * (driven - deep - first);
    second += 0.55 * (first - second);
    return second;
  });
}

/** Echoes of a hall, each of them duller than the one before. */
function room(sound: Float32Array, wider: number) {
  const answer = new Float32Array(sound.length);
  for (const delay of [0.0297, 0.0371, 0.0411, 0.0437]) {
    const loop = new Float32Array(Math.round((delay + wider) * RATE));
    let dull = 0;
    for (let at = 0; at < sound.length; at++) {
      const place = at % loop.length;
      const back = loop[place]!;
      dull += 0.6 * (back - dull);
      loop[place] = sound[at]! + dull * 0.8;
      answer[at]! += back / 4;
    }
  }
  for (const delay of [0.005, 0.0017]) {
    const loop = new Float32Array(Math.round((delay + wider) * RATE));
    for (let at = 0; at < answer.length; at++) {
      const place = at % loop.length;
      const back = loop[place]!;
      const tone = answer[at]! + back * 0.5;
      loop[place] = tone;
      answer[at] = back - tone * 0.5;
    }
  }
  return answer;
}

const LOUD = 0.15;
const TOP = 0.86;

/** Left and right by turns, all songs as loud as each other and none beyond the limit. */
export function mix(tracks: Track[]) {
  const { length } = tracks[0]!.sound;
  const [left, right, sent] = [0, 0, 0].map(() => new Float32Array(length)) as [
    Float32Array,
    Float32Array,
    Float32Array,
  ];
  for (const { channel, sound } of tracks) {
    const { level, drive } = channel;
    for (const [at, tone] of (drive ? amplify(sound, drive) : sound).entries()) {
      left[at]! += tone * level * Math.sqrt(1 - channel.right);
      right[at]! += tone * level * Math.sqrt(channel.right);
      sent[at]! += tone * level * channel.room;
    }
  }
  const rooms = [room(sent, 0), room(sent, 0.0011)] as const;
  const mixed = Float32Array.from({ length: length * 2 }, (_, index) => {
    const at = index >> 1;
    return index % 2 ? right[at]! + rooms[1][at]! : left[at]! + rooms[0][at]!;
  });
  const power = mixed.reduce((sum, tone) => sum + tone * tone, 0) / mixed.length;
  const gain = LOUD / Math.sqrt(power);
  const fade = 2 * 1.5 * RATE;
  return mixed.map(
    (tone, index) =>
      TOP * Math.tanh((tone * gain) / TOP) * Math.min(1, (mixed.length - index) / fade),
  );
}
