/**
 * Holds the texts about coupons in Chinese and in English, under the same keys; the Chinese table
 * decides which keys there are.
 */
const zh_CN = {
  coupon_mine: '我的现金券',
  coupon_use: '使用现金券',
  coupon_none: '不使用',
  coupon_usable: '可使用',
  coupon_unused: '未使用',
  coupon_used: '已使用',
  coupon_expired: '已过期',
  coupon_validity: '有效期：',
  coupon_until: '至',
  coupon_terms: '详细信息',
  coupon_activate: '激活现金券',
  coupon_number: '输入10位数券码激活现金券',
  coupon_notForThis: '券已成功激活，不满足本次订单使用条件',
};

/**
 * `satisfies` makes the type check fail when a key is missing here or unknown to `zh_CN`.
 */
const en_US = {
  coupon_mine: 'My coupons',
  coupon_use: 'Use a coupon',
  coupon_none: 'Use none',
  coupon_usable: 'Can be used',
  coupon_unused: 'Not used',
  coupon_used: 'Used',
  coupon_expired: 'Expired',
  coupon_validity: 'Valid ',
  coupon_until: ' - ',
  coupon_terms: 'Details',
  coupon_activate: 'Activate',
  coupon_number: 'The 10 digits of a coupon',
  coupon_notForThis: 'The coupon is yours now, but cannot pay for this order.',
} satisfies Record<keyof typeof zh_CN, string>;

export const coupons = { zh_CN, en_US };
