import { log } from '@/platform/log';
import { settings } from '@/settings';
import { joinAddress } from './address';
import { request } from './http';

const PATIENCE_MS = 5000;

/**
 * The address under which the device is known outside, as servers like to note it; empty when nobody
 * tells it. The answer is a script: it is searched and never run.
 */
export async function lookupPublicIp(): Promise<string> {
  try {
    const address = joinAddress(settings.ipLookupUrl, 'cityjson?ie=utf-8');
    const { text } = await request(address, { limitMs: PATIENCE_MS });
    return /(?<![\d.])\d{1,3}(?:\.\d{1,3}){3}(?![\d.])/.exec(text)?.[0] ?? '';
  } catch (error) {
    log.debug('The public address is not known', error);
    return '';
  }
}
