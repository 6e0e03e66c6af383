import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { log } from './log';

/** What nobody else may read: kept enciphered, with a key that only this device holds. */
export interface Secrets {
  /** Never fails: what cannot be read has to be typed again. */
  load: (key: string) => Promise<string | null>;
  save: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
}

const failed = (error: unknown) => log.debug('The protected store does not answer', error);

export const secrets: Secrets = {
  load: (key) =>
    getItemAsync(key).catch((error) => {
      failed(error);
      return null;
    }),
  save: (key, text) => setItemAsync(key, text).catch(failed),
  remove: (key) => deleteItemAsync(key).catch(failed),
};
