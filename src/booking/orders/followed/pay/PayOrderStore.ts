import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { countDown } from '@/components/countDown';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import type { Page } from '@/navigation';
import { answerOf } from '@/net/answers';
import { shortLink } from '@/net/services/shortLink';
import { copyText } from '@/platform/clipboard';
import { openMail } from '@/platform/mail';
import { MyNativeModule, type SharePlatform } from '@/platform/native';
import { settings } from '@/settings';
import { orderDetail } from '../requests';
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
    /** As the list has it, then as it is. */
    public orderInfo: PayableOrder,
    page?: Page | null,
  ) {
    this.link = new GuardedCall(page);
    page?.onClose(() => this.stopCounting());
    makeAutoObservable<this, 'link' | 'stopCounting'>(
      this,
      { orderInfo: observableRef, link: false, stopCounting: false },
      { autoBind: true },
    );
  }

  /** Nobody is asked for what he has paid already. */
  get isPaid() {
    return this.orderInfo.IsPayable === false;
  }

  /** The order may have been paid since the list was loaded: the link is for what is owed now. */
  async getLinkAndQRCode() {
    this.failed = false;
    const ask = async (signal: AbortSignal) => {
      const order = await answerOf(() => orderDetail(this.orderInfo.SOShortNr, signal));
      return { order, link: order.IsPayable && (await shortLink(payPage(order), true, signal)) };
    };
    const answer = await this.link.run(ask, {
      loading: '获取数据中...',
      failure: '数据获取失败，请稍后再试!',
    });
    runInAction(() => {
      this.failed = !answer;
      if (!answer) return;
      this.orderInfo = answer.order;
      this.linkRoute = answer.link ? answer.link.Route : '';
      if (!answer.link) return this.stopCounting();
      this.QRCode = answer.link.QRCode ?? '';
      this.smsContent = paymentText(answer.order, answer.link.Route);
      this.countTime();
    });
  }

  /** Whoever comes back sees what was paid meanwhile; a link that still holds stays. */
  async renew() {
    if (this.link.isRunning || this.isPaid) return;
    const order = await orderDetail(this.orderInfo.SOShortNr).catch(() => null);
    if (order && order.BalanceAmount !== this.orderInfo.BalanceAmount)
      await this.getLinkAndQRCode();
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
