import dayjs from 'dayjs';
import { bytesToBase64, utf8ToBytes } from '@/net/crypto';
import { IMGatewayClient } from './IMGatewayClient';
import type { UploadedImage } from './records';

interface ImageUploadReply {
  /** Missing when the picture was not taken. */
  Path?: string;
  FileType?: string;
  Frames?: number;
  Width: number;
  Height: number;
}

const VALID_SECONDS = 3600;

/** How the Base64 text of each kind of picture begins. */
const beginnings = { png: 'iVBOR', gif: 'R0lGOD', webp: 'UklGR' };

const extensionOf = (base64: string) =>
  Object.entries(beginnings).find(([, beginning]) => base64.startsWith(beginning))?.[0] ?? 'jpg';

/** A version-4 UUID without its hyphens. */
const randomId = () =>
  'xxxxxxxxxxxx4xxxyxxxxxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16);
    return (place === 'x' ? digit : (digit % 4) + 8).toString(16);
  });

/** What the storage is asked to allow. */
function uploadPolicy(bucket: string, base64: string) {
  const now = dayjs();
  return {
    'save-key': `/${now.format('YYYYMMDD')}/${randomId()}.${extensionOf(base64)}`,
    bucket,
    expiration: Math.round(now.valueOf() / 1000) + VALID_SECONDS,
    date: now.toDate().toUTCString(),
  };
}

/** Brings pictures of chats to the messaging storage. */
export class IMImageUploader {
  constructor(
    readonly bucket: string,
    /** Has an upload allowed; fails when it is not. */
    private readonly sign: (bucket: string, date: string, policy: string) => Promise<unknown>,
    private readonly gateway = new IMGatewayClient(),
  ) {}

  async uploadImage(base64: string): Promise<UploadedImage> {
    const policy = uploadPolicy(this.bucket, base64);
    const text = bytesToBase64(utf8ToBytes(JSON.stringify(policy)));
    await this.sign(this.bucket, policy.date, text);
    const request = { BucketName: this.bucket, ImageBytes: base64 };
    const reply = await this.gateway.invokeAsync<ImageUploadReply | null>(
      'Base.ImageUpload',
      request,
    );
    if (!reply?.Path) throw new Error('The picture was not stored');
    return {
      url: reply.Path,
      imageWidth: reply.Width,
      imageHeight: reply.Height,
      imageType: reply.FileType,
      imageFrames: reply.Frames,
      fileSize: '',
      mimetype: '',
    };
  }
}
