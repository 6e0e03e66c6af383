import { answerOf } from '@/net/answers';
import { adviserPage } from './addresses';
import { createRoute } from './requests';

/**
 * The address of a QR code that leads to the adviser's page; none while it cannot be had. Each call
 * asks anew.
 */
export async function adviserQRCode(userCode?: string): Promise<string | undefined> {
  if (!userCode) return undefined;
  const wanted = { Url: adviserPage(userCode), CreateQRCode: true } as const;
  const reply = await answerOf((signal) => createRoute(wanted, signal)).catch(() => undefined);
  return reply?.Result?.QRCode;
}
