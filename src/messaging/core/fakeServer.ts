/*
 * Gives tests a real IMClient whose two ways out, fetch and the hub's invoke, end in one table of
 * answers. Each request is noted before its answer runs, so refused calls are in `asked` too. The
 * table is read anew at each call: a test may change its entries midway.
 */
import type { Connection } from './connection';
import { IMClient } from './IMClient';
import { IMServingClient } from './IMServingClient';

type Answers = Record<string, ((request: never) => unknown) | undefined>;

/** For tests: a client that is connected already, to a server that answers what the test says. */
export function connected(answers: Answers) {
  const asked: { name: string; request: unknown }[] = [];
  const answer = async (name: string, body: string) => {
    const request = JSON.parse(body) as never;
    asked.push({ name, request });
    // A name without an entry, or with an undefined one, is answered with null and counts as done.
    return (await answers[name]?.(request)) ?? null;
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const action = (address as string).split('/').at(-1)!;
    try {
      return new Response(JSON.stringify(await answer(action, init!.body as string)));
    } catch (error) {
      // What an answer throws becomes a status 500 here, whereas the hub's invoke rejects with the
      // error itself.
      return new Response(JSON.stringify({ Message: String(error) }), { status: 500 });
    }
  });
  const client = new IMClient();
  client._servingClient = new IMServingClient('http://127.0.0.1:1', 'token');
  const hub = { invoke: (method: string, body: object) => answer(method, JSON.stringify(body)) };
  client._connection = { hub, isOver: false } as unknown as Connection;
  return { client, answers, asked };
}

export const refuse = () => {
  throw new Error('refused');
};
