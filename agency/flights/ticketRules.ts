/** Shares of the fare: so many hours before the start it changes from the first to the second. */
interface Fee {
  hours: number;
  early: number;
  late: number;
}

/** What the ticket allows: the dearer, the more. Where no fee stands, it cannot be done. */
const levels: { below: number; refund?: Fee; change?: Fee; isTransferable?: boolean }[] = [
  { below: 5 },
  {
    below: 10,
    refund: { hours: 24, early: 0.1, late: 0.3 },
    change: { hours: 24, early: 0.05, late: 0.15 },
  },
  {
    below: Infinity,
    refund: { hours: 0, early: 0, late: 0.05 },
    change: { hours: 0, early: 0, late: 0 },
    isTransferable: true,
  },
];

const levelOf = (tenths: number) => levels.find(({ below }) => tenths < below)!;

const percent = (share: number) => (share ? `收取票价的 ${Math.round(share * 100)}%` : '免费');

const feeText = ({ hours, early, late }: Fee) =>
  early === late
    ? percent(early)
    : `起飞前${hours ? ` ${hours} 小时以前` : ''}${percent(early)}，以后${percent(late)}`;

/** By the fare's discount, in tenths of the full fare. */
export function ticketTerms(tenths: number) {
  const { refund, change, isTransferable } = levelOf(tenths);
  return {
    refund: refund ? feeText(refund) : '不得退票，只退机场建设费和燃油费',
    change: change ? `${feeText(change)}；升舱补足差价` : '不得改期',
    transfer: isTransferable ? '可以签转' : '不得签转',
  };
}

/** The same in one text. */
export function ticketRules(tenths: number) {
  const { refund, change, transfer } = ticketTerms(tenths);
  const lines = [`退票：${refund}`, `改签：${change}`, `签转：${transfer}`];
  return `${lines.join('。<br />')}。`;
}

/** The share of the fare that is kept so many hours before the start; none where it cannot be done. */
export function feeShare(what: 'refund' | 'change', tenths: number, hoursLeft: number) {
  const fee = levelOf(tenths)[what];
  return fee && (hoursLeft >= fee.hours ? fee.early : fee.late);
}
