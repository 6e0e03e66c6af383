import { settings } from '@/settings';
import { joinAddress } from './address';
import { request } from './http';
import { RestAPI, type RestReply } from './RestAPI';
import { ServingClient, type Refusal } from './ServingClient';

export type { Refusal, RestReply };

/**
 * A method of the signed gateway as an operation: it answers the reply, or null after a failure. The
 * signal ends the request; what has to be done even if nobody waits for it goes without one.
 */
export const restCall =
  <Result = unknown, Request = object>(method: string, staysChinese?: boolean) =>
  (request?: Request, signal?: AbortSignal) =>
    RestAPI.execute<RestReply<Result>>(
      method,
      request,
      undefined,
      undefined,
      undefined,
      signal,
      staysChinese,
    );

/** The same operation, whose result takes its shape. Without any result there is nothing to read. */
export const shaped =
  <Given, Result, Request>(
    call: (request?: Request, signal?: AbortSignal) => Promise<RestReply<Given> | null>,
    shape: (result: Given) => Result,
  ) =>
  async (request?: Request, signal?: AbortSignal) => {
    const reply = await call(request, signal);
    return reply && { ...reply, Result: (reply.Result && shape(reply.Result)) as Result };
  };

/** The same for the service gateway, or another one of its kind. */
export const serviceCall =
  <Reply = unknown, Request = object>(method: string, address?: string) =>
  (request: Request, signal?: AbortSignal) =>
    ServingClient.execute<Reply & Refusal>(method, request, undefined, address, signal);

/** A list that the agency's web host keeps as a file; some begin with a byte-order mark. */
export async function hostedList<List>(path: string) {
  const { ok, text } = await request(joinAddress(settings.areaUrl, path));
  return { ok, list: JSON.parse(text.replaceAll('\uFEFF', '')) as List };
}
