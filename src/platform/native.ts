import { nativeApplicationVersion } from 'expo-application';
import { Linking, NativeModules, Share } from 'react-native';
import { chooseVideo, isWebAddress, refuse, unavailable } from './nativeParts';
import type { NativeModule } from './nativeTypes';

export type * from './nativeTypes';

const nothingToDo = () => Promise.resolve();

/** What a phone does by itself, for a build that lacks the app's own native part. */
const system: NativeModule = {
  ...unavailable,
  getAppVersion: () => Promise.resolve({ version: nativeApplicationVersion ?? '' }),
  callPhone: (number) => Linking.openURL(`tel:${number}`),
  openBrowser: (address) => (isWebAddress(address) ? Linking.openURL(address) : refuse()),
  shareToPlatform: ({ Title, Text, Url }) =>
    Share.share({ title: Title, message: Text.includes(Url) ? Text : `${Text} ${Url}` }),
  thirdLogin: () => Promise.resolve({ Code: -1 }),
  invokeUPPay: refuse,
  invokeApplePay: refuse,
  invokeAndroidPay: refuse,
  invokeBizPay: refuse,
  alipayInterceptorWithUrl: refuse,
  setUserAgent: nothingToDo,
  MobSDKInit: nothingToDo,
  submitMobSDKInfo: nothingToDo,
  chooseVideo,
};

export const MyNativeModule =
  (NativeModules as { MyNativeModule?: NativeModule }).MyNativeModule ?? system;
