/** What the ticket allows: the dearer, the more. */
const levels = [
  {
    below: 5,
    refund: '不得退票，只退机场建设费和燃油费',
    change: '不得改期',
    transfer: '不得签转',
  },
  {
    below: 10,
    refund: '起飞前 24 小时以前收取票价的 10%，以后收取 30%',
    change: '起飞前 24 小时以前免费改期一次，以后收取票价的 10%；升舱补足差价',
    transfer: '不得签转',
  },
  {
    below: Infinity,
    refund: '起飞前免费，起飞后收取票价的 5%',
    change: '免费改期；升舱补足差价',
    transfer: '可以签转',
  },
];

/** By the fare's discount, in tenths of the full fare. */
export function ticketRules(tenths: number) {
  const { refund, change, transfer } = levels.find(({ below }) => tenths < below)!;
  return `退票：${refund}。<br />改签：${change}。<br />签转：${transfer}。`;
}
