/**
 * Plays the songs of the music library. Run it after changing a score, a band or an instrument:
 * `node --import tsx agency/music/make.ts`, with the names of the songs to play anew, or none for
 * all. It needs ffmpeg.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chance, RATE } from '../films/music';
import { bands } from './bands';
import { fileOf } from './catalogue';
import { mix, track } from './mix';
import { barsOf, scores } from './scores';

const FILES = join(__dirname, 'files');
/** How long the last chord may ring on after its bar. */
const TAIL = 1.5;

function perform(score: (typeof scores)[number]) {
  const { beats = 4, tempo, genre } = score;
  const band = bands[genre];
  const bars = barsOf(score);
  const quarter = 60 / tempo;
  const seconds = bars.length * beats * quarter + TAIL;
  const tracks = new Map(
    Object.entries(band.channels).map(([name, channel]) => [name, track(channel, seconds)]),
  );
  const random = chance(score.key);
  for (const [index, bar] of bars.entries()) {
    const isFirst = bars[index - 1]?.section !== bar.section;
    band.bar(
      (name, pitch, at, length, loud = 1) => {
        // People are never quite together.
        const late = random() * 0.008;
        const second = (index * beats + at) * quarter + late;
        tracks.get(name)!.play(pitch, second, length * quarter, loud * (0.92 + random() * 0.16));
      },
      bar,
      beats,
      isFirst,
    );
  }
  return mix([...tracks.values()]);
}

function makeAll(names: string[]) {
  mkdirSync(FILES, { recursive: true });
  for (const score of scores) {
    if (names.length > 0 && !names.includes(score.song)) continue;
    const sound = ['-f', 'f32le', '-ar', `${RATE}`, '-ac', '2', '-i', '-'];
    const options = ['-c:a', 'libmp3lame', '-b:a', '80k', '-bitexact', '-map_metadata', '-1'];
    execFileSync(
      'ffmpeg',
      ['-y', '-loglevel', 'error', ...sound, ...options, join(FILES, fileOf(score.song))],
      { input: Buffer.from(perform(score).buffer), stdio: ['pipe', 'inherit', 'inherit'] },
    );
  }
}

makeAll(process.argv.slice(2));
