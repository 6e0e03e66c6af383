interface Picture {
  FileType: 'PNG' | 'GIF' | 'WEBP' | 'JPEG';
  Width: number;
  Height: number;
  Frames: number;
}

/** What stands before each picture of an animation. */
const FRAMES = { GIF: '\x21\xf9\x04', WEBP: 'ANMF' };
const framesIn = (bytes: Buffer, kind: keyof typeof FRAMES) =>
  bytes.toString('latin1').split(FRAMES[kind]).length - 1 || 1;

const png = (bytes: Buffer) => [bytes.readUInt32BE(16), bytes.readUInt32BE(20)] as const;
const gif = (bytes: Buffer) => [bytes.readUInt16LE(6), bytes.readUInt16LE(8)] as const;

/** Lossy, lossless and extended files keep their size in places of their own. */
function webp(bytes: Buffer) {
  const kind = bytes.toString('latin1', 12, 16);
  if (kind === 'VP8X') return [bytes.readUIntLE(24, 3) + 1, bytes.readUIntLE(27, 3) + 1] as const;
  if (kind === 'VP8L') {
    const bits = bytes.readUInt32LE(21);
    return [(bits & 0x3fff) + 1, ((bits >> 14) & 0x3fff) + 1] as const;
  }
  return [bytes.readUInt16LE(26) & 0x3fff, bytes.readUInt16LE(28) & 0x3fff] as const;
}

const ORIENTATION = 0x0112;

/** Whether the picture was taken with the phone held upright and stored lying on its side. */
function liesOnItsSide(exif: Buffer) {
  const tiff = exif.subarray(6);
  const isLittle = tiff.toString('latin1', 0, 2) === 'II';
  const short = (at: number) => (isLittle ? tiff.readUInt16LE(at) : tiff.readUInt16BE(at));
  const start = isLittle ? tiff.readUInt32LE(4) : tiff.readUInt32BE(4);
  for (let entry = 0; entry < short(start); entry++) {
    const at = start + 2 + entry * 12;
    if (short(at) === ORIENTATION) return short(at + 8) >= 5;
  }
  return false;
}

function jpeg(bytes: Buffer) {
  let isTurned = false;
  for (let at = 2; ; at += 2 + bytes.readUInt16BE(at + 2)) {
    const marker = bytes[at + 1]!;
    const isExif = marker === 0xe1 && bytes.toString('latin1', at + 4, at + 8) === 'Exif';
    if (isExif) isTurned = liesOnItsSide(bytes.subarray(at + 4));
    // Start of a frame; the other three of the range are tables.
    if (marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker)) {
      const [height, width] = [bytes.readUInt16BE(at + 5), bytes.readUInt16BE(at + 7)];
      return isTurned ? ([height, width] as const) : ([width, height] as const);
    }
  }
}

function measure(bytes: Buffer): Picture | undefined {
  const [beginning, form] = [bytes.toString('latin1', 0, 4), bytes.toString('latin1', 8, 12)];
  const picture = (
    FileType: Picture['FileType'],
    [Width, Height]: readonly [number, number],
    Frames = 1,
  ) => ({ FileType, Width, Height, Frames });
  if (beginning === '\x89PNG') return picture('PNG', png(bytes));
  if (beginning === 'GIF8') return picture('GIF', gif(bytes), framesIn(bytes, 'GIF'));
  if (beginning === 'RIFF' && form === 'WEBP') {
    return picture('WEBP', webp(bytes), framesIn(bytes, 'WEBP'));
  }
  if (beginning.startsWith('\xff\xd8\xff')) return picture('JPEG', jpeg(bytes));
  return undefined;
}

/** What kind of picture these bytes are and how large it shows; nothing if they are none. */
export function readPicture(bytes: Buffer) {
  try {
    return measure(bytes);
  } catch {
    return undefined; // it ends before it has told its size
  }
}
