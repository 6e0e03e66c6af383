import { RestAPI, type RestReply } from './RestAPI';
import { Log } from './services/Log';

/** A `restCall` whose failures and refusals the agency hears of; nobody waits for that report. */
export const loggedCall =
  <Result = unknown, Request = object>(method: string) =>
  async (request: Request) => {
    const report = (failure: unknown) => void Log.VelunorComLogs(failure, method, request, 2);
    const reply = await RestAPI.execute<RestReply<Result>>(method, request, report);
    if (reply && reply.Code !== 0) report(reply);
    return reply;
  };
