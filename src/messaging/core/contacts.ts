import { observable, runInAction } from 'mobx';
import type { IMClient } from './IMClient';
import { IMFutureFriend } from './IMFutureFriend';
import { nrOf, type IMGroup, type IMNr, type IMUser } from './records';
import { loadOnce, loadUnderWay, loadWithState, servingOf, withinStart } from './starts';

type Cache<Row> = Map<IMNr, Row>;

const found = <Row>(cache: Cache<Row>, nrs: IMNr[]) =>
  nrs.map((nr) => cache.get(nrOf(nr))).filter((row) => row !== undefined);

/**
 * Asks for all unknown numbers in one request, and never for one that is being asked for already.
 * Numbers that the server does not know stay out of the cache and are asked for again next time.
 */
async function prepare<Row>(
  cache: Cache<Row>,
  nrs: IMNr[],
  ask: (unknown: IMNr[]) => Promise<void>,
) {
  const unknown = [...new Set(nrs.map(nrOf))].filter((nr) => nr && !cache.has(nr));
  const asked = underWay.get(cache) ?? new Map<IMNr, Promise<void>>();
  underWay.set(cache, asked);
  const unasked = unknown.filter((nr) => !asked.has(nr));
  if (unasked.length) {
    const request = ask(unasked).finally(() => unasked.forEach((nr) => asked.delete(nr)));
    unasked.forEach((nr) => asked.set(nr, request));
  }
  await Promise.all(unknown.flatMap((nr) => asked.get(nr) ?? []));
}

const underWay = new WeakMap<object, Map<IMNr, Promise<void>>>();

export function keepUser(cache: Cache<IMUser>, user: IMUser) {
  cache.set(nrOf(user.IMNr), user);
  return user;
}

/** A group has one record, whoever shows it: a change to it is seen in lists and conversations. */
export function keepGroup(cache: Cache<IMGroup>, group: IMGroup) {
  return runInAction(() => {
    const known = cache.get(nrOf(group.IMNr));
    if (known) return Object.assign(known, group);
    // Its members are replaced together: watching thousands one by one would slow the start.
    const record = observable(group, undefined, { deep: false });
    cache.set(nrOf(group.IMNr), record);
    return record;
  });
}

export async function findOrPrepareUsers(client: IMClient, nrs: IMNr[]): Promise<IMUser[]> {
  const cache = client._usersMap;
  await prepare(cache, nrs, async (unknown) => {
    for (const user of await servingOf(client).getUsers(...unknown)) keepUser(cache, user);
  });
  return found(cache, nrs);
}

export async function findOrPrepareUser(client: IMClient, nr: IMNr): Promise<IMUser | undefined> {
  return (await findOrPrepareUsers(client, [nr]))[0];
}

/** Only those that are known already. */
export function findUsers(client: IMClient, nrs: IMNr[]): IMUser[] {
  return found(client._usersMap, nrs);
}

export async function findOrPrepareGroups(client: IMClient, nrs: IMNr[]): Promise<IMGroup[]> {
  const cache = client._groupsMap;
  await prepare(cache, nrs, async (unknown) => {
    for (const group of await servingOf(client).getGroups(...unknown)) keepGroup(cache, group);
  });
  return found(cache, nrs);
}

export async function findOrPrepareGroup(client: IMClient, nr: IMNr): Promise<IMGroup | undefined> {
  return (await findOrPrepareGroups(client, [nr]))[0];
}

/** The user's friends and groups, which no lookup has to ask for from then on. */
export async function loadContacts(client: IMClient): Promise<void> {
  const change = withinStart(client);
  const { Groups, Users } = await servingOf(client).getContacts();
  change(() => {
    client.contantGroups = (Groups ?? []).map((group) => keepGroup(client._groupsMap, group));
    client.contantUsers = (Users ?? []).flatMap(({ User }) =>
      User ? keepUser(client._usersMap, User) : [],
    );
  });
}

const FUTURE_FRIENDS = 'futureFriends';

export function loadFutureFriends(client: IMClient): Promise<void> {
  return loadOnce(client._usersMap, FUTURE_FRIENDS, async () => {
    const change = withinStart(client);
    const requests = await servingOf(client).getFutureFriends();
    change(() => {
      client.futureFriends = requests.flatMap(({ User, Wording = '', CreateTime, IsSettled }) =>
        User ? new IMFutureFriend(User, Wording, CreateTime, IsSettled) : [],
      );
    });
  });
}

/** Later changes wait for the list under way, which would undo them. */
export const futureFriendsLoaded = (client: IMClient) =>
  Promise.allSettled([loadUnderWay(client._usersMap, FUTURE_FRIENDS)]);

/** The customers: once for all views, or afresh when forced. */
export async function prepareGuestGroup(client: IMClient, force: boolean): Promise<void> {
  if (client.guestGroupLoadState === 'loaded' && !force) return;
  await loadWithState(
    client,
    'guestGroupLoadState',
    (serving) => serving.getGuests(),
    (guests) => {
      client.guestGroup = guests;
    },
  );
}

/** Whether somebody works for the agency. */
export const isStaff = ({ RoleType }: Partial<IMUser>) => RoleType === 'INCU';

/** Staff may write to everybody, everybody to staff, and friends to each other. */
export function canTalk({ currentUser, contantUsers }: IMClient, user: IMUser): boolean {
  const nr = nrOf(user.IMNr);
  if (nr === nrOf(currentUser.IMNr)) return false;
  if (isStaff(currentUser) || isStaff(user)) return true;
  return contantUsers.some((contact) => nrOf(contact.IMNr) === nr);
}

/** The system's own accounts. */
export const isBuildin = (nr: IMNr) => Number(nr) < 1000;

export const isTravelConsultant = (nr: IMNr) => Number(nr) >= 1000 && Number(nr) <= 9999;
