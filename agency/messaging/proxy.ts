import { parse } from '../gateways/rest';
import { serve, type Call, type Gateway, type Request } from '../gateways/serve';
import { refuse } from '../refusal';
import type { Sandbox } from '../sandbox';
import { actions } from './actions';
import { holderOf } from './hub';

/** Answers the messaging server's queries. A refusal has the status 500, like any other failure. */
const gateway = (token: string): Gateway => ({
  name: 'proxy',
  async read(request, call) {
    call.method = `Proxy.${request.req.param('action')}`;
    call.args = parse(await request.req.text());
  },
  run(call: Call, sandbox: Sandbox) {
    const { user } = holderOf(token, sandbox);
    const name = call.method.slice('Proxy.'.length);
    const action = Object.hasOwn(actions, name) ? actions[name] : undefined;
    return action ? action(call.args, user, sandbox) : refuse(`服务器没有这个方法：${name}`);
  },
  accept: (result, request) => request.json(result ?? null),
  refuse: ({ Msg }, _status, request) => request.json({ Code: -1, Msg }, 500),
});

/** The token stands in a header, so that the log of arguments never holds it. */
export const proxy = (request: Request) =>
  serve(gateway(request.req.header('token') ?? ''))(request);
