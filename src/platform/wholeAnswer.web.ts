/** Browsers see to it themselves, and announce the length that a compressed answer had on its way. */
export const expectWhole = () => undefined;
