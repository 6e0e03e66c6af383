/**
 * Tests the form of addresses and phone numbers; missing text fails.
 */
export const isEmail = (text?: string | null) =>
  /^[\w-]+@(\w+\.)+[A-Za-z0-9]{2,3}$/.test(text ?? '');

export const isPhoneNumber = (text?: string | null) => /^1[34578]\d{9}$/.test(text ?? '');
