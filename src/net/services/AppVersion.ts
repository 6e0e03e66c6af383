import { settings } from '@/settings';
import { serviceCall } from '../facade';
import { request, type RequestOptions } from '../http';

export class AppVersion {
  static getAPPVersionByCondition = serviceCall('VelunorCom.APPVersionByCondition');
}

interface AppVersionCheckResult {
  data: {
    /** The build number of the newest version. */
    internalVersionNr: number;
    versionNote: string;
    downloadURL: string;
  };
}

/** The newest version, as its own server knows it. Fails when there is no readable answer. */
export async function newestVersion(options?: RequestOptions) {
  const address = `${settings.versionUrl}/AppServer/Setting/AppVersionCheck?systemId=20`;
  const { text } = await request(address, options);
  return (JSON.parse(text) as AppVersionCheckResult).data;
}
