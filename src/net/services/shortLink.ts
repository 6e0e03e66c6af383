import { answerOf, Refused } from '../answers';
import { serviceCall } from '../facade';

const createRoute = serviceCall<
  { Route?: string; QRCode?: string; Msg?: string },
  { Url: string; CreateQRCode: boolean }
>('VelunorCom.CreateRoute');

/** A short link to a page, and the address of its QR code if it shall have one; fails with the server's words. */
export async function shortLink(Url: string, CreateQRCode: boolean, signal?: AbortSignal) {
  const { Route, QRCode, Msg } = await answerOf(() => createRoute({ Url, CreateQRCode }, signal));
  if (!Route) throw new Refused(Msg ?? '');
  return { Route, QRCode };
}
