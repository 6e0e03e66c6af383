/*
 * Runs the real `HubClient` against an agency server started afresh for each test. `connect`
 * builds a client whose state changes, returns and numbers all go into one list, `heard`, so tests
 * can compare their order. `connected` also starts it and empties the list. Faults, cuts and
 * closures are then provoked on the server's side, and `until` waits for their effect on the
 * client.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { WebSocket } from 'ws';
import { closeUser, cutUser } from '../../../agency/hub/Connection';
import type { HubTimes } from '../../../agency/hub/serveHubs';
import type { Hub, HubConnection } from '../../../agency/hub/types';
import { refuse } from '../../../agency/refusal';
import type { RequestEntry } from '../../../agency/requests';
import { startAgency } from '../../../agency/server';
import { HubClient } from './HubClient';

// Puts the class of `ws` where code written for browsers looks for a global `WebSocket`.
Object.assign(globalThis, { WebSocket });

type Agency = Awaited<ReturnType<typeof startAgency>>;
let agency: Agency;
let server: HubConnection;
let clients: HubClient[] = [];

const hub: Hub = {
  name: 'Test',
  authenticate: (token) => (token === 'good' ? { user: '1', platform: 'x' } : refuse('no')),
  methods: { Echo: (_, what) => what, Refuse: () => refuse('不行') },
  // Sends at once, while the client is still starting, so that every start has calls to hold back.
  // `server` is kept for tests that send or cut later.
  connected: (connection) => {
    server = connection;
    connection.send('OnNumber', 1);
    connection.send('OnNumber', 2);
  },
};
const open = async (hubTimes?: HubTimes) => {
  agency = await startAgency({ port: 0, hubs: [hub], hubTimes });
};
/**
 * With `times: 1` only the next matching request or call is hit, so a later attempt can succeed.
 */
const fault = (method: string, kind: string) =>
  fetch(`${agency.url}/control/faults`, {
    method: 'POST',
    body: JSON.stringify({ method, kind, times: 1 }),
  });
const requests = async () =>
  (await (await fetch(`${agency.url}/control/requests`)).json()) as RequestEntry[];
/**
 * Has no limit of its own: a condition that never comes true ends with the test's timeout.
 */
const until = async (isSo: () => boolean | Promise<boolean>) => {
  while (!(await isSo())) await wait(5);
};

/** A client that writes down what its user hears. */
function connect(token = 'good', startMs?: number) {
  const heard: unknown[] = [];
  const client = new HubClient(
    `${agency.url}/signalr`,
    { token },
    { onStateChanged: (state) => heard.push({ state }), onReconnected: () => heard.push('back') },
    { retryMs: 50, startMs },
  );
  clients.push(client);
  // The names differ in case from the hub's 'Test' and 'OnNumber' on purpose: the client lowers
  // both sides before it compares.
  const proxy = client.proxy('test');
  proxy.on('onnumber', (number: number) => heard.push(number));
  return { client, proxy, heard };
}
async function connected() {
  const one = connect();
  await one.client.start();
  // Emptied in place, because the listeners go on pushing into this very array.
  one.heard.length = 0;
  return one;
}

afterEach(async () => {
  // Clients stop first, while the server can still take their goodbye. Stopping one that has
  // already ended changes nothing.
  await Promise.all(clients.map((client) => client.stop()));
  clients = [];
  await agency.close();
});

