/** An order with all that belongs to it. "#" stands for a number. */
const zh_CN = {
  order_flights: '机票信息',
  order_insurance: '保险信息',
  order_visas: '签证信息',
  order_old: '(旧)',
  order_leg: '第#段',
  order_booked: '原始单',
  order_changed: '换票单',
  order_refunded: '退票单',
  order_bookedTicket: '原票号',
  order_changedTicket: '换票号',
  order_refundFee: '退票费',
  order_refundFailed: '很抱歉，您所提交的退票申请，退票失败，请重新提交',
  order_changeFailed: '很抱歉，您所提交的改签申请，改签失败，请重新提交',
  order_noChat: '这位顾问还没有开通聊天',
  order_newTicket: '新',
  order_oldTicket: '旧',
  order_leavesSoon: '即将起飞或者已起飞航班退改签需联系营业员进行人工退改签操作！',
  order_changeFee: '改签手续费暂时没提供，需改签后由营业员处理！',
  order_noRefundFee: '可能办理了值机或其他原因无法查询到退票费用，需退票请直接联系营业员操作！',
  order_askAgency: '请联系营业员',
  order_agreed: '审批同意成功!',
  order_declined: '审批已拒绝!',
};

/**
 * The keys are those of `zh_CN`, and a new one has to be added to both tables by hand. The "#" in
 * order_leg has to stay, but may move: 第#段 has it in the middle, "Leg #" at the end. The space
 * that begins order_old is part of the text, since English needs a gap before the bracket.
 */
const en_US = {
  order_flights: 'Flight information',
  order_insurance: 'Insurance information',
  order_visas: 'Visa information',
  order_old: ' (old)',
  order_leg: 'Leg #',
  order_booked: 'booked',
  order_changed: 'changed',
  order_refunded: 'refunded',
  order_bookedTicket: 'Ticket',
  order_changedTicket: 'New ticket',
  order_refundFee: 'Refund fee',
  order_refundFailed: 'Sorry, the tickets could not be refunded. Please try again',
  order_changeFailed: 'Sorry, the tickets could not be changed. Please try again',
  order_noChat: 'This consultant cannot be reached by chat yet',
  order_newTicket: 'New',
  order_oldTicket: 'Old',
  order_leavesSoon:
    'Shortly before take-off and later only the agency can change or refund tickets',
  order_changeFee: 'The agency will tell you the fee once the ticket is changed',
  order_noRefundFee:
    'The fee is not known, perhaps because of a check-in. The agency can refund this ticket',
  order_askAgency: 'Ask the agency',
  order_agreed: 'Approved',
  order_declined: 'Refused',
};

/**
 * `localeTables` lists this area last. Where a Chinese text here equals one of an earlier area,
 * `translate` therefore gives the English of that other area.
 */
export const orders = { zh_CN, en_US };
