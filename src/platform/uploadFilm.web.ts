import { filmProblem } from './filmProblem.web';
import { fileOf } from './filmSource.web';
import { log } from './log';
import { sendLarge } from './sendLarge';
import type { FilmUpload, uploadFilm as UploadFilm } from './uploadFilm';

/** For the user. */
const LOST = '视频上传失败，可能网络不佳，请稍后再试！';

interface Answer {
  VideoURL?: string;
  VideoId?: string;
  /** Why not. */
  Msg?: string;
}

/** What the film service has taken already; only its picture may be missing. */
const taken = new WeakMap<File, Answer>();

export const uploadFilm: typeof UploadFilm = async (upload) => {
  const { path } = upload;
  const film = fileOf(path);
  if (!film) throw new Error(await filmProblem(path));
  const picture = await drawCover(path, film);
  const answer =
    taken.get(film) ??
    (await send(
      upload,
      'POST',
      `upload?name=${encodeURIComponent(film.name)}`,
      film,
      upload.onSent,
    ));
  if (!answer.VideoURL || !answer.VideoId) return answer;
  taken.set(film, answer);
  await send(upload, 'PUT', `cover?id=${encodeURIComponent(answer.VideoId)}`, picture);
  return answer;
};

async function send(
  { signature, serviceUrl }: FilmUpload,
  method: string,
  place: string,
  body: Blob,
  onSent?: FilmUpload['onSent'],
): Promise<Answer> {
  const headers = { 'X-Signature': signature };
  const { status, text } = await sendLarge({
    method,
    address: `${serviceUrl}/${place}`,
    headers,
    body,
    onSent,
  }).catch(() => ({ status: 0, text: '' }));
  const answer = readAnswer(text);
  if (status === 200 && answer) return answer;
  throw new Error(answer?.Msg || LOST);
}

function readAnswer(text: string) {
  try {
    return JSON.parse(text) as Answer | null;
  } catch {
    return null;
  }
}

/** Bytes of the film that are held in memory for its picture. */
const MOST_CACHED = 1_000_000;
/** In pixels; it lies behind a title, or as wide as a phone. */
const COVER_WIDTH = 750;

/** A picture out of the film. A file that has none is no film. */
async function drawCover(path: string, film: File): Promise<Blob> {
  const { ALL_FORMATS, BlobSource, CanvasSink, EncodedPacketSink, Input } =
    await import('mediabunny').catch(() => {
      throw new Error(LOST);
    });
  // The browser's own player would load a good part of the film for it.
  const input = new Input({
    source: new BlobSource(film, { maxCacheSize: MOST_CACHED }),
    formats: ALL_FORMATS,
  });
  try {
    const track = (await input.getPrimaryVideoTrack())!;
    const packets = new EncodedPacketSink(track);
    const first = (await packets.getFirstKeyPacket())!;
    // Many films begin in the dark. To draw any but a key picture takes all those before it.
    const { timestamp } = (await packets.getNextKeyPacket(first)) ?? first;
    const { canvas } = (await new CanvasSink(track, { width: COVER_WIDTH }).getCanvas(timestamp))!;
    return await new Promise<Blob>((resolve) =>
      (canvas as HTMLCanvasElement).toBlob((picture) => resolve(picture!), 'image/jpeg', 0.8),
    );
  } catch (error) {
    log.debug('The film cannot be read', error);
    throw new Error(await filmProblem(path));
  } finally {
    input.dispose();
  }
}
