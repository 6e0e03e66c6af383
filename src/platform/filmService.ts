/** Where the browser uploads films. Whoever has one uploaded tells the address. */
export const filmService = { url: '' };
