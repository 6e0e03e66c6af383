/*
 * Takes in films and covers over HTTP, and plays them back from the sandbox's `data.films`. A
 * browser first fetches a signature and then sends it in a header with each upload. An uploaded
 * film gets a random id, under which the later calls find it. It plays only once the convert call
 * has marked it as transcoded; that call does no converting, it just sets the mark.
 */
import { createHmac, randomUUID } from 'node:crypto';
import { closeSync, createWriteStream } from 'node:fs';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { Hono } from 'hono';
import { bytesOf, filmType, keptFilm, newFile } from '../data/films';
import { pictureType } from '../data/uploads';
import { record, text } from '../fields';
import { plain, query } from '../gateways/address';
import { sendPart } from '../gateways/files';
import type { Env, Request } from '../gateways/serve';
import { refuse } from '../refusal';
import type { Sandbox } from '../sandbox';
import { demoSettings } from '../settings';

const VALID = 48 * 60 * 60 * 1000;

/** Tells by itself that it was given here: what a browser has stored outlives the agency. */
const signatureOf = (time: string) =>
  `${time}.${createHmac('sha256', demoSettings().restSecret).update(time).digest('hex')}`;

function checkSignature(request: Request) {
  // The header holds the time of issue, a dot and the HMAC of that time. Nothing is stored: the
  // signature is worked out again from its own time and compared.
  const signature = request.req.header('x-signature') ?? '';
  const [time = ''] = signature.split('.');
  if (signature !== signatureOf(time)) refuse('上传签名无效');
  // Reached only with a matching signature, so the time is the one that was signed. It counts in
  // milliseconds, and 48 hours are 172,800,000 of them.
  if (Number(time) + VALID < Date.now()) refuse('上传签名已过期');
}

const find = ({ data }: Sandbox, id: string) => data.films.get(id) ?? refuse('视频文件不存在');

export const filmAddress = (id: string) => `${demoSettings().filmServiceUrl}/${id}/film`;
export const coverAddress = (id: string) => `${demoSettings().filmServiceUrl}/${id}/cover`;

/** Writes the body to a file as it comes: a film may be larger than the memory. */
async function receive(request: Request) {
  // An open file descriptor, which `autoClose: false` keeps open after writing so that the type
  // can be read from it.
  const file = newFile();
  const body = request.req.raw.body ?? [];
  // A stream that breaks closes its file by itself.
  await pipeline(body, createWriteStream('', { fd: file, autoClose: false })).catch(() =>
    refuse('上传中断'),
  );
  try {
    // Only now: browsers hear no refusal before they have sent everything.
    checkSignature(request);
    // On success the descriptor is handed on still open; closing it here would leave the kept film
    // without its file.
    return keptFilm((await filmType(file)) ?? refuse('请上传视频文件'), file);
  } catch (error) {
    // Whatever is refused after the body has arrived gives its descriptor back here, before the
    // refusal goes on to the caller.
    closeSync(file);
    throw error;
  }
}

const nothing = record({});
const form = async (request: Request) =>
  Object.fromEntries(new URLSearchParams(await request.req.text()));

/** Keeps films, makes them ready for playing and plays them. */
export const filmService = new Hono<Env>()
  .get(
    '/Article/GetSignature',
    plain(query, nothing, () => ({ result: { SIG: signatureOf(String(Date.now())) } })),
  )
  .post(
    '/films/upload',
    plain(query, record({ name: text }), async (_, { data }, request) => {
      const VideoId = randomUUID();
      // The entry is set only after `receive` has succeeded, so a refused upload leaves none
      // behind.
      data.films.set(VideoId, await receive(request));
      return { VideoId, VideoURL: filmAddress(VideoId) };
    }),
  )
  .put(
    '/films/cover',
    plain(query, record({ id: text }), async ({ id }, sandbox, request) => {
      // Read in full before the signature is checked, for the same reason as with films, but held
      // in memory.
      const picture = Buffer.from(await request.req.arrayBuffer());
      checkSignature(request);
      if (!pictureType(picture)) refuse('请上传 JPG、PNG 或 WebP 图片');
      find(sandbox, id).cover = picture;
      return { ImageUrl: coverAddress(id) };
    }),
  )
  .post(
    '/Profile/Video/ConvertVodFile',
    plain(form, record({ fileId: text }), ({ fileId }, sandbox) => {
      find(sandbox, fileId).isTranscoded = true;
      return { Code: 0 };
    }),
  )
  .get(
    '/films/:id/film',
    plain(query, nothing, (_, sandbox, request) => {
      const film = find(sandbox, request.req.param('id')!);
      if (!film.isTranscoded) refuse('视频尚未转码');
      // The bytes are read only for the range that is asked for, so a player can jump within a
      // long film.
      return sendPart(
        request,
        film.type,
        film.length,
        (from, to) => Readable.toWeb(Readable.from(bytesOf({ film, from, to }))) as ReadableStream,
      );
    }),
  )
  .get('/films/:id/cover', (request) => {
    // Not wrapped in `plain`: an unknown film and one without a cover both get a plain 404 in
    // place of a refusal text.
    const cover = request.get('sandbox').data.films.get(request.req.param('id'))?.cover;
    return cover
      ? request.body(new Uint8Array(cover), 200, { 'Content-Type': pictureType(cover)! })
      : request.notFound();
  });
