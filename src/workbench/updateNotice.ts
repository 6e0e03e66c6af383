/*
 * Compares the newest version with this build and offers the download if it is higher. Failures
 * are caught and only logged, so callers need not wait for it or handle errors.
 */
import type { Page } from '@/navigation';
import type { RequestOptions } from '@/net/http';
import { newestVersion } from '@/net/services/AppVersion';
import { Alert } from '@/platform/Alert';
import { device } from '@/platform/device';
import { log } from '@/platform/log';
import { MyNativeModule } from '@/platform/native';

/** Tells the user when there is a newer version than this one. */
export async function checkForUpdate(page: Page, request?: RequestOptions) {
  try {
    const { internalVersionNr, versionNote, downloadURL } = await newestVersion(request);
    // The page may have closed during the request. Equal numbers count as up to date: build 120 is
    // silent at 120 and tells of 121.
    if (page.closed || Number(device.buildNumber) >= internalVersionNr) return;
    Alert.alert('更新提示', versionNote, [
      { text: '稍后更新', style: 'cancel' },
      { text: '马上更新', onPress: () => void MyNativeModule.openBrowser(downloadURL) },
    ]);
  } catch (error) {
    log.debug('Version check', error);
  }
}
