/** Trains: their stops, the seats on them, and the railway's rules. */
const zh_CN = {
  /** As a pattern of `dayjs`. */
  trains_day: 'MM月DD日',
  trains_ordinary: '普通列车',
  trains_fast: '高铁动车',
  trains_kinds: '车次类型',
  trains_stations: '起抵车站',
  trains_from: '出发站',
  trains_to: '到达站',
  trains_highSpeed: '高铁(G,C)',
  trains_multipleUnits: '动车(D)',
  trains_usual: '普通Z/K/T',
  trains_others: '其他(L/Y)等',
  trains_none: '无票',
  trains_tickets: '张',
  trains_detail: '车次详情',
  trains_notThatDay: '很抱歉，暂无查询数据！',
  trains_timetable: '时刻表',
  trains_station: '车站名字',
  trains_arrives: '到达',
  trains_leaves: '出发',
  trains_stays: '停留',
  trains_insurance: '交通意外险',
  trains_seats: '选择座位',
  trains_seatsMissing: '还差#个旅客未选',
  trains_seatsNote: '优先按指定的坐席出票，若指定的无票则转购其他坐席',
  trains_window: '窗',
  trains_aisle: '过道',
  trains_seatsLeft: '仅剩#张票，请减少旅客或返回选择其他坐席',
  trains_submit: '提交订单/出票',
  trains_formerTrain: '旧的行程',
  trains_hasLeft: '列车已开出，车票不能再在这里办理',
  trains_changeRules: `改签：
1. 未换取纸质车票且距离开车时间35分钟以上的，可在线改签票价相等或更低的车次；其他情况请在开车前到车站窗口办理。
2. 开车前48小时以上，可改签预售期内的车次；开车前48小时以内，可改签至票面日期当天24:00之前的车次，不办理票面日期次日及以后的改签。
3. 新车票票价低于原车票的，退还差额，并对差额核收退票费。
4. 新车票票价高于原车票的，先收取新车票票款，并对原车票按改签费标准核收费用。`,
  trains_refundRules: `退票：
1. 已购票、未换取纸质车票且距离开车时间35分钟以上的，可在“我的Tovanta”的火车票订单中申请退票。开车前15天以内按每张车票核收退票费：开车前48小时以上为票价的5%，24小时以上、不足48小时为10%，不足24小时为20%。最终退款以铁路部门实际退款为准。
2. 已换取纸质车票，或距离开车时间不足35分钟的，请携带车票和购票时使用的有效证件，在开车前到车站窗口办理。`,
};

/**
 * trains_day is a pattern, not a text: for 30 January the Chinese one gives 01月30日, this one "Jan
 * 30". The space before "left" separates it from a count. The rules are template literals, so
 * their line breaks are shown, and indenting the lines would show too. Their figures are only told
 * here, not computed, and stand in both languages, so they have to change together. For example, a
 * ticket for 200 given back 30 hours before departure falls under the 10%: the railway keeps 20
 * and returns 180.
 */
const en_US = {
  trains_day: 'MMM D',
  trains_ordinary: 'All trains',
  trains_fast: 'High speed',
  trains_kinds: 'Kind of train',
  trains_stations: 'Stations',
  trains_from: 'Departure',
  trains_to: 'Arrival',
  trains_highSpeed: 'High speed (G, C)',
  trains_multipleUnits: 'Multiple units (D)',
  trains_usual: 'Ordinary (Z, K, T)',
  trains_others: 'Others (L, Y, …)',
  trains_none: 'Sold out',
  trains_tickets: ' left',
  trains_detail: 'Train details',
  trains_notThatDay: 'Sorry, no tickets were found',
  trains_timetable: 'Timetable',
  trains_station: 'Station',
  trains_arrives: 'Arrives',
  trains_leaves: 'Leaves',
  trains_stays: 'Stays',
  trains_insurance: 'Travel insurance',
  trains_seats: 'Seats',
  trains_seatsMissing: '# still without a seat',
  trains_seatsNote: 'These seats are bought if they are free, and others if they are not',
  trains_window: 'Win',
  trains_aisle: 'Aisle',
  trains_seatsLeft: 'Only # left. Please take fewer travellers or another class',
  trains_submit: 'Submit order',
  trains_formerTrain: 'Former train',
  trains_hasLeft: 'The train has left. Its tickets can no longer be changed or given back here',
  trains_changeRules: `Changes:
1. Online, only tickets that are not printed, up to 35 minutes before departure, and for a train at the same or a lower price; else at a station before departure.
2. More than 48 hours before departure to any train on sale; later only to trains that leave until midnight of the day on the ticket.
3. For a cheaper ticket the difference is given back, less the refund fee for it.
4. A dearer ticket is paid first; the change fee is kept of the old one.`,
  trains_refundRules: `Refunds:
1. Tickets that are not printed can be given back up to 35 minutes before departure, in your train orders. Within 15 days of departure the railway keeps of each ticket 5% more than 48 hours before departure, 10% between 24 and 48 hours, and 20% after that. What it really gives back is final.
2. Printed tickets, and all tickets in the last 35 minutes, are given back at a station before departure, with the certificate that they were bought with.`,
};

/**
 * The two languages go out under the same two names as in the other areas, so that all of them can
 * be merged in one way. The prefix of the keys keeps them apart from those of other areas, where
 * an equal key would make one text replace the other; trainChange, which is about trains too,
 * therefore has different ones.
 */
export const trains = { zh_CN, en_US };
