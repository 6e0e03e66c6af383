import { expo } from '../../app.json';
import { Alert } from './Alert';
import { takeFilm } from './filmSource';
import { isWebAddress, unavailable } from './nativeParts';
import type { NativeModule, ShareContent, VideoTemplateRequest } from './nativeTypes';

export type * from './nativeTypes';

const done = () => Promise.resolve();

async function share({ Title, Text, Url }: ShareContent) {
  // Somebody who closes the browser's sheet has changed his mind.
  if (typeof navigator.share === 'function')
    return navigator.share({ title: Title, text: Text, url: Url }).catch(done);
  await navigator.clipboard.writeText(Url).then(
    () => Alert.alert('链接已复制', '请粘贴到要分享的应用中'),
    () => Alert.alert('请复制链接', Url),
  );
}

/** Loads when the first one is composed. */
const filmPosters = () => import('./filmPosters');

/** Stands in for the phone's native part, so that every step of the app runs in a browser. */
const browser: NativeModule = {
  ...unavailable,
  getAppVersion: () => Promise.resolve({ version: expo.version }),
  setTagsWithAlias: done,
  deleteAlias: done,
  cleanTags: done,
  setBadge: done,
  callPhone: async (number) => location.assign(`tel:${number}`),
  openBrowser: async (address) =>
    isWebAddress(address) && window.open(address, '_blank', 'noopener'),
  shareToPlatform: share,
  thirdLogin: () =>
    Promise.resolve({
      openid: 'browser-openid',
      unionid: 'browser-unionid',
      nickname: '微信用户',
      headimgurl: '',
    }),
  // The payment screen closes at once; what was paid, the server says.
  invokeUPPay: done,
  invokeApplePay: done,
  invokeAndroidPay: done,
  invokeBizPay: done,
  alipayInterceptorWithUrl: done,
  setUserAgent: done,
  MobSDKInit: done,
  submitMobSDKInfo: done,
  chooseVideo: async () => (await takeFilm('album'))?.path,
  synthesisVideo: async (...poster) => (await filmPosters()).synthesisVideo(...poster),
  progressWithVideoPath: async (template: VideoTemplateRequest | string) =>
    typeof template === 'string'
      ? unavailable.progressWithVideoPath()
      : (await filmPosters()).composeTemplate(template),
};

export interface NativeCall {
  name: string;
  args: unknown[];
}

/** What the app has asked for, for tests to read. */
const calls: NativeCall[] = [];
(globalThis as { nativeCalls?: NativeCall[] }).nativeCalls = calls;

export const MyNativeModule = new Proxy(browser, {
  get(module, name: keyof NativeModule) {
    const operation = module[name] as (...args: unknown[]) => unknown;
    return (...args: unknown[]) => {
      calls.push({ name, args });
      return operation(...args);
    };
  },
});
