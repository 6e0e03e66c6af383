import { makeAutoObservable, runInAction } from 'mobx';
import { countDown } from '@/components/countDown';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import type { Page } from '@/navigation';
import { shortLink } from '@/net/services/shortLink';
import { copyText } from '@/platform/clipboard';
import { openMail } from '@/platform/mail';
import { MyNativeModule, type SharePlatform } from '@/platform/native';
import { settings } from '@/settings';
import type { PayableOrder } from './records';
import { mailAddress, paymentText, payPage } from './texts';

const HOUR_SECONDS = 3600;
const SHOWN_SECONDS = 2;
const tell = (text: string) => Toast.info(text, SHOWN_SECONDS);

/** The link with which a booker pays his order, and the hour that he has for it. */
export class PayOrderStore {
  time = HOUR_SECONDS;
  linkRoute = '';
  QRCode = '';
  smsContent = '';
  showPayTxt = false;
  /** The link did not come. */
  failed = false;
  private readonly link: GuardedCall;
  private stopCounting = () => {};

  constructor(
    readonly orderInfo: PayableOrder,
    page?: Page | null,
  ) {
    this.link = new GuardedCall(page);
    page?.onClose(() => this.stopCounting());
    makeAutoObservable<this, 'link' | 'stopCounting'>(
      this,
      { orderInfo: false, link: false, stopCounting: false },
      { autoBind: true },
    );
  }

  async getLinkAndQRCode() {
    this.failed = false;
    const url = payPage(this.orderInfo);
    const answer = await this.link.run((signal) => shortLink(url, true, signal), {
      loading: '获取数据中...',
      failure: '数据获取失败，请稍后再试!',
    });
    runInAction(() => {
      this.failed = !answer;
      if (!answer) return;
      this.linkRoute = answer.Route;
      this.QRCode = answer.QRCode ?? '';
      this.smsContent = paymentText(this.orderInfo, answer.Route);
      this.countTime();
    });
  }

  private countTime() {
    this.stopCounting();
    this.stopCounting = countDown(HOUR_SECONDS, (left) => runInAction(() => (this.time = left)));
  }

  /** Whether there is something to hand on; else the user hears that there is not. */
  hasLink() {
    if (!this.linkRoute) tell('支付链接尚未生成，请稍后再试!');
    return !!this.linkRoute;
  }

  showQRCode(isShown: boolean) {
    this.showPayTxt = isShown && this.hasLink();
  }

  async copy() {
    if (!this.hasLink()) return;
    tell((await copyText(this.smsContent)) ? '文本内容复制成功！' : '复制失败，请稍后再试');
  }

  sendMail() {
    const { ContactEmail = '' } = this.orderInfo;
    if (!this.hasLink()) return;
    openMail(mailAddress(ContactEmail, this.smsContent)).catch(() => tell('没有可用的邮件应用'));
  }

  share(platform: SharePlatform) {
    if (!this.hasLink()) return;
    const content = {
      Title: '订单支付',
      Text: this.smsContent,
      Url: encodeURI(this.linkRoute),
      ImageUrl: settings.sharePictureUrl,
    };
    MyNativeModule.shareToPlatform(content, platform).catch(() => tell('分享失败，请稍后再试'));
  }
}
