import dayjs from 'dayjs';
import { device } from '@/platform/device';
import { log } from '@/platform/log';
import { RestAPI } from '../RestAPI';

/** Reports failures to the agency's own log. */
export class Log {
  /** Nobody waits for it, and a report that fails is not reported in its turn. */
  static async VelunorComLogs(content: unknown, method: string, args: unknown, level: number) {
    try {
      return await RestAPI.execute('Base.VelunorComLogs', {
        LogTime: dayjs().format('YYYY-MM-DDTHH:mm:ssZ'),
        LogMessage: method,
        LogContent: asText((content as Partial<Error> | null)?.message || content),
        Domain: 'android',
        Sys: device.androidLevel,
        Remark: asText(args),
        UserAgent: 'TovantaApp',
        LogLevel: level,
      });
    } catch (error) {
      log.debug('Base.VelunorComLogs', error);
      return undefined;
    }
  }
}

const asText = (value: unknown) =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : value;
