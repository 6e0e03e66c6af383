import { randomUUID } from 'node:crypto';
import type { Data } from '../data';
import { day } from '../dates';
import { number, record, text } from '../fields';
import { parse } from '../gateways/rest';
import { refuse } from '../refusal';
import { readPicture } from './picture';

const policy = record({ 'save-key': text, bucket: text, expiration: number, date: text });

/** Allows one upload to a bucket, for as long as the policy says. */
export function signUpload({ messaging }: Data, Bucket: string, date: string, Policy: string) {
  const asked = policy(parse(Buffer.from(Policy, 'base64').toString()), 'Policy');
  if (asked.bucket !== Bucket || asked.date !== date) refuse('上传策略与请求不符');
  if (asked.expiration * 1000 < Date.now()) refuse('上传策略已过期');
  messaging.allowedUploads.push(asked);
  return { Signature: randomUUID().replaceAll('-', '') };
}

/** Uses up what was allowed for a bucket, or refuses. */
export function allowedUpload({ messaging }: Data, bucket: string) {
  const { allowedUploads } = messaging;
  const found = allowedUploads.findIndex(
    (one) => one.bucket === bucket && one.expiration * 1000 >= Date.now(),
  );
  if (found < 0) refuse('上传未经授权');
  allowedUploads.splice(found, 1);
}

/** Keeps a picture and tells its true size. */
export function storePicture({ uploads }: Data, base64: string) {
  const bytes = Buffer.from(base64, 'base64');
  const picture = readPicture(bytes) ?? refuse('请上传 JPG、PNG、GIF 或 WebP 图片');
  const name = randomUUID().replaceAll('-', '');
  const Path = `/${day(0).replaceAll('-', '')}/${name}.${picture.FileType.toLowerCase()}`;
  uploads.set(Path, bytes);
  return { Path, ...picture };
}