describe('a start', () => {
  beforeEach(() => open());

  it('holds calls of the server back until it is complete', async () => {
    const { client, heard } = connect();
    await client.start();
    // The numbers were sent before the start was complete, yet are heard only after state 1:
    // `open` hands out the early frames after `resume`.
    expect(heard).toEqual([{ state: 0 }, { state: 1 }, 1, 2]);
    await expect(client.start()).rejects.toThrow('before');
  });

  it.each([
    ['/signalr/negotiate', 'refuse', '403'],
    ['/signalr/negotiate', 'unreadable', 'JSON'],
    ['/signalr/negotiate', 'drop', 'fetch failed'],
    ['/signalr/connect', 'drop', 'broke'],
    ['/signalr/connect', 'silence', 'too long'],
    ['/signalr/start', 'status500', '500'],
    ['/signalr/start', 'silence', 'too long'],
  ])('fails when %s meets the fault %s', async (step, kind, reason) => {
    await fault(step, kind);
    // A silent server is noticed only by the limit for the whole start, which would otherwise be
    // 15 seconds.
    const { client, heard } = connect('good', kind === 'silence' ? 400 : undefined);
    await expect(client.start()).rejects.toThrow(reason);
    expect(heard).toEqual([{ state: 0 }, { state: 4 }]);
  });

  it('fails with a token that the server does not know', async () => {
    await expect(connect('bad').client.start()).rejects.toThrow('403');
  });

  it.each(['negotiate', 'connect', 'start'])('can be stopped during %s', async (step) => {
    await fault(`/signalr/${step}`, 'silence');
    const { client, heard } = connect();
    // The expectation is attached before the stop, so the rejection finds a handler when it comes.
    const start = expect(client.start()).rejects.toThrow('stopped');
    // The latest request stands first in the list, so this waits until the start hangs in the step
    // under test.
    await until(async () => (await requests())[0]?.method === `/signalr/${step}`);
    await client.stop();
    await start;
    expect(heard).toEqual([{ state: 0 }, { state: 4 }]);
    // The reason for the end is kept and thrown again: a client that has ended cannot be started
    // anew.
    await expect(client.start()).rejects.toThrow('stopped');
  });
});

describe('a call', () => {
  beforeEach(() => open());

  it('is answered, whatever the case of its name', async () => {
    const { proxy } = await connected();
    const answers = [1, '二', { a: [null] }].map((what) => proxy.invoke('eCHO', what));
    expect(await Promise.all(answers)).toEqual([1, '二', { a: [null] }]);
    expect(await proxy.invoke('Echo')).toBeUndefined();
  });

  it('fails with the words of the server', async () => {
    const { proxy } = await connected();
    await expect(proxy.invoke('Refuse')).rejects.toThrow('不行');
  });

  it.each(['drop', 'unreadable'])('fails when the connection is lost (%s)', async (kind) => {
    const { client, proxy } = await connected();
    await fault('Test.Echo', kind);
    await expect(proxy.invoke('Echo')).rejects.toThrow('lost before the answer');
    // The first call was sent and failed with the loss; this one is refused before sending, as the
    // state is already 2.
    await expect(proxy.invoke('Echo')).rejects.toThrow('no connection');
    await until(() => client.state === 1);
    expect(await proxy.invoke('Echo', 1)).toBe(1);
  });

  it('fails when the connection is stopped', async () => {
    const { client, proxy } = await connected();
    await fault('Test.Echo', 'silence');
    const call = expect(proxy.invoke('Echo')).rejects.toThrow('stopped');
    await client.stop();
    await call;
  });
});

