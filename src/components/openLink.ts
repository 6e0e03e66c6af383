import { componentTexts } from '@/i18n/componentTexts';
import { telephoneOf } from '@/net/address';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { MyNativeModule } from '@/platform/native';
import { isWebAddress } from '@/platform/nativeParts';
import { Toast } from './Toast';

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

/**
 * Takes what servers and people give as a telephone number: a code with "*" and "#", such as one that
 * forwards all calls, is none. Never fails; a device without a dialler does nothing.
 */
export async function dial(given: string) {
  const number = telephoneOf(`tel:${given}`);
  if (!number) {
    Toast.info(componentTexts.dial_noNumber);
    return;
  }
  await MyNativeModule.callPhone(number).catch((error: unknown) =>
    log.debug('The dialler does not open', error),
  );
}
