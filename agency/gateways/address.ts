/*
 * Turns a reader, a check and a function into a handler for `serve`, for addresses that have no
 * envelope around their arguments or answers.
 */
import type { Check } from '../fields';
import type { Sandbox } from '../sandbox';
import { serve, type Request } from './serve';

/** An address without a gateway's form: the log and the faults know it by its path. */
export const plain = <T>(
  read: (request: Request) => unknown,
  check: Check<T>,
  run: (args: T, sandbox: Sandbox, request: Request) => object | Promise<object>,
) =>
  serve({
    name: 'plain',
    async read(request, call) {
      call.method = request.req.path;
      call.args = await read(request);
    },
    run: (call, sandbox, request) => run(check(call.args, ''), sandbox, request),
    // A handler that needs its own headers or bytes returns a finished Response, which passes
    // unchanged.
    accept: (result, request) =>
      result instanceof Response ? result : request.json(result as object),
    // The body has only a message, so a refusal with status 200 becomes 400; a 404 stays 404.
    refuse: ({ Msg }, status, request) => request.json({ Msg }, status === 200 ? 400 : status),
  });

export const query = (request: Request) => request.req.query();
