import { settings } from '../settings';
import { callBack, post } from './http';

export class VideoTranscoding {
  /** Has an uploaded video made ready for playing. An error status calls neither. */
  static invoke(
    fileId: string,
    onSuccess: (text: string) => void,
    onError?: (error: Error) => void,
  ) {
    callBack(
      'ConvertVodFile',
      post(
        settings.transcodingUrl,
        `fileId=${encodeURIComponent(fileId)}`,
        'application/x-www-form-urlencoded',
      ),
      ({ ok, text }) => ok && onSuccess(text),
      (error) => onError?.(error),
    );
  }
}
