/*
 * Keeps the texts of the agreements and draws the one that a page address names. In an entry the
 * first string becomes the title and the others become one paragraph each, so their order matters.
 */
import { html } from 'hono/html';
import { refuse } from '../refusal';
import { demoSettings } from '../settings';
import { page } from './layout';

/**
 * Read once at load, because the texts below are filled in at that moment.
 */
const { operator, servicePhone, serviceMail } = demoSettings();

/** What customers agree to, by the name that the page's address gives it. */
const agreements: Record<string, [title: string, ...text: string[]]> = {
  fuwuxieyi: [
    '服务协议',
    `本协议由您与${operator}订立，适用于您通过本网站和应用注册会员、预订机票、酒店、火车票、签证、保险和旅行产品。`,
    '注册时请填写真实的手机号码。账号只供您本人使用，请勿把密码或验证码告诉他人。',
    '预订以我们发出的确认为准。各产品的退改规则写在预订页面上，下单即表示您已了解。',
    '因天气、交通管制等不可抗力无法成行时，我们会协助您改期或退款，并代您与供应商协商损失。',
    `如有疑问或投诉，请拨打客服电话 ${servicePhone}，我们在三个工作日内答复。`,
  ],
  YinSiZhengCe: [
    '隐私政策',
    '为了替您预订，我们需要出行人的姓名、证件号码和联系电话，并只提供给承运人、酒店和签证机构等完成预订所必需的一方。',
    '支付在银行或支付机构的页面上完成，我们不保存您的银行卡信息。',
    '您可以随时查看、更正或删除您的资料，也可以注销账号。法律要求保存的订单记录除外。',
    `联系我们：${serviceMail}，${servicePhone}。`,
  ],
  TicketRule: [
    '机票预订协议',
    '请核对乘机人姓名与证件完全一致，出票后姓名不能更改。',
    '退票和改签按航空公司规定收取费用，特价票可能不退不改。',
    '国内航班请提前两小时、国际航班提前三小时到达机场。',
  ],
  situation: [
    '防疫期间旅客乘机提醒',
    '出行前请查询目的地的入境和健康申报要求，并准备好所需证明。',
    '身体不适时请暂缓出行，凭医院证明可以申请免费改期。',
    '机场和客舱内请听从工作人员安排。',
  ],
  HotelRule: [
    '酒店预订须知',
    '入住时间一般为 14:00 以后，退房时间为 12:00 以前。',
    '请携带所有入住人的有效证件。部分酒店在入住时收取押金，退房时退还。',
    '超过免费取消时间后取消，或者没有入住，将收取首晚房费。',
  ],
};

export function agreement(name: string) {
  // The own-property check keeps names such as "constructor" from finding something inherited by
  // the object. Names are compared with their case, and the code below counts on refuse not
  // returning.
  const [title, ...text] =
    (Object.hasOwn(agreements, name) && agreements[name]) || refuse('没有这份协议');
  // html escapes the paragraphs, so markup in a text would appear as plain characters.
  return page(
    title!,
    operator,
    html`<article class="card">${text.map((paragraph) => html`<p>${paragraph}</p>`)}</article>`,
  );
}
