/*
 * Runs the published jQuery client of SignalR in a page against a local hub that startAgency
 * serves. The script from client keeps a list, heard, of states and numbers in the order of their
 * arrival, and the test reads it back to judge the start, a cut and the return. connections
 * mirrors who is connected, so the test can send from the server's side.
 */
import { expect, test } from '@playwright/test';
import { cutUser } from '../agency/hub/Connection';
import type { Hub, HubConnection } from '../agency/hub/types';
import { refuse } from '../agency/refusal';
import { startAgency } from '../agency/server';

const connections = new Set<HubConnection>();
const hub: Hub = {
  name: 'Test',
  authenticate: (token) => (token === 'good' ? { user: '1', platform: 'x' } : refuse('no')),
  methods: { Echo: (_, what) => what, Refuse: () => refuse('不行') },
  // Sends a number at once, so a second call of this for one client would show as another 1 in
  // heard.
  connected: (connection) => {
    connections.add(connection);
    connection.send('OnNumber', 1);
  },
  disconnected: (connection) => connections.delete(connection),
};

/** The published client has no types, so what it does in the page is written as the page's own script. */
const client = (hubUrl: string) => `
  const heard = [];
  const connection = jQuery.hubConnection('${hubUrl}', { useDefaultPath: false });
  connection.stateChanged(({ newState }) => heard.push('state ' + newState));
  const proxy = connection.createHubProxy('Test');
  proxy.on('OnNumber', (number) => heard.push(number));
  const start = (token) => {
    connection.qs = { token };
    return connection.start({ transport: 'webSockets', withCredentials: false });
  };
`;

test('the published client of the classic hub protocol gets on with the local hub', async ({
  page,
}) => {
  // Port 0 lets the system choose a free one.
  const agency = await startAgency({ port: 0, hubs: [hub] });
  await page.goto(agency.siteUrl); // another origin than the hub's, as in the app
  await page.addScriptTag({ path: require.resolve('jquery') });
  await page.addScriptTag({ path: require.resolve('signalr') });
  await page.addScriptTag({ content: client(`${agency.url}/signalr`) });
  const run = (script: string) => page.evaluate<unknown>(script);
  const heard = () => run('heard');

  await expect(run("start('bad')")).rejects.toThrow('negotiation');
  // Empties the list of what the failed start left. The empty then keeps evaluate from having to
  // send the client's own result back.
  await run("heard.length = 0; start('good').then(() => {})");
  expect(await heard()).toEqual(['state 0', 'state 1', 1]);

  expect(await run("proxy.invoke('Echo', { text: '你好' })")).toEqual({ text: '你好' });
  await expect(run("proxy.invoke('Refuse')")).rejects.toThrow('不行');

  const [connection] = connections;
  cutUser(connection!.sandbox, connection!.user, 500);
  // Both are sent while the client is cut off, and must arrive once and in order after states 2
  // (reconnecting) and 1 (connected).
  for (const number of [2, 3]) connection!.send('OnNumber', number);
  await expect.poll(heard).toContain(3);
  // Waits for 3 first, so that this one goes over the restored connection.
  connection!.send('OnNumber', 4);
  await expect.poll(heard).toEqual(['state 0', 'state 1', 1, 'state 2', 'state 1', 2, 3, 4]);

  await run('connection.stop()');
  await expect.poll(() => connections.size).toBe(0);
  await agency.close();
});
