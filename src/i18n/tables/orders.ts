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
};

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
};

export const orders = { zh_CN, en_US };
