/** A number of the mainland that may stand for several accounts. */
export const isMPNumber = (text: string) => /^(1[358]\d)+\d{8}$/.test(text);

/** Any telephone number that a code can be sent to. */
export const isPhoneNum = (text: string) => /^\d{5,11}$/.test(text);

export const isPassword = (text: string) => /^[0-9A-Za-z]{6,18}$/.test(text);
