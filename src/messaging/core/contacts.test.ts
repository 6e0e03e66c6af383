/*
 * Puts a client that is connected to a fake server through lookups, loading of customers and tags,
 * the organisation, and rules on people. Handlers are given by action name, may be swapped in
 * `answers` midway, and `asked` shows which requests were made. Many tests therefore check both
 * the result and the number of requests behind it.
 */
import { runInAction } from 'mobx';
import { loadContacts } from './contacts';
import { IMFutureFriend } from './IMFutureFriend';
import type { IMUser } from './records';
import { connected, refuse } from './fakeServer';

/** Knows everybody but number 404. */
const GetUserOrGroups = ({ UserNrs = [], GroupNrs = [] }: Record<string, string[]>) => ({
  Users: UserNrs.filter((nr) => nr !== '404').map((IMNr) => ({ IMNr })),
  Groups: GroupNrs.map((IMNr) => ({ IMNr })),
});

describe('lookups', () => {
  const start = async () => {
    const server = connected({
      GetUserOrGroups,
      // User 7 arrives as a number, yet the first test expects it back as the text '7'.
      GetContacts: () => ({ Users: [{ User: { IMNr: 7 } }], Groups: [{ IMNr: '70' }] }),
    });
    await loadContacts(server.client);
    // Loading the contacts has made requests of its own; without this they would count as lookups.
    server.asked.length = 0;
    return server;
  };
  const nrs = (users: IMUser[]) => users.map(({ IMNr }) => IMNr);

  it('ask once for all who are unknown, never for friends, and not again', async () => {
    const { client, asked } = await start();
    // Both calls start before an answer is there. The first asks for 9, 404 and 8, as 7 is a
    // friend; the second finds 8 under way and asks for 10 only.
    const [first, second] = await Promise.all([
      client.findOrPrepareUsers(['9', '7', '404', '8', '9']),
      client.findOrPrepareUsers(['8', '10']),
    ]);
    // Order and repeats are kept, but 404 drops out, so a result can be shorter than its question
    // and positions need not match.
    expect([nrs(first), nrs(second)]).toEqual([
      ['9', '7', '8', '9'],
      ['8', '10'],
    ]);
    expect(first[1]).toBe(client.contantUsers[0]);
    expect(await client.findOrPrepareGroup('70')).toBe(client.contantGroups[0]);
    expect(nrs(client.findUsers(['10', '11']))).toEqual(['10']);
    // A number the server does not know isn't remembered, hence the third request below.
    expect(await client.findOrPrepareUser('404')).toBeUndefined();
    expect(asked.map(({ request }) => request)).toEqual([
      { UserNrs: ['9', '404', '8'] },
      { UserNrs: ['10'] },
      { UserNrs: ['404'] },
    ]);
  });

  it('fail for all who wait, and ask again the next time', async () => {
    const { client, answers } = await start();
    answers.GetUserOrGroups = refuse;
    // Both share one request, so one refusal rejects both. Its numbers are then no longer under
    // way, which lets the later lookup ask again.
    const results = await Promise.allSettled([
      client.findOrPrepareUser('8'),
      client.findOrPrepareUser('8'),
    ]);
    expect(results.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
    answers.GetUserOrGroups = GetUserOrGroups;
    expect(await client.findOrPrepareUser('8')).toEqual({ IMNr: '8' });
  });

  it('of one user tell the next nothing', async () => {
    const { client } = await start();
    const late = client.findOrPrepareUser('8');
    const contacts = loadContacts(client);
    // Must come before either promise is awaited, so that both answers arrive late. The lookup
    // still fills the map it began with and answers its caller, while the client's present map and
    // contacts stay empty.
    runInAction(() => client.reset());
    expect(await late).toEqual({ IMNr: '8' });
    await contacts;
    expect([client.findUsers(['8']), client.contantUsers]).toEqual([[], []]);
  });
});

describe('customers and tags', () => {
  it.each([
    ['prepareUserTags', 'GetUserTags', 'userTagsLoadState'],
    ['prepareGuestGroup', 'GetGuests', 'guestGroupLoadState'],
  ] as const)('%s loads once, and again after a failure', async (prepare, action, state) => {
    const { client, answers, asked } = connected({ [action]: refuse });
    const failed = client[prepare]();
    expect(client[state]).toBe('loading');
    await expect(failed).rejects.toMatchObject({ status: 500 });
    // Back to 'ready' rather than 'loaded', or the next call would return without asking.
    expect(client[state]).toBe('ready');

    answers[action] = () => [];
    await Promise.all([client[prepare](), client[prepare]()]);
    await client[prepare]();
    // Two requests: the refused one, and one for the two simultaneous calls; the last call finds
    // the list loaded.
    expect([client[state], asked.length]).toEqual(['loaded', 2]);
  });

  it('loads customers afresh when a view insists', async () => {
    let count = 0;
    const { client } = connected({ GetGuests: () => ({ SalesList: [{ IMNr: `${++count}` }] }) });
    await client.prepareGuestGroup();
    // Without `true` the loaded state would end the call early and customer 1 would remain.
    await client.prepareGuestGroup(true);
    expect(client.guestGroup).toEqual({ SalesList: [{ IMNr: '2' }] });
  });

  it('edits a copy of a tag', async () => {
    const tag = { ID: 1, Name: 'VIP', Members: [{ IMNr: '8' }] };
    const { client } = connected({ GetUserTags: () => [tag] });
    await client.prepareUserTags();
    expect(client.selectUserTag(1)).toEqual(tag);
    // The copy has to reach down to the members: with a shared array this would empty the listed
    // tag too.
    client.currentEditingUserTag.Members!.pop();
    expect(client.userTags).toEqual([tag]);

    expect(client.selectUserTag(2)).toBeUndefined();
    expect(client.currentEditingUserTag).toEqual({ ID: undefined, Name: '', Members: [] });
    client.unselectUserTag();
    expect(client.currentEditingUserTag).toEqual({});
  });
});

it('asks for the organisation once, for every user who may see it', async () => {
  const units = [
    { Code: 'C', ParentCode: '', ScopeTypeID: 'Company', Name: '总部' },
    { Code: 'D1', ParentCode: 'C', ScopeTypeID: 'Department', Name: '签证' },
    { Code: 'D2', ParentCode: 'C', ScopeTypeID: 'Department', Name: '机票' },
  ];
  const { client, answers, asked } = connected({ OrganizationGetAll: () => [] });
  // An empty answer isn't kept, so the next lookup asks again.
  expect(await client.findOrganizations()).toEqual({});

  answers.OrganizationGetAll = () => units;
  const [top, company] = await Promise.all([
    client.findOrganizations(),
    client.findOrganizations('C'),
  ]);
  runInAction(() => client.reset());
  const department = await client.findOrganizations('D1');
  expect([top, company, department]).toEqual([
    { children: [units[0]] },
    { children: [units[1], units[2]], parent: units[0] },
    { parent: units[1] },
  ]);
  // The empty answer took one request, the three later lookups one together, even across the
  // reset.
  expect(asked).toHaveLength(2);
});

it.each([
  ['staff', 'himself', false],
  ['staff', 'a customer', true],
  ['a customer', 'himself', false],
  ['a customer', 'staff', true],
  ['a customer', 'a friend', true],
  ['a customer', 'a customer', false],
])('lets %s write to %s: %s', (self, other, allowed) => {
  const { client } = connected({});
  const own = { IMNr: '1', RoleType: self === 'staff' ? 'INCU' : 'CUST' };
  const friend = { IMNr: '2' };
  runInAction(() => {
    client.currentUser = own;
    client.contantUsers = [friend];
  });
  // The friend has no role, so only the contact list lets a customer write to him; number 4 is not
  // on it.
  const others: Record<string, IMUser> = {
    himself: own,
    staff: { IMNr: '3', RoleType: 'INCU' },
    'a friend': friend,
    'a customer': { IMNr: '4' },
  };
  expect(client.canTalk(others[other]!)).toBe(allowed);
});

it('tells kinds of people by their numbers', () => {
  const { client } = connected({});
  // Both sides of each limit: 999 and 1000, 9999 and 10000.
  const kinds = ['999', '1000', '9999', '10000'].map((nr) => [
    client.isBuildin(nr),
    client.isTravelConsultant(nr),
  ]);
  expect(kinds).toEqual([
    [true, false],
    [false, true],
    [false, true],
    [false, false],
  ]);
});

it('lets a request for friendship expire after three days', () => {
  jest.useFakeTimers({ now: new Date('2026-03-11T10:00:00.000Z') });
  // Exactly 72 hours before the fixed clock, and one millisecond more: only the second has
  // expired.
  const times = ['2026-03-08T10:00:00.000Z', '2026-03-08T09:59:59.999Z'];
  const expired = times.map((time) => new IMFutureFriend({ IMNr: '8' }, '', time).isExpire);
  // Restored before the check, so that a failure leaves no fake clock behind.
  jest.useRealTimers();
  expect(expired).toEqual([false, true]);
});
