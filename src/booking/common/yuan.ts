/** An amount with its two decimals, whatever it was worked out from. */
export const yuan = (amount: number) => Math.round(amount * 100) / 100;

/** What several things cost together. */
export const totalYuan = (amounts: readonly number[]) =>
  yuan(amounts.reduce((total, amount) => total + amount, 0));
