import { Refused } from '@/net/answers';
import type { RestReply } from '@/net/facade';
import { settings } from '@/settings';

/** What the railway's vendor says of something that it was asked to do. */
export interface VendorAnswer {
  return_code?: string;
}

const ACCEPTED = '000';

/** The vendor's no comes with the gateway's yes. Without any answer there is nothing to tell. */
export function accepted<Reply extends RestReply>(
  reply: Reply | null,
  answerIn: (reply: Reply) => VendorAnswer | null | undefined,
) {
  if (reply && !reply.Code && answerIn(reply)?.return_code !== ACCEPTED)
    throw new Refused(reply.Msg ?? '');
  return reply;
}

/** Where the vendor tells the agency what has become of a request. */
export const tellAt = (path: string) => `${settings.bizUrl}/Train/${path}`;
