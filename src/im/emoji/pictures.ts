import { observable, runInAction } from 'mobx';
import { log } from '@/platform/log';
import { emojiCodes, isEmojiCode } from './codes';
import { loadPictures } from './loadPictures';

/** The codes' pictures as data addresses, in the codes' order; empty until they have been loaded. */
export const emojiPictures = observable.array<string>([], { deep: false });

/** From a code to its picture. */
export const maps = {
  has: isEmojiCode,
  get: (code: string) => emojiPictures[emojiCodes.indexOf(code)],
};

let loading: Promise<void> | undefined;

/** To be called before the first picture shows. A failed load is tried again by the next call. */
export const prepareEmojiPictures = () =>
  (loading ??= load().catch((error: unknown) => {
    loading = undefined;
    log.debug('emoji pictures', error);
  }));

async function load() {
  const { default: pictures } = await loadPictures();
  const addresses = Object.values(pictures).map((data) => `data:image/png;base64,${data}`);
  runInAction(() => emojiPictures.replace(addresses));
}
