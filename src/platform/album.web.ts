import type { saveToAlbum as SaveToAlbum } from './album';
import { saveFile } from './saveFile';

/** A browser has no album: it downloads the file. */
export const saveToAlbum: typeof SaveToAlbum = async (address, name = 'picture', signal) => {
  const response = await fetch(address, { signal });
  const file = await response.blob();
  if (!response.ok || !/^(image|video)\//.test(file.type)) throw new Error('Nothing to save');
  saveFile(file, name);
  return address;
};
