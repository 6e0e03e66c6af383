import { log } from '@/platform/log';
import type { DataAccessPermission } from '../records';

export class PermissionInfo {
  /** The right of that name; null when it is not granted, false when the list cannot be read. */
  static hasPermission(list: DataAccessPermission[] | null | undefined, key: string) {
    try {
      return list?.find(({ SysKey }) => SysKey === key) ?? null;
    } catch (error) {
      log.debug('hasPermission', error);
      return false;
    }
  }
}
