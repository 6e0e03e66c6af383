/*
 * Draws a page for trying out what a website page can ask of the app. The messages are built once
 * at load, grouped under headings, and stored in the buttons' data-message attributes; the script
 * of the websites posts such a text when its button is clicked. Ordinary links follow, and a field
 * that the same script fills with what the app tells about itself.
 */
import { html } from 'hono/html';
import { demoSettings } from '../settings';
import { message, page, rows } from './layout';

const { domain, faceUrl, servicePhone } = demoSettings();

/**
 * Spread after the platform number in the share messages, so a platform field added here would
 * override the number of each button. The button for chat contacts sends these fields without a
 * platform.
 */
const shared = {
  title: '京都奈良，秋天慢慢走',
  text: '苏晓雯的旅行方案',
  url: `${domain}youji/1`,
  imageUrl: `${faceUrl}/staff/200001.png`,
};

/** One button for everything that a page can ask the app for. */
const groups: Record<string, Record<string, string>> = {
  页面: {
    关闭本页: message('goBack'),
    回到首页: message('goHome'),
    酒店搜索: message('jumpToHotel'),
    视频详情: message('videoDetail', { id: 5001 }),
  },
  账号: {
    以蔡会员登录: message('login', { userCode: '700001' }),
    打开登录页: message('jumpToLogin'),
    绑定手机号: message('bindPhoneNum'),
    退出登录: message('logout'),
  },
  分享: {
    微信好友: message('share', { platform: 1, ...shared }),
    朋友圈: message('share', { platform: 2, ...shared }),
    微博: message('share', { platform: 3, ...shared }),
    QQ: message('share', { platform: 4, ...shared }),
    QQ空间: message('share', { platform: 5, ...shared }),
    聊天联系人: message('share', shared),
  },
  支付: {
    银联: message('pay', { method: 'invokeUPPay', TNCode: 'TN1001' }),
    'Apple Pay': message('pay', { method: 'invokeApplePay', TNCode: 'TN1001' }),
    手机支付: message('pay', { method: 'invokeAndroidPay', TNCode: 'TN1001', seType: '02' }),
    企业支付: message('pay', { method: 'invokeBizPay', url: `${domain}Mpay` }),
  },
  其他: {
    繁体中文: message('language', { code: 'TW' }),
    简体中文: message('language', { code: 'ZH' }),
    保存图片: message('saveImage', { data: { imageURL: shared.imageUrl } }),
  },
};

/**
 * Headings and buttons come out in the order in which they are written above, as long as no label
 * is a whole number, since such keys would move to the front. The placeholder in the last card
 * stays until the script receives a record that starts with a brace.
 */
export const bridgePage = () =>
  page('应用功能', '本页可以请应用做的事', [
    ...Object.entries(groups).map(
      ([heading, buttons]) =>
        html`<section class="card">
          <h2>${heading}</h2>
          <div class="buttons">
            ${Object.entries(buttons).map(
              ([name, text]) =>
                html`<button class="button light" data-message="${text}">${name}</button>`,
            )}
          </div>
        </section>`,
    ),
    rows(
      [
        { title: '拨打客服电话', note: servicePhone, href: `tel:${servicePhone}`, icon: 'phone' },
        {
          title: '支付一个订单',
          href: '/booking/order?name=体验订单&price=0.01',
          icon: 'credit-card',
        },
        { title: '网站首页', href: '/index/home', icon: 'globe' },
      ],
      '链接',
    ),
    html`<section class="card">
      <h2>应用告诉本页的信息</h2>
      <code data-agent>尚未收到</code>
    </section>`,
  ]);
