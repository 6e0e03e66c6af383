/** Marks what the messaging views want pressed. */
export const ACCENT = '#f44848';
