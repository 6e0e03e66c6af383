import { screen, type Navigator } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { within } from '@/net/answers';
import { forgetPeople } from '@/net/forgetPeople';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';

/** Nobody waits longer for a store that does not answer. */
const PATIENCE_MS = 10_000;

const showLogin = (navigator: Navigator) =>
  navigator.resetTo({ name: 'Login', component: screen('Login') });

export function signOut(navigator: Navigator) {
  AccountInfo.removeUserInfo();
  showLogin(navigator);
}

/** Signs out and removes all that the phone knows of him. */
export async function signOutForGood(navigator: Navigator) {
  // First: what is still under way must not be kept afterwards.
  AccountInfo.removeUserInfo();
  try {
    await within(PATIENCE_MS, forgetPeople());
  } catch (error) {
    log.debug('Not all data is removed', error);
    Alert.alert('提示', '手机上的个人信息没有全部删除，请重新登录后再试一次');
  }
  showLogin(navigator);
}
