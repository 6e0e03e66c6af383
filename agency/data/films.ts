import { closeSync, fstatSync, mkdtempSync, openSync, read, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { films as demoFilms } from '../films/catalogue';

/** A film as the film service keeps it. */
export interface Film {
  type: string;
  /** The open file. */
  file: number;
  length: number;
  cover?: Buffer;
  /** Only then can it be played. */
  isTranscoded: boolean;
}

/** What `films/make.ts` has made. */
const folder = join(__dirname, '../films/files');

const made = demoFilms.map(({ id }) => {
  const file = openSync(join(folder, `${id}.mp4`), 'r');
  return { id, type: 'video/mp4', file, length: fstatSync(file).size, isTranscoded: true };
});

/** By the ids that the film service has given them. */
export const films = () => new Map(made.map(({ id, ...film }): [string, Film] => [id, film]));

/** A file that has no name any more: it ends with the agency, however that ends. */
export function newFile() {
  const place = mkdtempSync(join(tmpdir(), 'agency-film-'));
  const file = openSync(join(place, 'film'), 'w+');
  rmSync(place, { recursive: true });
  return file;
}

const forgotten = new FinalizationRegistry(closeSync);

/** The file of a film that was uploaded goes with it, at the latest with its sandbox. */
export function keptFilm(type: string, file: number): Film {
  const film = { type, file, length: fstatSync(file).size, isTranscoded: false };
  forgotten.register(film, file);
  return film;
}

const readAt = promisify(read);
const STEP = 256 * 1024;

/** Holds on to the film, so that its file stays open while somebody watches. */
export async function* bytesOf({ film, from, to }: { film: Film; from: number; to: number }) {
  for (let at = from; at <= to; at += STEP) {
    const bytes = new Uint8Array(Math.min(STEP, to - at + 1));
    await readAt(film.file, bytes, 0, bytes.length, at);
    yield bytes;
  }
}

/** Enough of a film's first bytes to know its kind. */
export async function filmType(file: number) {
  const start = Buffer.alloc(12);
  await readAt(file, start, 0, start.length, 0);
  if (start.readUInt32BE(0) === 0x1a45dfa3) return 'video/webm';
  const [kind, brand] = [start.toString('latin1', 4, 8), start.toString('latin1', 8)];
  // Phones keep their pictures and sounds in the same kind of file.
  return kind === 'ftyp' && !/^(hei|hev|mif1|avif|M4A)/.test(brand) ? 'video/mp4' : undefined;
}
