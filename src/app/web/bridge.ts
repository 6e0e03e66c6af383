import { changeScript } from '@/components/changeScript';
import { domain, events } from '@/globals';
import { screen, type Navigator } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { encodeAddress } from '@/net/address';
import { log } from '@/platform/log';
import { MyNativeModule } from '@/platform/native';
import type { BridgeEvent, MessageOf, WebBridgeMessage } from './messages';

/** The page that a message came from, as far as messages need it. */
export interface BridgePage {
  /** Absent while another page lies on top: what a covered page asks for moves no other one. */
  readonly navigator?: Navigator;
  /** The navigator of the web tab that holds the page. */
  readonly innerNavigator?: Navigator;
  readonly userInfo: { UserCode?: string };
  /** Shows that the app is at work until it ends, in whatever way. */
  whileLoading: (work: () => Promise<unknown>) => Promise<void>;
  loadResult: () => void;
  toVideoDetail: (id: string | number) => Promise<void>;
  DownloadImage: (address: string) => Promise<void>;
}

/** The sign-in of travellers loads when a page first asks for it. */
const travellers = () => import('@/biz/lazy');

function share(page: BridgePage, message: MessageOf<'share'>) {
  const { platform, title, text, url, imageUrl } = message;
  if (!platform) {
    const passProps = { ShareData: message };
    return page.navigator?.push({ component: screen('ContactsScreen'), passProps });
  }
  const Url = encodeAddress(url);
  const Text = `${text ?? ''}${platform === 3 ? Url : ''}`;
  return MyNativeModule.shareToPlatform(
    { Title: title, Text, Url, ImageUrl: imageUrl ?? undefined },
    platform,
  );
}

/** Answers nothing when the page names no way to pay, or not what that way needs. */
function pay({ method, TNCode, seType, url }: MessageOf<'pay'>) {
  if (method === 'invokeBizPay') return url ? MyNativeModule.invokeBizPay(url) : undefined;
  if (!TNCode) return undefined;
  if (method === 'invokeUPPay') return MyNativeModule.invokeUPPay(TNCode);
  if (method === 'invokeApplePay') return MyNativeModule.invokeApplePay(TNCode);
  if (method === 'invokeAndroidPay' && seType)
    return MyNativeModule.invokeAndroidPay(TNCode, seType);
  return undefined;
}

const operations: {
  [Event in BridgeEvent]: (page: BridgePage, message: MessageOf<Event>) => unknown;
} = {
  login: (page, { userCode }) =>
    page.whileLoading(async () => {
      const { TravellerLoginStore } = await travellers();
      await new TravellerLoginStore().getAccountInfo(String(userCode));
      if (page.userInfo.UserCode) events.emit('SyncUserInfo', '');
    }),
  bindPhoneNum: async (page) => (await travellers()).bindPhone(page.navigator),
  goBack: (page) => page.navigator?.pop(),
  share,
  videoDetail: (page, { id }) => page.whileLoading(() => page.toVideoDetail(id)),
  goHome: (page) => page.navigator?.popToTop(),
  logout: () => AccountInfo.removeTraveller(),
  jumpToLogin: async (page) =>
    (await travellers()).login(page.navigator, undefined, () => showMember(page)),
  jumpToHotel: (page) => page.navigator?.push({ component: screen('HotelSearchPage') }),
  pay: async (page, message) => {
    const payment = pay(message);
    if (!payment) return;
    await payment;
    page.loadResult();
  },
  language: (_, { code }) => changeScript(code),
  saveImage: (page, { data }) => page.whileLoading(() => page.DownloadImage(data.imageURL)),
};

/** A web tab goes on with the page of the member who has just signed in. */
function showMember({ innerNavigator }: BridgePage) {
  if (!innerNavigator) return;
  const { top } = innerNavigator;
  innerNavigator.replace({ ...top, passProps: { ...top.passProps, url: `${domain}index/member` } });
}

/** Does what a page asks for. Whatever fails, the page and the app stay as they are. */
export async function carryOut(page: BridgePage, event: BridgeEvent, message: WebBridgeMessage) {
  const run = operations[event] as (page: BridgePage, message: WebBridgeMessage) => unknown;
  try {
    await run(page, message);
  } catch (error) {
    log.debug(`The page's message "${event}" failed`, error);
  }
}
