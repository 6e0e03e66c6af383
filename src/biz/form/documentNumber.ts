/** Copied numbers of certificates and cards have blanks between their groups; the real ones have none. */
export const documentNumber = (text: string) => text.replace(/\s/g, '');
