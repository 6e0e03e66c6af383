/** The phone app carries its fonts inside. */
export const loadFonts = () => undefined;
