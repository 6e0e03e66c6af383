import type { Page } from '../navigation';
import { Alert } from '../platform/Alert';
import { device } from '../platform/device';
import { log } from '../platform/log';
import { MyNativeModule } from '../platform/native';
import { settings } from '../settings';

interface AppVersionCheckResult {
  data: {
    /** The build number of the newest version. */
    internalVersionNr: number;
    versionNote: string;
    downloadURL: string;
  };
}

/** Tells the user when there is a newer version than this one. */
export async function checkForUpdate(page: Page, request?: RequestInit) {
  try {
    const address = `${settings.versionUrl}/AppServer/Setting/AppVersionCheck?systemId=20`;
    const response = await fetch(address, request);
    const { data } = (await response.json()) as AppVersionCheckResult;
    if (page.closed || Number(device.buildNumber) >= data.internalVersionNr) return;
    Alert.alert('更新提示', data.versionNote, [
      { text: '稍后更新', style: 'cancel' },
      { text: '马上更新', onPress: () => void MyNativeModule.openBrowser(data.downloadURL) },
    ]);
  } catch (error) {
    log.debug('Version check', error);
  }
}
