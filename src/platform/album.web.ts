import type { saveToAlbum as SaveToAlbum } from './album';

/** A browser has no album: it downloads the file. */
export const saveToAlbum: typeof SaveToAlbum = async (address, name = 'picture', signal) => {
  const response = await fetch(address, { signal });
  const file = await response.blob();
  if (!response.ok || !/^(image|video)\//.test(file.type)) throw new Error('Nothing to save');
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  // The browser reads it after this call.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return address;
};
