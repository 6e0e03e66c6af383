/** The image host's small form of a picture: enough for a chat. */
export const reducedPicture = (url: string) => `${url}!300w`;
