import { bookingSettings } from '@/booking/common/settings';

const { name, website, hotline } = bookingSettings.insurer;

/** What is told of an insurance that has no description of its own: most were sold with flights at home. */
export const insuranceText = [
  `本保险为${name}承保的交通工具意外伤害保险，随国内机票销售。`,
  '适用对象：乘坐国内航班的旅客。',
  '保险费：每份20元，每位旅客最多购买3份。',
  '保险期间：自航班日期起7天。',
  '保险金额：每份400,000元。',
  '承保年龄：6个月至70周岁。',
  '退保：航班日期之前可以退保。',
  '发票：由各地服务商代为开具，仅作报销凭证。',
  `保单：电子保单与纸质保单具有同等效力，可凭保单号或身份证号在${name}网站（${website}）查验和打印。`,
  `完整条款请致电${name}客服热线${hotline}。`,
  '注：根据保险监督管理机构的规定，父母为未成年子女投保的人身保险，身故保险金额总和不得超过100,000元。',
].join('\n');
