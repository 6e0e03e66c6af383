import { makeAutoObservable } from 'mobx';
import type { RefObject } from 'react';
import { Linking } from 'react-native';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import { videoByIDGet } from '@/media/films/requests';
import { screen, type Navigator, type Page } from '@/navigation';
import { destinationOf, isAgencyPage, resultAddress } from '@/net/address';
import { UtilFunc } from '@/net/UtilFunc';
import { saveToAlbum } from '@/platform/album';
import { leaveApp } from '@/platform/backKey';
import { log } from '@/platform/log';
import { MyNativeModule } from '@/platform/native';
import { isWebAddress } from '@/platform/nativeParts';
import type { WebViewHandle } from '@/platform/WebView';
import { carryOut, type BridgePage } from './bridge';
import { readMessage, type BridgeEvent, type WebBridgeMessage } from './messages';
import { webUserAgent } from './userAgent';

/** A page is drawn a little later than it is loaded. */
const DRAWING_MS = 500;

const logFailure = (what: string) => (error: unknown) => log.debug(what, error);

/** Where in the app a web page lies. */
export interface WebViewPlace {
  url: string;
  /** The root navigator. */
  navigator?: Navigator;
  /** The navigator of the web tab that holds the page. */
  innerNavigator?: Navigator;
  /** The screens that hold the page: its own, and for a web tab that of the tabs. */
  pages: (Page | null)[];
}

/** A page of the agency's website: what it goes through, and what it may ask of the app. */
export class WebViewStore implements BridgePage {
  /** Where a payment leads when it is done. */
  redirect_url?: string;
  canGoBack = false;
  readonly userInfo = UtilFunc.getStaffInfo();
  private isPageLoading = true;
  /** Its controls can be seen by then, and pressed. */
  private isPageThere = false;
  private tasks = 0;
  private drawing?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly place: WebViewPlace,
    private readonly view: RefObject<WebViewHandle | null>,
  ) {
    this.redirect_url = resultAddress(place.url);
    makeAutoObservable<this, 'place' | 'view' | 'drawing'>(
      this,
      { userInfo: false, place: false, view: false, drawing: false, navigator: false },
      { autoBind: true },
    );
  }

  get loading() {
    return this.isPageLoading || this.tasks > 0;
  }

  /** While it is drawn, whoever is fast may press what shows already. */
  get isInReach() {
    return this.isPageThere && !this.tasks;
  }

  private get isOnTop() {
    return this.place.pages.every((page) => !page || page.onTop);
  }

  get navigator() {
    return this.isOnTop ? this.place.navigator : undefined;
  }

  get innerNavigator() {
    return this.place.innerNavigator;
  }

  /** Tells the phone's native part how its own web views introduce themselves. */
  setUserAgent() {
    const agent = webUserAgent('336', this.place.url, this.userInfo.UserCode);
    MyNativeModule.setUserAgent(`/${agent}`).catch(logFailure('setUserAgent'));
  }

  userAgentFor(address: string) {
    return webUserAgent('23', address, this.userInfo.UserCode);
  }

  /** Only the agency's own pages may ask for something. */
  hear(text: string, sender: string) {
    const message = isAgencyPage(sender) ? readMessage(text) : undefined;
    if (message) void this.execute(message.event, message);
  }

  execute(event: BridgeEvent, message: WebBridgeMessage) {
    return carryOut(this, event, message);
  }

  /** The back key steps back in the page; of several pages with one address only that on top acts. */
  goBack() {
    const { navigator } = this;
    if (!this.isOnTop) return;
    if (this.canGoBack) this.view.current?.goBack();
    else if (navigator?.index === 0) leaveApp();
    else navigator?.pop();
  }

  /** The first page of a tab has nothing behind it. */
  get hasWayBack() {
    return this.canGoBack || !!this.place.navigator?.index;
  }

  navigated({ canGoBack }: { canGoBack: boolean }) {
    this.canGoBack = canGoBack;
  }

  private startLoading() {
    clearTimeout(this.drawing);
    this.isPageLoading = true;
    this.isPageThere = false;
  }

  endLoading() {
    clearTimeout(this.drawing);
    this.isPageThere = true;
    this.drawing = setTimeout(() => this.showPage(), DRAWING_MS);
  }

  private showPage() {
    this.isPageLoading = false;
  }

  async whileLoading(work: () => Promise<unknown>) {
    this.addTask(1);
    await work().finally(() => this.addTask(-1));
  }

  private addTask(change: 1 | -1) {
    this.tasks += change;
  }

  loadResult() {
    if (!this.redirect_url) return;
    this.startLoading();
    this.view.current?.load(this.redirect_url);
  }

  /** Telephone numbers and payments leave the page; answers whether an address loads in it. */
  mayLoad(address: string, page: string) {
    switch (destinationOf(address, page)) {
      case 'dialler':
        Linking.openURL(address).catch(logFailure('The dialler does not open'));
        return false;
      case 'wechat':
        Linking.openURL(address).then(this.loadResult, logFailure('WeChat does not open'));
        return false;
      case 'wechatPay':
        this.startLoading();
        return true;
      case 'paymentReturn':
        this.loadResult();
        return false;
      case 'payment':
        if (address === this.place.url) return true;
        this.startLoading();
        this.redirect_url = resultAddress(address);
        return true;
      case 'alipay':
        MyNativeModule.alipayInterceptorWithUrl(address).then(
          this.loadResult,
          logFailure('Alipay does not open'),
        );
        return false;
      case 'page':
        return true;
      default:
        return false;
    }
  }

  async toVideoDetail(ID: string | number) {
    const found = await this.ask(async (signal) => {
      const reply = await videoByIDGet({ ID }, signal);
      return reply?.VideoDetail?.OutVideoDetail ? { videoDetail: reply.VideoDetail } : null;
    }, '无法获取视频详情信息数据，请稍后再试!!!');
    if (!found) return;
    const passProps = { ...found, Refresh: () => undefined };
    this.navigator?.push({ component: screen('VideoDetailPage'), passProps });
  }

  async DownloadImage(address: string) {
    // Anything else could name a file of the app's own.
    const saved = await this.ask(
      async (signal) =>
        isWebAddress(address) ? { place: await saveToAlbum(address, undefined, signal) } : null,
      '图片保存失败，请稍后再试',
      '保存图片',
    );
    if (saved) Toast.success('图片已保存', 2);
  }

  private ask<Answer extends object>(
    request: (signal: AbortSignal) => Promise<Answer | null>,
    failure: string,
    change?: string,
  ) {
    return new GuardedCall(this.place.pages[0]).run(request, { failure, change });
  }
}
