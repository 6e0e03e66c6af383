import { RestAPI, type RestReply } from './RestAPI';
import { ServingClient, type Refusal } from './ServingClient';

/** A method of the signed gateway as an operation: it answers the reply, or null after a failure. */
export const restCall =
  <Result = unknown, Request = object>(method: string) =>
  (request?: Request) =>
    RestAPI.execute<RestReply<Result>>(method, request);

/** The same for the service gateway. */
export const serviceCall =
  <Reply = unknown, Request = object>(method: string) =>
  (request: Request) =>
    ServingClient.execute<Reply & Refusal>(method, request);
