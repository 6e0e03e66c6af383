import { runInAction } from 'mobx';
import { joinAddress } from '@/net/address';
import { within } from '@/net/answers';
import type { Shape } from '@/net/shapes';
import { HubClient } from '@/net/signalr/HubClient';
import type { HubProxy } from '@/net/signalr/types';
import { log } from '@/platform/log';
import { loadContacts, loadFutureFriends } from './contacts';
import { loadConversations } from './conversations';
import { deliverAll } from './delivery';
import { outdate, outdateHistories } from './history';
import type { IMClient } from './IMClient';
import { IMImageUploader } from './IMImageUploader';
import { IMServingClient } from './IMServingClient';
import { Incoming } from './incoming';
import { tellKept } from './readMarks';
import {
  ConnectionState,
  ConversationsLoadState,
  IMGroupNotice,
  IMMessage,
  IMSNSNotice,
  IMUser,
  type IMClientConfig,
  type IMConversationSummary,
} from './records';
import { servingOf, SignedInElsewhere, whyStopped, withinStart } from './starts';
import { ANSWER_MS } from './waiting';

const showState = (client: IMClient, state: ConnectionState) =>
  runInAction(() => {
    client.connectionState = state;
  });

/** After a time without a connection. */
function catchUp(client: IMClient) {
  outdateHistories(client);
  deliverAll(client);
}

/** One connection to the hub. What still comes of it after its end is dropped. */
export class Connection {
  readonly incoming: Incoming;
  readonly hub: HubProxy;
  isOver = false;
  private readonly client: HubClient;

  constructor(owner: IMClient, { imUrl }: IMClientConfig, token: string) {
    const whileOpen =
      <Args extends unknown[]>(handler: (...args: Args) => void) =>
      (...args: Args) => {
        if (!this.isOver) handler(...args);
      };
    this.incoming = new Incoming(owner, () => this.isOver);
    this.client = new HubClient(
      joinAddress(imUrl, 'signalr'),
      { token },
      {
        onStateChanged: whileOpen((state: ConnectionState) => showState(owner, state)),
        onReconnected: whileOpen(() => {
          log.debug('重连成功');
          void this.incoming.replay();
          void tellKept(owner);
          catchUp(owner);
        }),
      },
    );
    this.hub = this.client.proxy('Chat');
    const listen = <Value>(method: string, shape: Shape<Value>, take: (value: Value) => void) =>
      this.hub.on(
        method,
        whileOpen((argument: unknown) => {
          const value = shape(argument);
          if (value !== undefined) take(value);
        }),
      );
    listen('OnChat', IMMessage, this.incoming.takeChat);
    listen('OnSNSNotify', IMSNSNotice, this.incoming.takeSNSNotice);
    listen('OnGroupNotify', IMGroupNotice, this.incoming.takeGroupNotice);
    this.hub.on(
      'OnKickOff',
      whileOpen(() => void kickOff(owner)),
    );
  }

  start() {
    return this.client.start();
  }

  end() {
    this.isOver = true;
    return this.client.stop();
  }
}

export interface StartOptions {
  /** After a loss: the same user goes on with what shows, and the server's news join it. */
  resume?: boolean;
}

/**
 * Connects a user and loads his data. Completes in any case: how it went, views read from
 * `startError` or hear from `prepare`. A newer start or a stop voids it at any moment.
 */
export async function start(
  client: IMClient,
  token: string,
  source: string,
  { resume = false }: StartOptions = {},
): Promise<void> {
  const { config } = client;
  if (!config) throw new Error('Messaging has no addresses');
  if (resume) {
    void client._connection?.end();
    // Whoever opens a chat meanwhile gets what he has missed.
    client.conversationList.forEach(outdate);
  } else void stop(client);

  const connection = new Connection(client, config, token);
  const serving = new IMServingClient(config.xserverUrl, token);
  client._connection = connection;
  client._source = source;
  client._servingClient = serving;
  client._uploader = new IMImageUploader('kov-imres', (...request) =>
    serving.upyunSignForFormAPI(...request),
  );
  client._prepared = isLoaded(client);
  try {
    await connection.start();
    await load(client);
    if (connection.isOver) return;
  } catch (error) {
    if (connection.isOver) return;
    void connection.end();
    runInAction(() => {
      client.connectionState = ConnectionState.disconnected;
      reportFailure(client, error as Error);
      settle(client, error as Error);
    });
    return;
  }
  runInAction(() => {
    catchUp(client);
    connection.incoming.open();
    client.startError = undefined;
    settle(client);
  });
  void loadEmojis(client).catch(ignore);
  void loadFutureFriends(client).catch(ignore);
}

