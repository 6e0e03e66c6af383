/** The image host's small form of a picture: enough for a chat. One that is not there yet has none. */
export const reducedPicture = (url: string) => (url.startsWith('data:') ? url : `${url}!300w`);
