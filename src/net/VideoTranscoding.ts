import { settings } from '@/settings';
import { callBack, post } from './http';

const convert = (fileId: string, signal?: AbortSignal) =>
  post(
    settings.transcodingUrl,
    `fileId=${encodeURIComponent(fileId)}`,
    'application/x-www-form-urlencoded',
    { signal },
  );

/** Has uploaded videos made ready for playing. */
export class VideoTranscoding {
  /** An error status calls neither. */
  static invoke(
    fileId: string,
    onSuccess: (text: string) => void,
    onError?: (error: Error) => void,
  ) {
    callBack(
      'ConvertVodFile',
      convert(fileId),
      ({ ok, text }) => ok && onSuccess(text),
      (error) => onError?.(error),
    );
  }

  /** For callers that wait: an error status is a failure, too. */
  static async execute(fileId: string, signal?: AbortSignal) {
    const { ok, text } = await convert(fileId, signal);
    if (!ok) throw new Error('The video is not converted');
    return text;
  }
}