describe('a loss', () => {
  it('loses, doubles and reorders nothing', async () => {
    await open();
    const { heard } = await connected();
    const last = 300;
    for (let number = 1; number <= last; number++) {
      server.send('OnNumber', number);
      // Cuts come at 50, 150 and 250 while the server goes on sending, so the numbers missed must
      // be repeated from the client's cursor. The exact comparison below also fails if a return
      // ran the hub's `connected` again, which would send 1 and 2 once more.
      if (number % 100 === 50) cutUser(server.sandbox, server.user, 60);
      if (number % 10 === 0) await wait(5);
    }
    await until(() => heard.includes(last));
    const numbers = heard.filter((one) => typeof one === 'number');
    expect(numbers).toEqual(Array.from({ length: last }, (_, index) => index + 1));
    expect(heard).toContain('back');
  });

  it('is no refusal when the network is back before anybody asks why', async () => {
    await open();
    const { heard } = await connected();
    const { fetch } = globalThis;
    const slow = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
      // Holding pings back for 80 ms, as long as the cut, lets one that was asked during the cut
      // be answered after it. Such an answer alone must not end the connection: that takes one
      // before and one after an attempt.
      if (typeof address === 'string' && address.includes('/ping')) await wait(80);
      return fetch(address, init);
    });
    cutUser(server.sandbox, server.user, 80);
    // A wrong end also adds a second entry, so the comparison fails at once instead of the wait
    // running out.
    await until(() => heard.includes('back') || heard.length > 1);
    slow.mockRestore();
    expect(heard).toEqual([{ state: 2 }, { state: 1 }, 'back']);
  });

  it('can be ended by a stop', async () => {
    await open();
    const { client, heard } = await connected();
    cutUser(server.sandbox, server.user, 10_000);
    await until(() => client.state === 2);
    await client.stop();
    const count = (await requests()).length;
    // Three times the 50 ms between attempts: a timer left running would have sent something by
    // now.
    await wait(150);
    expect(await requests()).toHaveLength(count);
    expect(heard).toEqual([{ state: 2 }, { state: 4 }]);
  });

  it('is final after the time that the server has laid down', async () => {
    await open({ KeepAliveTimeout: 0.4, DisconnectTimeout: 0.4, TransportConnectTimeout: 0.1 });
    const { client, heard } = await connected();
    const began = performance.now();
    cutUser(server.sandbox, server.user, 10_000);
    await until(() => client.state === 4);
    // The limit is 0.4 + 0.4 = 0.8 seconds, but it counts from the last frame heard, which came
    // before the cut. Less than that may therefore pass from here.
    expect(performance.now() - began).toBeGreaterThan(550);
    expect(heard).toEqual([{ state: 2 }, { state: 4 }]);
  });
});

it('is over as soon as the server, started afresh, refuses the connection', async () => {
  await open();
  const { client, heard } = await connected();
  // The server still answers pings but does not take the connection back. The ping after the first
  // failed attempt sets `wasInReach`, and the one after the second ends the connection.
  closeUser(server.sandbox, server.user);
  await until(() => client.state === 4);
  expect(heard).toEqual([{ state: 2 }, { state: 4 }]);
});

describe('after a silence', () => {
  /** The next timer finds that so much time has passed. */
  const sleep = (seconds: number) => {
    // The clock jumps once and then stands still, so after the return `heardAt` equals the present
    // and no second silence is found.
    const woken = Date.now() + seconds * 1000;
    return jest.spyOn(Date, 'now').mockImplementation(() => woken);
  };
  beforeEach(() =>
    open({ KeepAliveTimeout: 2, DisconnectTimeout: 30, TransportConnectTimeout: 5 }),
  );
  afterEach(() => jest.restoreAllMocks());

  it('an open socket is not trusted', async () => {
    const { heard } = await connected();
    // 5 seconds exceed the keep-alive of 2 but not 2 + 30, so the client drops the socket and
    // comes back.
    sleep(5);
    await until(() => heard.length === 3);
    expect(heard).toEqual([{ state: 2 }, { state: 1 }, 'back']);
  });

  it('that was too long for the server, the connection is over', async () => {
    const { client, heard } = await connected();
    sleep(60);
    await until(() => client.state === 4);
    // 60 seconds exceed 32, and that limit is tested first: the client ends without passing
    // through state 2.
    expect(heard).toEqual([{ state: 4 }]);
  });
});

it('is quiet as soon as a call of the server has stopped it', async () => {
  await open();
  const { client, proxy, heard } = await connected();
  const debug = jest.spyOn(console, 'debug').mockImplementation(() => {});
  proxy.on('OnFault', () => refuse('a fault of the listener'));
  proxy.on('OnKickOff', () => void client.stop());
  // One frame then holds all four calls. The listener that throws is only logged and 1 still
  // arrives, but after the stop `deliver` drops the rest, so 2 is never heard.
  cutUser(server.sandbox, server.user, 30); // what it missed comes in one piece
  server.send('OnFault');
  server.send('OnNumber', 1);
  server.send('OnKickOff');
  server.send('OnNumber', 2);
  await until(() => client.state === 4);
  expect(heard).toEqual([{ state: 2 }, { state: 1 }, 'back', 1, { state: 4 }]);
  expect(debug).toHaveBeenCalledWith('Test.OnFault: a fault of the listener');
});
