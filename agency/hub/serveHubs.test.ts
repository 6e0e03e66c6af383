/*
 * Runs a real agency with one bare hub and walks a client through negotiate, connect and start,
 * once with a foreign token and once with its own. Afterwards it reads the request log to see what
 * was kept.
 */
import { once } from 'node:events';
import { WebSocket } from 'ws';
import { startAgency } from '../server';
import type { Hub } from './types';

const hub: Hub = {
  name: 'Test',
  // Each token is accepted and becomes the user, so the 403s below come from comparing tokens, not
  // from signing in.
  authenticate: (token) => ({ user: token, platform: 'x' }),
  methods: {},
};

let agency: Awaited<ReturnType<typeof startAgency>>;
afterEach(() => agency.close());

it('gives a connection to nobody but its user, and keeps tokens out of the log', async () => {
  // Port 0 lets the system pick a free one; `agency.url` tells which.
  agency = await startAgency({ port: 0, hubs: [hub] });
  const ask = (step: string, query: Record<string, string>) =>
    fetch(`${agency.url}/signalr/${step}?${new URLSearchParams(query)}`);
  const open = (query: Record<string, string>) => {
    const address = `${agency.url.replace('http', 'ws')}/signalr/connect`;
    const socket = new WebSocket(`${address}?${new URLSearchParams(query)}`);
    // A refused handshake rejects with an error, which `String` turns into text holding the
    // status.
    return once(socket, 'open').then(() => 'open', String);
  };
  const negotiation = await ask('negotiate', {
    token: 'token-1',
    connectionData: '[{"name":"test"}]',
  });
  const { ConnectionToken: connectionToken } = (await negotiation.json()) as {
    ConnectionToken: string;
  };

  expect(await open({ token: 'token-2', connectionToken })).toContain('403');
  expect(await open({ token: 'token-1', connectionToken })).toBe('open');
  expect((await ask('start', { token: 'token-2', connectionToken })).status).toBe(403);
  expect((await ask('start', { token: 'token-1', connectionToken })).status).toBe(200);

  const log = await (await fetch(`${agency.url}/control/requests`)).text();
  // Shows that the log was filled; otherwise the two absences below would prove nothing.
  expect(log).toContain('/signalr/start');
  expect(log).not.toContain('token-1');
  expect(log).not.toContain(connectionToken);
});
