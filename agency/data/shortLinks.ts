/** Where each short link leads, by the last part of its address. */
export const shortLinks = () => new Map<string, string>();
