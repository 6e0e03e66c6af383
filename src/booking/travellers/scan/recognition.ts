import { answerOf, Refused } from '@/net/answers';
import {
  CertificateInfo,
  type IDCardInfo,
  type PassportInfo,
} from '@/net/services/CertificateInfo';

/** What stands in a certificate, as far as it could be read. */
export type CertificateScanResult = PassportInfo & IDCardInfo;

/** The page that waits has a limit for all of it. */
const ask: typeof answerOf = (request) => answerOf(request, Infinity);

export async function scanPassport([ImageBase64 = '']: string[], signal: AbortSignal) {
  const reply = await ask(() => CertificateInfo.OCRPassport({ ImageBase64 }, signal));
  return found(reply.PassportInfo);
}

/** Takes the addresses of both sides. What the back tells counts more. */
export async function scanIDCard([front = '', back = '']: string[], signal: AbortSignal) {
  const sideOf = async (Url: string, CardType: 0 | 1) => {
    const reply = await ask(() => CertificateInfo.OCRIDCard({ Url, CardType }, signal));
    return filled(found(reply.IDCardInfo));
  };
  return { ...(await sideOf(front, 0)), ...(await sideOf(back, 1)) };
}

function found<Info>(info?: Info): Info {
  if (!info) throw new Refused('');
  return info;
}

/** What stands there, without the fields that are empty. */
export const filled = <Info extends object>(info: Info) =>
  Object.fromEntries(
    Object.entries(info).filter(([, value]) => (value ?? '') !== ''),
  ) as Partial<Info>;
