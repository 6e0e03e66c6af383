/*
 * These routes let a test change the messaging state of one sandbox from outside the hub. Each
 * handler reads its JSON body through a field check, takes the sandbox from the request's context
 * and hands over to the functions that write chats, tell users or close connections. The act route
 * goes further: it runs a real hub method under a connection made up for that one call. Routes
 * with a result answer JSON, the others an empty 204.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { anything, flag, oneOf, optional, record, text, whole, type Check } from '../fields';
import { parse } from '../gateways/rest';
import type { Env, Request } from '../gateways/serve';
import { cutUser } from '../hub/Connection';
import type { HubConnection } from '../hub/types';
import { refuse } from '../refusal';
import type { Sandbox } from '../sandbox';
import { arrive, kickOff, leave, tell, write } from './connections';
import { chatMessage, textChat } from './content';
import { chatHub } from './hub';

const reading = async <T>(request: Request, check: Check<T>) =>
  check(parse(await request.req.text()), '');

/** Does something as another user would: everybody concerned hears of it. */
async function act(sandbox: Sandbox, user: string, method: string, argument: unknown) {
  // Only own names count, so that an inherited one such as "toString" is refused like any unknown
  // method.
  const run = Object.hasOwn(chatHub.methods, method)
    ? chatHub.methods[method]!
    : refuse(`没有 Chat.${method} 方法`);
  // The random platform matches no token, so `sourceOf` in hub.ts finds nothing and a chat sent
  // this way has an empty source.
  const connection: HubConnection = {
    id: randomUUID(),
    user,
    platform: randomUUID(),
    sandbox,
    send: () => {},
    close: () => {},
  };
  // Has to come before the call: `method` in hubMethod.ts refuses a connection that is not
  // present.
  arrive(connection);
  try {
    // Awaited inside the try, so that the connection stays present until the method has ended. A
    // method without a result gives null, which JSON can carry.
    return (await run(connection, argument as never)) ?? null;
  } finally {
    leave(connection);
  }
}

const chats = record({
  from: text,
  to: text,
  type: optional(oneOf('C2C', 'Group')),
  text: optional(text),
  content: optional(chatMessage),
  count: optional(whole),
});

/** What tests do to messaging; `client.ts` has a function for each. */
export const messagingControl = new Hono<Env>()
  .post('/control/messaging/write', async (request) => {
    const { from, to, type = 'C2C', count = 1, ...said } = await reading(request, chats);
    // With the text "第" and a count of 3 the chats read 第1, 第2 and 第3; a single one gets no
    // number. A given content wins over the text and is the same in each chat.
    const contentOf = (number: number) =>
      said.content ?? textChat(count > 1 ? `${said.text ?? ''}${number}` : (said.text ?? ''));
    const written = Array.from({ length: count }, (_, index) =>
      write(request.get('sandbox'), {
        sender: from,
        type,
        peer: to,
        content: contentOf(index + 1),
        source: '微信小程序',
      }),
    );
    // In the order of writing, so the first id belongs to the chat numbered 1.
    return request.json(written.map(({ MessageId }) => MessageId));
  })
  .post('/control/messaging/act', async (request) => {
    // The argument passes unchecked here, because the hub method checks its own fields.
    const fields = record({ user: text, method: text, argument: anything });
    const { user, method, argument } = await reading(request, fields);
    return request.json(await act(request.get('sandbox'), user, method, argument));
  })
  .post('/control/messaging/notify', async (request) => {
    const callback = oneOf('OnSNSNotify', 'OnGroupNotify', 'OnChat');
    const fields = record({ user: text, callback, notice: anything });
    const body = await reading(request, fields);
    tell(request.get('sandbox'), [body.user], body.callback, body.notice as object);
    return request.body(null, 204);
  })
  .post('/control/messaging/kickOff', async (request) => {
    kickOff(request.get('sandbox'), (await reading(request, record({ user: text }))).user);
    return request.body(null, 204);
  })
  .post('/control/messaging/cut', async (request) => {
    const fields = record({ user: text, milliseconds: whole });
    const { user, milliseconds } = await reading(request, fields);
    cutUser(request.get('sandbox'), user, milliseconds);
    return request.body(null, 204);
  })
  .post('/control/messaging/answers', async (request) => {
    const { on } = await reading(request, record({ on: flag }));
    // Holds for the whole sandbox, not for one user, until another call changes it.
    request.get('sandbox').hasAnswers = on;
    return request.body(null, 204);
  });
