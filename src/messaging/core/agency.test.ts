/*
 * Runs complete messaging clients against an agency server started in this process, over real
 * connections. All tests share that server and its data, so chats written by one are still there
 * for the next, and counts are compared with values read beforehand. News arrives on its own time;
 * the tests therefore wait with `when` for the observable state to change before they check it.
 */
import { readFileSync } from 'node:fs';
import { when } from 'mobx';
import { WebSocket } from 'ws';
import { ServingClient } from '@/net/ServingClient';
import { settings } from '@/settings';
import { cutUser } from '../../../agency/hub/Connection';
import { chatHub } from '../../../agency/messaging/hub';
import type { Sandbox } from '../../../agency/sandbox';
import { startAgency } from '../../../agency/server';
import { demoSettings } from '../../../agency/settings';
import { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { ChatSendState, ConnectionState } from './records';

jest.spyOn(console, 'debug').mockImplementation(() => {});
// Puts the WebSocket of the `ws` package where code that looks for a global one finds it.
Object.assign(globalThis, { WebSocket });

/** The two advisers who can write to each other, by number, with the codes of their accounts. */
const advisers = { '1001': '200001', '1002': '200002' };
type Nr = keyof typeof advisers;

let agency: Awaited<ReturnType<typeof startAgency>>;
/**
 * Set when a client connects, so `cutUser` can be used only after a sign-in.
 */
let sandbox: Sandbox;
let clients: IMClient[] = [];

beforeAll(async () => {
  // Picks up the sandbox from the connection, then passes the connection on to the hub's own
  // handler, which this one replaces.
  const connected = (connection: Parameters<typeof chatHub.connected & object>[0]) => {
    ({ sandbox } = connection);
    chatHub.connected?.(connection);
  };
  // Port 0 lets the system choose a free port, so the settings can be filled only once the server
  // is running.
  agency = await startAgency({ port: 0, hubs: [{ ...chatHub, connected }] });
  Object.assign(settings, demoSettings(agency.port));
});
afterEach(async () => {
  // A client left running would keep its connection into the next test.
  await Promise.all(clients.map((client) => client.stop()));
  clients = [];
});
afterAll(() => agency.close());

async function signIn(nr: Nr) {
  const reply = await ServingClient.execute<{ Token: string }>('IM.GetToken', {
    Platform: 'MobileDevice',
    Source: 'test',
    UserCode: advisers[nr],
  });
  const client = new IMClient();
  // Listed before it starts, so that it is stopped afterwards even if the start goes wrong.
  clients.push(client);
  client.config = settings;
  await client.start(reply!.Token, 'test');
  // `start` also completes when connecting fails and leaves the reason in `startError`, so
  // awaiting it proves nothing by itself.
  expect(client.startError).toBeUndefined();
  return client;
}

const open = async (client: IMClient, peer: Nr) =>
  (await client.selectConversation('C2C', peer)) as IMConversation;

/** The newest texts of a chat. */
const texts = (conversation: IMConversation, count: number) =>
  conversation.chatList.slice(-count).map(({ chatMessage }) => chatMessage.TextContent?.Content);

test('what one writes, the other reads; what is read stays read', async () => {
  const one = await signIn('1001');
  const other = await signIn('1002');
  const before = other.unreadMessageCount;
  expect(before).toBeGreaterThan(0);
  expect(other.conversationList.every(({ displayName, peer }) => displayName !== peer)).toBe(true);

  const written = await open(one, '1002');
  await one.sendTextChat(written, '在吗');
  expect(written.chatList.at(-1)!.sendState).toBe(ChatSendState.complete);
  await when(() => other.unreadMessageCount === before + 1);

  // Read before the chat is opened, because opening it marks its chats as read.
  const unread = other.findConversation('C2C', '1001')!.unreadMessageCount;
  const read = await open(other, '1001');
  expect(texts(read, 1)).toEqual(['在吗']);
  await other.sendTextChat(read, '在');
  await when(() => texts(written, 1)[0] === '在');
  expect(one.findConversation('C2C', '1002')!.unreadMessageCount).toBe(0);
  // A new client takes its counts from the server, which shows that the reading was reported
  // there. With 5 unread before and 3 in this chat, the new one included, 5 + 1 - 3 = 3 must
  // remain.
  expect((await signIn('1002')).unreadMessageCount).toBe(before + 1 - unread);
});

test('a lost network costs nothing: each chat comes once, in the order of the server', async () => {
  const one = await signIn('1001');
  const other = await signIn('1002');
  const [sent, got] = [await open(one, '1002'), await open(other, '1001')];
  await one.sendTextChat(sent, '0');
  await when(() => texts(got, 1)[0] === '0');
  cutUser(sandbox, '1002', 500);
  // Writing waits until the loss is noticed, so that the three texts fall into the gap.
  await when(() => other.connectionState === ConnectionState.reconnecting);
  for (const text of ['1', '2', '3']) await one.sendTextChat(sent, text);
  await when(() => other.connectionState === ConnectionState.connected);
  // Written after the reconnection, it marks the end of the wait: once it is the newest, the
  // missed texts must stand before it.
  await one.sendTextChat(sent, '4');
  await when(() => texts(got, 1)[0] === '4');
  // Five texts are compared so that '0' guards the beginning: a text that came twice would push it
  // out.
  expect(texts(got, 5)).toEqual(['0', '1', '2', '3', '4']);
  expect(got.unreadMessageCount).toBe(0);
});

test('a picture is stored and comes back as it was; whoever signs in last keeps the account', async () => {
  const one = await signIn('1001');
  const picture = readFileSync('src/images/tabbar_icon/im.png');
  const conversation = await open(one, '1002');
  await one.sendImageChat(conversation, picture.toString('base64'));
  const { Url, Width } = conversation.chatList.at(-1)!.chatMessage.ImageContent!;
  // A PNG holds its width as a big-endian number at byte 16, after 8 bytes of signature, 4 of
  // chunk length and 4 of chunk type.
  expect(Width).toBe(picture.readUInt32BE(16));
  // Fetches the picture from the address in the chat and compares every byte, so any re-encoding
  // on the way would show.
  const stored = Buffer.from(await (await fetch(Url!)).arrayBuffer());
  expect(stored.equals(picture)).toBe(true);

  const onKickOff = jest.fn();
  one.events = { onKickOff };
  await signIn('1001');
  // `kickOff` calls the handler, resets the client and only then sets `startError`, so once that
  // is set the other two effects can be checked.
  await when(() => !!one.startError);
  expect(onKickOff).toHaveBeenCalledTimes(1);
  expect(one.conversationList).toEqual([]);
});
