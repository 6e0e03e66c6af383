const links = new Map<string, string>();

/**
 * Where each short link leads, by the last part of its address. All sandboxes share them: whoever gets
 * a link opens it in a browser of his own.
 */
export const shortLinks = () => links;
