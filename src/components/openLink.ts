import { telephoneOf } from '@/net/address';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { MyNativeModule } from '@/platform/native';
import { isWebAddress } from '@/platform/nativeParts';

/** Links from outside lead to web pages and telephones, never into the device. */
export const isLink = (address: string) => isWebAddress(address) || !!telephoneOf(address);

/** Asks before it dials; web pages open as the host does it. */
export function openLink(address: string | undefined, open?: (address: string) => void) {
  if (!address) return;
  const number = telephoneOf(address);
  if (number)
    Alert.alert('', number, [
      { text: '取消', style: 'cancel' },
      { text: '拨打电话', onPress: () => void dial(number) },
    ]);
  else if (isWebAddress(address)) open?.(address);
}

/** Never fails; a device without a dialler does nothing. */
export const dial = (number: string) =>
  MyNativeModule.callPhone(number).catch((error: unknown) =>
    log.debug('The dialler does not open', error),
  );
