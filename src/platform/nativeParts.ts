import type { NativeModule } from './nativeTypes';

/** Any other scheme could start something on the device. */
export function isWebAddress(address: string) {
  try {
    return ['http:', 'https:'].includes(new URL(address).protocol);
  } catch {
    return false;
  }
}

export async function chooseVideo() {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'videos' });
  return assets?.[0]?.uri;
}

/** Callers show the reason. */
export const refuse = () => Promise.reject(new Error('当前版本不支持此功能'));
const fail = () => Promise.resolve({ code: -1 });

/** For want of the phone's own part: nothing is composed, uploaded or pretended. */
export const unavailable = {
  getVideoFileID: refuse,
  synthesisVideo: fail,
  progressWithVideoPath: fail,
  SaveVideoWithJson: refuse,
} satisfies Partial<NativeModule>;
