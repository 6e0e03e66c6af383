/** Of the contents that are laid out as a card. */
export const CARD_WIDTH = 250;
