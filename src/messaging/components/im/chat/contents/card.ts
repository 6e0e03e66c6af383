/** Of the contents that are laid out as a card. */
export const card = { width: 250, maxWidth: '100%' } as const;

/** No honest title is longer. */
export const TITLE_LINES = 10;