/** What fails here leaves its list as it was. */
const ignore = () => {};

const isLoaded = ({ conversationsLoaded }: IMClient) =>
  conversationsLoaded === ConversationsLoadState.loaded;

/** The server counts again once it knows what was read without a connection, or in part since. */
async function counted(client: IMClient, summaries: IMConversationSummary[]) {
  const readInPart = () =>
    client.conversationList.filter(({ _readSince }) => _readSince === 'some');
  let latest = summaries;
  while ((await tellKept(client)) || readInPart().length) {
    for (const conversation of readInPart()) conversation._readSince = undefined;
    latest = await servingOf(client).getConversations();
  }
  return latest;
}

async function load(client: IMClient) {
  const { _connection } = client;
  const change = withinStart(client);
  const setState = (state: ConversationsLoadState) =>
    change(() => {
      if (!isLoaded(client)) client.conversationsLoaded = state;
    });
  setState(ConversationsLoadState.loading);
  for (const conversation of client.conversationList) conversation._readSince = undefined;
  try {
    const [answer, summaries] = await Promise.all([
      client.invoke('GetLoginUser'),
      servingOf(client).getConversations(),
      loadContacts(client),
    ]);
    const currentUser = IMUser(answer);
    if (!currentUser) throw new Error('The hub does not know the user');
    if (client._connection !== _connection) throw new Error('Another start has taken over');
    runInAction(() => {
      client.currentUser = currentUser;
    });
    await loadConversations(client, await counted(client, summaries));
  } catch (error) {
    setState(ConversationsLoadState.ready);
    throw error;
  }
}

async function loadEmojis(client: IMClient) {
  const change = withinStart(client);
  const packs = await servingOf(client).getAllEmojis();
  change(() => {
    if (packs.length) client.allEmojis = packs;
  });
}

/** Says why there is nothing to show; where something does, the connection's state says enough. */
export function reportFailure(client: IMClient, error: Error) {
  if (!isLoaded(client)) client.startError = error;
}

/** Lets everybody go on who waits for the user's data. */
function settle(client: IMClient, error?: Error) {
  client._prepared = true;
  for (const { resolve, reject } of client._prepareCallbacks.splice(0))
    if (error) reject(error);
    else resolve();
}

export async function prepare(client: IMClient): Promise<void> {
  if (client._prepared) return;
  await new Promise<void>((resolve, reject) => {
    client._prepareCallbacks.push({ resolve, reject });
  });
}

/** Ends the connection and forgets the user at once; answers when the server knows of it. */
export async function stop(client: IMClient): Promise<void> {
  const connection = client._connection;
  client._connection = undefined;
  runInAction(() => client.reset());
  await connection?.end();
}

/** The account has signed in elsewhere. */
async function kickOff(client: IMClient) {
  client.events.onKickOff?.();
  const stopped = stop(client);
  runInAction(() => {
    client.startError = new SignedInElsewhere();
  });
  await stopped;
}

export async function invoke(
  client: IMClient,
  method: string,
  argument?: object,
): Promise<unknown> {
  const connection = client._connection;
  if (!connection) throw whyStopped(client);
  const call = connection.hub.invoke(method, ...(argument ? [argument] : []));
  const result = await within(ANSWER_MS, call).catch((error: Error) => {
    throw connection.isOver ? whyStopped(client) : error;
  });
  if (connection.isOver) throw whyStopped(client);
  return result;
}
