/** Stricter and looser than the tests of other places in the app, each in its own way. */
export const isEmail = (text: string) =>
  /^[A-Za-z0-9_.-]+@([A-Za-z0-9-]+\.)+[A-Za-z0-9]{2,}$/.test(text);

/** A mobile number of the mainland. */
export const isMobile = (text: string) => /^1[3-9]\d{9}$/.test(text);

export const isPhone = (text: string) => /^\d{11}$/.test(text);
