/*
 * Draws an airline's picture point by point and encodes it as PNG with nothing but zlib. The
 * two-character code gives a number, from which `airlineLogo` takes colour, slope and stripes;
 * `png` asks it for each point and `chunk` frames the parts.
 */
import { crc32, deflateSync } from 'node:zlib';
import type { Request } from './serve';

const SIZE = 90;

function chunk(type: string, content: Buffer) {
  const body = Buffer.concat([Buffer.from(type), content]);
  // Eight bytes more: four for the length, which counts the content alone, and four for the
  // checksum, which covers type and content.
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(content.length);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

/** A PNG picture of this size, without transparency: `colour` tells the one of each point. */
function png(size: number, colour: (x: number, y: number) => readonly number[]) {
  // Each row begins with a 0, PNG's sign for an unfiltered row.
  const rows = Array.from({ length: size }, (_, y) => [
    0,
    ...Array.from({ length: size }, (__, x) => colour(x, y)).flat(),
  ]);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(size);
  header.writeUInt32BE(size, 4);
  // Eight bits per channel, and colour type 2 for plain RGB.
  header.set([8, 2], 8);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

const blue = [31, 111, 178];
const palette = [
  blue,
  [196, 52, 62],
  [21, 158, 125],
  [226, 132, 38],
  [108, 78, 168],
  [40, 60, 110],
  [176, 46, 120],
];
const white = [255, 255, 255];

/** A wing over a coloured ground; the code decides colour and slope. No airline's own mark is like it. */
export function airlineLogo(request: Request) {
  const [, code] = /^(\w{2})\.png$/.exec(request.req.param('name') ?? '') ?? [];
  if (!code) return request.notFound();
  // "CA" gives 12 * 36 + 10 = 442: the second colour, slope 1 and two stripes.
  const seed = parseInt(code, 36);
  const ground = palette[seed % palette.length]!;
  const slope = 0.5 + (seed % 5) / 4;
  const lines = 1 + (seed % 3);
  const picture = png(SIZE, (x, y) => {
    const [across, up] = [x / SIZE - 0.5, 0.5 - y / SIZE];
    const height = up - across * slope;
    const isWing = Math.abs(height) < 0.26 && Math.abs(across) < 0.3;
    // Two stripes make three parts, of which the middle one shows the ground.
    const part = Math.floor(((height + 0.26) / 0.52) * (lines * 2 - 1));
    return isWing && part % 2 === 0 ? white : ground;
  });
  return request.body(new Uint8Array(picture), 200, {
    'Content-Type': 'image/png',
    'Cache-Control': 'max-age=300',
  });
}
