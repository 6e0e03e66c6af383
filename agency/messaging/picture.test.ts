/*
 * Runs readPicture over real and hand-made bytes of several formats and compares the kind, the
 * sides and the number of frames. It reads the photograph from disk while loading, so that file
 * has to exist before any case can run.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readPicture } from './picture';
import { fileFolder } from './resources';

const upright = readFileSync(join(fileFolder, 'photos/gate.jpg'));
/** As a phone writes it that was held upright: the sensor's picture, and a note to turn it. */
const exif = Buffer.from('ffe1002245786966000049492a00080000000100120103000100000006000000', 'hex');
/**
 * The note goes in after the first two bytes, where jpeg begins its walk, so it is met before the
 * frame that holds the size. The same stored sides must then come out exchanged, 900 by 600.
 */
const turned = Buffer.concat([upright.subarray(0, 2), exif, Buffer.alloc(4), upright.subarray(2)]);

const base64 = (text: string) => Buffer.from(text, 'base64');
const gif =
  'R0lGODlhAwACAPAAAP8AAAAAACH5BAAAAAAAIf8LTkVUU0NBUEUyLjADAQAAACwAAAAAAwACAAACAoRfACH5BAAAAAAALAAAAAADAAIAgAAA/wAAAAIChF8AOw==';
const webp =
  'UklGRjgAAABXRUJQVlA4ICwAAACQAQCdASoDAAIAAsBMJaACdLoAA5gA/u5DH+5sc4twV/9tD/9aH/60P+lAAA==';
const animated =
  'UklGRsQAAABXRUJQVlA4WAoAAAASAAAAAwAAAQAAQU5JTQYAAAD/////AQBBTk1GSAAAAAAAAAAAAAMAAAEAAGQAAABWUDggMAAAANABAJ0BKgQAAgACADQloAJ0ugH4AAOwAP7w6Pf/ILlhdcjX/yA/5Af8gP/48gAAAEFOTUZIAAAAAAAAAAAAAwAAAQAAZAAAAFZQOCAwAAAA0AEAnQEqBAACAAIANCWgAnS6AfgAA7AA/vDo9/8guWF1yNf/ID/kB/yA//jyAAAA';

it.each([
  ['a photograph', upright, ['JPEG', 600, 900, 1]],
  ['one that shows turned', turned, ['JPEG', 900, 600, 1]],
  ['an animation', base64(gif), ['GIF', 3, 2, 2]],
  ['a lossy picture', base64(webp), ['WEBP', 3, 2, 1]],
  ['a lossless one', base64('UklGRhwAAABXRUJQVlA4TA8AAAAvAkAAAAcQ/Y/+ByKi/wEA'), ['WEBP', 3, 2, 1]],
  ['an animated one', base64(animated), ['WEBP', 4, 2, 2]],
  ['a picture that breaks off', upright.subarray(0, 20), undefined],
])('reads %s', (_, bytes, expected) => {
  const picture = readPicture(bytes);
  // The values come in the order in which measure builds its object: kind, width, height, frames.
  // The && lets undefined through for bytes that cannot be read.
  expect(picture && Object.values(picture)).toEqual(expected);
});
