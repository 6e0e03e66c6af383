import { answerOf, Refused } from '@/net/answers';
import { serviceCall } from '@/net/facade';

const createRoute = serviceCall<
  { Route?: string; QRCode?: string; Msg?: string },
  { Url: string; CreateQRCode: true }
>('VelunorCom.CreateRoute');

/** A short link to a page, and the address of its QR code; fails with the server's words. */
export async function shortLink(Url: string, signal?: AbortSignal) {
  const { Route, QRCode, Msg } = await answerOf(() =>
    createRoute({ Url, CreateQRCode: true }, signal),
  );
  if (!Route) throw new Refused(Msg ?? '');
  return { Route, QRCode };
}

export const smsSend = serviceCall<object, { Body: string; To: string }>('BaseComm.SmsSend');
