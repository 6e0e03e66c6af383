/** An amount with two decimals at most, whatever it was worked out from. */
export const roundYuan = (amount: number) => Math.round(amount * 100) / 100;

/** What several things cost together. */
export const totalYuan = (amounts: readonly number[]) =>
  roundYuan(amounts.reduce((total, amount) => total + amount, 0));

/** ¥1200, as people read it; nothing where no amount is known. */
export const showYuan = (amount?: number) => (amount === undefined ? '' : `¥${roundYuan(amount)}`);
