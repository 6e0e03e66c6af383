import { randomUUID } from 'node:crypto';
import type { Fault } from './faults';
import type { RequestEntry } from './requests';
import type { AppVersion, Message } from './sandbox';
import { agencyPort } from './settings';

interface Chats {
  /** Numbers of people; `to` is a group where `type` says so. */
  from: string;
  to: string;
  type?: 'C2C' | 'Group';
  text?: string;
  /** In place of a text, in the form that the server sends. */
  content?: object;
  /** So many at once, each text with its number behind it. */
  count?: number;
}

type Many =
  | 'employees'
  | 'decidedOrders'
  | 'referenceFlights'
  | 'flights'
  | 'trains'
  | 'hotels'
  | 'rates'
  | 'answers';

/** What other people and the network do. Users go by their messaging numbers. */
const messagingControl = (post: (name: string, body: object) => Promise<Response>) => ({
  /** Somebody writes; answers the ids of the chats. */
  write: async (chats: Chats) => (await (await post('write', chats)).json()) as string[],
  /** Somebody calls a method of the hub: `act('10124', 'AddFriend', { FriendIMNr: '1001' })`. */
  act: async <T>(user: string, method: string, argument: object = {}) =>
    (await (await post('act', { user, method, argument })).json()) as T,
  /** The user's devices get this, whatever stands behind it. */
  notify: (user: string, callback: 'OnSNSNotify' | 'OnGroupNotify' | 'OnChat', notice: object) =>
    post('notify', { user, callback, notice }),
  /** As if the user had signed in elsewhere. */
  kickOff: (user: string) => post('kickOff', { user }),
  /** The user's connections break, and nobody reaches the hub in his name for so long. */
  cut: (user: string, milliseconds: number) => post('cut', { user, milliseconds }),
  /** Whether customers answer by themselves; in a test's own world they don't. */
  letAnswer: (on = true) => post('answers', { on }),
});

/**
 * A test's hold on the agency. Each call opens a sandbox of its own with fresh demo data, which the
 * browser joins by a header that Playwright adds to every request:
 *
 *     const agency = openSandbox();
 *     await context.setExtraHTTPHeaders(agency.headers);
 *     await agency.fault('CRM.EmployeeGet', { kind: 'status500', times: 1 });
 *     const code = (await agency.outbox('13800000001'))[0].code;
 */
export function openSandbox(url = `http://127.0.0.1:${agencyPort}`) {
  const headers = { 'x-sandbox': randomUUID() };
  const send = async (path: string, method = 'GET', body?: unknown) => {
    const response = await fetch(url + path, { method, headers, body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`${path}: ${response.status} ${await response.text()}`);
    return response;
  };
  const read = async <T>(path: string) => (await send(path)).json() as Promise<T>;
  const only = (name: string, value = '') => `?${new URLSearchParams({ [name]: value })}`;
  return {
    headers,
    /** The newest fault that fits a call wins. */
    fault: (method: string, fault: Partial<Fault>) =>
      send('/control/faults', 'POST', { ...fault, method }),
    /** Of one method, or of all. */
    clearFaults: (method?: string) => send(`/control/faults${only('method', method)}`, 'DELETE'),
    /** What arrived, newest first. */
    requests: (method?: string) =>
      read<RequestEntry[]>(`/control/requests${only('method', method)}`),
    clearRequests: () => send('/control/requests', 'DELETE'),
    /** SMS and mails, newest first. */
    outbox: (to?: string) => read<Message[]>(`/outbox${only('to', to)}`),
    messaging: messagingControl((name, body) => send(`/control/messaging/${name}`, 'POST', body)),
    /**
     * For measuring: more people and orders for 示范科技, a journey with so many flights, and searches
     * that find so many in so many answers.
     */
    addMany: (many: Partial<Record<Many, number>>) => send('/control/many', 'POST', many),
    setVersion: (version: Partial<AppVersion>) => send('/control/version', 'POST', version),
  };
}
