import { serviceCall } from '../facade';

export class AppVersion {
  static getAPPVersionByCondition = serviceCall('VelunorCom.APPVersionByCondition');
}
