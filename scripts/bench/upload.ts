/*
 * Measures how far a page's memory rises while it uploads a large film. The film is made first:
 * the packets of a sample are repeated and padded until they come to about FILM_MB, and written to
 * a temporary folder. The page then uploads it while its memory is read again and again, and the
 * highest reading counts.
 */
import type { Browser } from '@playwright/test';
import {
  ALL_FORMATS,
  EncodedPacketSink,
  type EncodedPacket,
  EncodedVideoPacketSource,
  FilePathSource,
  FilePathTarget,
  Input,
  Mp4OutputFormat,
  Output,
} from 'mediabunny';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { button, visibleText } from '../../e2e/app';
import { chooseFilm, openLibrary } from '../../e2e/films';
import { memoryOf } from './memory';
import { appPage } from './page';

const MB = 1_000_000;
const FILM_MB = 200;
const SECONDS = 40;

/** What H.264 has to fill a picture up with: a unit of this kind, its length in front, and an end. */
function filler(bytes: number) {
  // The length in the first four bytes leaves itself out: 1000 bytes in all give 996. Byte 4 is
  // the unit's type, 12 for filler data, and the last byte closes it.
  const unit = Buffer.alloc(bytes, 0xff);
  unit.writeUInt32BE(bytes - 4);
  unit[4] = 12;
  unit[bytes - 1] = 0x80;
  return unit;
}

/** A film with as many bytes for each second as a phone's camera writes. */
async function writeFilm(path: string) {
  const input = new Input({
    source: new FilePathSource('agency/messaging/files/film.mp4'),
    formats: ALL_FORMATS,
  });
  const track = (await input.getPrimaryVideoTrack())!;
  const source = new EncodedVideoPacketSource('avc');
  const output = new Output({ format: new Mp4OutputFormat(), target: new FilePathTarget(path) });
  output.addVideoTrack(source);
  await output.start();
  const packets: EncodedPacket[] = [];
  for await (const packet of new EncodedPacketSink(track).packets()) packets.push(packet);
  const length = await track.computeDuration();
  // Rounds up to whole repeats: a sample of 12 seconds runs 4 times, which makes 48.
  const rounds = Math.ceil(SECONDS / length);
  // With 4 rounds of 300 packets, each packet gets 166,667 bytes of filling on top of its own
  // data.
  const fill = filler(Math.round((FILM_MB * MB) / rounds / packets.length));
  const decoderConfig = (await track.getDecoderConfig())!;
  for (let round = 0; round < rounds; round++)
    for (const packet of packets) {
      const data = Buffer.concat([packet.data, fill]);
      // Each round starts where the one before ended, so timestamps go on rising: 0.5 s becomes
      // 12.5 s in the second round of a 12-second sample.
      const timestamp = packet.timestamp + round * length;
      await source.add(packet.clone({ data, timestamp }), { decoderConfig });
    }
  await output.finalize();
  input.dispose();
}

/** How much more memory the page takes at most while a film is uploaded. */
export async function measureUpload(browser: Browser, baseURL: string, agencyPort: number) {
  const folder = mkdtempSync(join(tmpdir(), 'film-'));
  const path = join(folder, 'film.mp4');
  await writeFilm(path);
  const { context, page } = await appPage(browser, baseURL, agencyPort);
  await openLibrary(page);
  await chooseFilm(page, '上传', path);
  await page.waitForTimeout(3000); // the preview loads
  const before = await memoryOf(page);
  let most = before;
  await button(page, '发布').click();
  const end = visibleText(page, /视频发布成功|上传失败|无法打开/);
  // Failure texts end the loop too; the error is thrown only after context and folder are gone.
  while (!(await end.count())) most = Math.max(most, await memoryOf(page));
  const outcome = await end.innerText();
  await context.close();
  rmSync(folder, { recursive: true });
  if (!outcome.includes('成功')) throw new Error(outcome);
  const more = most - before;
  return `raises the page’s memory by ${((100 * more) / FILM_MB).toFixed(1)} % of its size while it is uploaded  (${Math.round(before)} MB to ${Math.round(most)} MB)`;
}
