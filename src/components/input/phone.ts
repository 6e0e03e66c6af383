/** The digits of a telephone number, however it is written: "+86 138-1234-5678". */
export const phoneDigits = (text: string) =>
  text.replace(/\D/g, '').replace(/^(00)?86(?=1\d{10}$)/, '');

/** What somebody signs in with: his telephone number, or else a name or an address as he typed it. */
export function accountName(text: string) {
  const isNumber = /^[-+()\d\s]+$/.test(text) && /^1\d{10}$/.test(phoneDigits(text));
  return isNumber ? phoneDigits(text) : text.trim();
}

/** The country that a dialling code stands for: "86", "+86" and "0086" are all China. */
export const diallingCode = (code?: string | number | null) =>
  String(code ?? '').replace(/^\D*0*|\D/g, '');
