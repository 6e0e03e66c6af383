/*
 * Tries messaging from end to end against a running test agency. `signIn` gives a user whose `ask`
 * goes to the proxy and whose `connect` opens a hub connection; there `call` runs a hub method and
 * `heard` collects what the server sends by itself. Such messages arrive apart from the answers,
 * so the tests wait with `until` before they look at them. Whatever has to happen from outside,
 * such as chats from others or a lost answer, goes through `agency.control`.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { messagingApp, startTestAgency } from '../testing';
import { signIn } from './testing';

let agency: Awaited<ReturnType<typeof startTestAgency>>;
// Each test gets its own agency, because the tests change unread counts, friendships and groups
// that others count on.
beforeEach(async () => {
  agency = await startTestAgency();
});
afterEach(() => agency.close());

/**
 * People sign in with these codes, but the chats know them by other numbers: 200001 is 1001,
 * 200002 is 1002 and 710101 is 10101.
 */
const ADVISER = '200001';
const OTHER_ADVISER = '200002';
const CUSTOMER = '710101';

const text = (Content: string) => ({ MessageType: 'Text', TextContent: { Content } });
const to = (Peer: string, ConversationType = 'C2C') => ({ Peer, ConversationType });
/**
 * A missing type is passed on as undefined, so the default "C2C" of `to` applies.
 */
const say = (Peer: string, Content: string, type?: string) => ({
  ...to(Peer, type),
  ChatMessage: text(Content),
});

/**
 * Looks again every 5 milliseconds and has no limit of its own; if the condition is not met, the
 * time limit of the test ends it.
 */
async function until(isSo: () => boolean) {
  while (!isSo()) await wait(5);
}

interface Summary {
  Peer: string;
  UserUnreadCount: number;
}
/**
 * Undefined means that there is no conversation with this peer, which is not the same as 0 unread.
 */
const unreadOf = async ({ ask }: Awaited<ReturnType<typeof signIn>>, peer: string) => {
  const conversations = (await ask('GetConversations')).answer as Summary[];
  return conversations.find(({ Peer }) => Peer === peer)?.UserUnreadCount;
};

describe('a chat', () => {
  it('reaches the other side and the own devices, each with its own peer, but not its sender', async () => {
    const adviser = await signIn(agency, ADVISER);
    // Three connections take part: the adviser's phone, which sends, his desk on another platform,
    // and the customer.
    const phone = await adviser.connect();
    const desk = await (await signIn(agency, ADVISER, 'PC')).connect();
    const customer = await (await signIn(agency, CUSTOMER)).connect();
    const MessageId = await phone.call('SendChat', say('10101', '您好'));
    // Both receivers have to be waited for, since the order of their messages is open.
    await until(() => desk.heard.length > 0 && customer.heard.length > 0);
    // What all sides see alike. Only `Peer` differs: it is the other side, thus 1001 for the
    // customer and 10101 for the adviser's desk.
    const chat = { MessageId, Sender: '1001', Source: 'Test', ChatMessage: text('您好') };
    expect(customer.heard).toEqual([
      ['OnChat', expect.objectContaining({ ...chat, Peer: '1001' })],
    ]);
    expect(desk.heard).toEqual([['OnChat', expect.objectContaining({ ...chat, Peer: '10101' })]]);
    // The sending device hears nothing, as it has the id from the answer to its call.
    expect(phone.heard).toEqual([]);

    // The history has to show the same chat under the same peer as the desk got it.
    const asked = { Owner: '1001', ...to('10101'), LastN: 1 };
    expect((await adviser.ask('GetHistoryMessages', asked)).answer).toEqual([
      expect.objectContaining({ ...chat, Peer: '10101' }),
    ]);
  });

  it('arrives although its sender loses the answer', async () => {
    const { call } = await (await signIn(agency, ADVISER)).connect();
    const customer = await (await signIn(agency, CUSTOMER)).connect();
    // Has to be set before the call that it is meant for.
    await agency.control.fault('Chat.SendChat', { kind: 'answerLost' });
    const answered = jest.fn();
    // Not awaited, because no answer is to come. The same function takes success and failure, so a
    // rejection would count as an answer too.
    call('SendChat', say('10101', '您好')).then(answered, answered);
    await until(() => customer.heard.length > 0);
    expect(await agency.control.requests('Chat.SendChat')).toMatchObject([{ Msg: 'answerLost' }]);
    expect(answered).not.toHaveBeenCalled();
  });

  it('is unread until its reader says so, not when it has arrived', async () => {
    const adviser = await signIn(agency, ADVISER);
    const phone = await adviser.connect();
    // Starting from 0, the counts below come from the written chats alone.
    expect(await unreadOf(adviser, '10109')).toBe(0);
    // Writes 第1, 第2 and 第3 and keeps the id of the first.
    const [first] = await agency.control.messaging.write({
      from: '10109',
      to: '1001',
      text: '第',
      count: 3,
    });
    // The hub does nothing on this call, so all three stay unread.
    await phone.call('SetReadMessage', to('10109'));
    expect(await unreadOf(adviser, '10109')).toBe(3);
    // Reading one by its id leaves two of the three.
    await phone.call('SetUserReadMessage', { MessageId: first });
    expect(await unreadOf(adviser, '10109')).toBe(2);

    // One minute back takes in the chats just written but not the older unread ones from 10101,
    // which the last check of this test still finds.
    const StartTime = new Date(Date.now() - 60_000).toISOString();
    const { answer } = await adviser.ask('GetUnreadMessages', { StartTime });
    expect(answer).toMatchObject([{ ChatMessage: text('第2') }, { ChatMessage: text('第3') }]);
    await phone.call('SetUserReadBatchMessage', to('10109'));
    expect(await unreadOf(adviser, '10109')).toBe(0);
    // Reading one conversation to its end leaves the count of another alone.
    expect(await unreadOf(adviser, '10101')).toBe(2);
  });

  // Each row has the end of the test's name, the chat and a part of the expected reason. The last
  // two show that the refusal names the field, down to the nested one.
  it.each([
    ['to nobody', say('99999', '在吗'), '没有 99999'],
    ['into a foreign group', say('300001', '大家好', 'Group'), '您不是该群成员'],
    ['without content', to('10101'), '参数 ChatMessage 应为对象'],
    [
      'with a field of the wrong type',
      { ...to('10101'), ChatMessage: { MessageType: 'Text', TextContent: { Content: 5 } } },
      '参数 ChatMessage.TextContent.Content 应为文本',
    ],
  ])('is refused %s', async (_, chat, reason) => {
    // This adviser is 1002, who does not belong to group 300001.
    const { call } = await (await signIn(agency, OTHER_ADVISER)).connect();
    await expect(call('SendChat', chat)).rejects.toThrow(reason);
  });
});

it('lets one device of a kind be signed in', async () => {
  // The first and the last connection are of the same kind, the desk is of another. Only the first
  // has to give way.
  const first = await (await signIn(agency, ADVISER)).connect();
  const desk = await (await signIn(agency, ADVISER, 'PC')).connect();
  const second = await (await signIn(agency, ADVISER)).connect();
  await until(() => first.heard.length > 0);
  expect(first.heard).toEqual([['OnKickOff', undefined]]);
  // A connection that has lost its place is refused by `method` before any hub method runs.
  await expect(first.call('GetLoginUser')).rejects.toThrow('另一处登录');
  expect(await second.call('GetLoginUser')).toMatchObject({ IMNr: '1001', RoleType: 'INCU' });
  // Checked at the end, when a wrong kick-off would have had time to arrive.
  expect(desk.heard).toEqual([]);
});

describe('a group', () => {
  it('tells its members what happens to it, and only its owner changes it', async () => {
    // The owner makes the group with the member; the customer joins later and so hears less of its
    // history.
    const owner = await (await signIn(agency, ADVISER)).connect();
    const member = await (await signIn(agency, OTHER_ADVISER)).connect();
    const customer = await (await signIn(agency, CUSTOMER)).connect();
    // Leaves out the chats that welcome new members, which arrive among the notices as `OnChat`.
    const notices = ({ heard }: typeof owner) =>
      heard.flatMap(([name, notice]) => (name === 'OnGroupNotify' ? [notice] : []));

    const group = (await owner.call('CreateGroup', { MemberNrs: ['1002'], Name: '旧名' })) as {
      IMNr: string;
    };
    const GroupIMNr = group.IMNr;
    expect(group).toMatchObject({ Owner: '1001', MemberCount: 2 });
    // Only the given fields change; the empty `Intro` counts as given.
    await owner.call('ModifyGroupInfo', { GroupIMNr, Name: '新名', Intro: '' });
    // 1002 is in the group already, so only 10101 may be announced as new.
    await owner.call('AddGroupMember', { GroupIMNr, UserIMNrs: ['10101', '1002'] });
    await expect(member.call('ModifyGroupInfo', { GroupIMNr, Name: '我的' })).rejects.toThrow(
      '只有群主',
    );
    // The owner cannot leave his group but has to dismiss it.
    await expect(owner.call('ExitGroup', { GroupIMNr })).rejects.toThrow('请解散');
    await member.call('ExitGroup', { GroupIMNr });
    await expect(member.call('SendChat', say(GroupIMNr, '再见', 'Group'))).rejects.toThrow(
      '您不是该群成员',
    );
    await owner.call('DismissGroup', { GroupIMNr });

    // The dismissal comes last, so once the customer has all three notices the member's have been
    // sent as well.
    await until(() => notices(customer).length === 3);
    // The list holds one person, although two numbers were passed.
    const joined = { GroupIMNr, Members: [expect.objectContaining({ IMNr: '10101' })] };
    const byMember = { GroupIMNr, OpUserIMNr: '1002' };
    // The member does not hear of his own leaving as `MemberQuit` but gets `GroupDelete` with
    // himself as the one who did it. Lists have to match in length, so a notice too many would
    // fail.
    expect(notices(member)).toMatchObject([
      { NotifyType: 'GroupAdd', GroupAddContent: { Group: { Name: '旧名' } } },
      { NotifyType: 'GroupUpdate', GroupUpdateContent: { Group: { Name: '新名' } } },
      { NotifyType: 'MemberJoin', MemberJoinContent: joined },
      { NotifyType: 'GroupDelete', GroupDeleteContent: byMember },
    ]);
    // The count of 3 shows that the customer is already among the members when he is sent the
    // group.
    expect(notices(customer)).toMatchObject([
      { NotifyType: 'GroupAdd', GroupAddContent: { Group: { MemberCount: 3 } } },
      { NotifyType: 'MemberQuit', MemberQuitContent: { GroupIMNr, UserIMNrs: ['1002'] } },
      { NotifyType: 'GroupDelete', GroupDeleteContent: { GroupIMNr, OpUserIMNr: '1001' } },
    ]);
  });
});

it('makes friends of two people once the second agrees, and not after three days', async () => {
  const asked = await signIn(agency, ADVISER);
  const phone = await asked.connect();
  const other = await (await signIn(agency, '710126')).connect();
  // Customer 10126 asks the adviser, who hears of it before anything is agreed.
  await other.call('AddFriend', { FriendIMNr: '1001', Wording: 'Hello' });
  await until(() => phone.heard.length === 1);
  const AddFriendReqContent = { UserIMNr: '10126', Wording: 'Hello' };
  expect(phone.heard[0]![1]).toMatchObject({ NotifyType: 'AddFriendReq', AddFriendReqContent });

  // Here the friend is the one who asked.
  await phone.call('FriendResponse', { FriendIMNr: '10126', ResponseType: 'Agree' });
  // The phone then has two notices, the request and the new friendship; the other side has only
  // the second.
  await until(() => phone.heard.length === 2 && other.heard.length === 1);
  // Each side is told the number of the other. The time of the notice is left open.
  const added = (UserIMNr: string) => [
    'OnSNSNotify',
    expect.objectContaining({ NotifyType: 'AddFriend', AddFriendContent: { UserIMNr } }),
  ];
  expect(phone.heard[1]).toEqual(added('10126'));
  expect(other.heard[0]).toEqual(added('1001'));
  const { Users } = (await asked.ask('GetContacts')).answer as { Users: object[] };
  expect(Users).toContainEqual({ User: expect.objectContaining({ Name: 'Emma Brown' }) });

  // The demo request from 10125 is six days old and the limit is three.
  const old = { FriendIMNr: '10125', ResponseType: 'Agree' };
  await expect(phone.call('FriendResponse', old)).rejects.toThrow('已过期');
});

describe('the proxy', () => {
  it('answers nobody without a token, and keeps tokens out of the log', async () => {
    const { ask } = await signIn(agency, ADVISER);
    // The third argument takes the place of the user's own token.
    expect(await ask('GetConversations', {}, 'secret-token')).toEqual({
      status: 500,
      answer: { Code: -1, Msg: '令牌无效，请重新登录' },
    });
    // The refused call has to be in the log, or the missing token would prove nothing.
    const log = JSON.stringify(await agency.control.requests());
    expect(log).toContain('Proxy.GetConversations');
    expect(log).not.toContain('secret-token');
  });

  it('shows nobody the chats of others, nor customers the organisation', async () => {
    const { ask } = await signIn(agency, CUSTOMER);
    // A customer asks for a conversation whose owner is somebody else.
    const foreign = { Owner: '1001', ...to('10102'), LastN: 50 };
    expect((await ask('GetHistoryMessages', foreign)).status).toBe(500);
    expect((await ask('OrganizationGetAll')).status).toBe(500);
  });

  it('finds staff by unit and by name, page by page', async () => {
    const { ask } = await signIn(agency, ADVISER);
    const search = async (more: object) => {
      // The large page gets everybody at once; `more` comes last and can replace both values.
      const request = { PageNo: 0, PageSize: 9999, ...more };
      const { Employees } = (await ask('EmployeesSearch', request)).answer as {
        Employees: { Name: string; TeamName: string }[];
      };
      return Employees;
    };
    const units = (await ask('OrganizationGetAll')).answer as { Code: string; Qty: number }[];
    // The number that each unit states has to agree with the people found in it. Codes beginning
    // with "C" are searched as companies, the others as departments.
    for (const { Code, Qty } of units) {
      const scope = Code.startsWith('C') ? { CompanyCode: Code } : { DepartmentCode: Code };
      expect(await search(scope)).toHaveLength(Qty);
    }
    expect(await search({ StaffName: '苏晓雯' })).toMatchObject([{ TeamName: '商旅一组' }]);
    const all = await search({});
    // Pages count from 0, so page 1 with 20 to a page holds the places 20 to 39.
    expect(await search({ PageNo: 1, PageSize: 20 })).toEqual(all.slice(20, 40));
  });

  it('keeps the changes of a tag', async () => {
    const { ask } = await signIn(agency, ADVISER);
    const member = (IMNr: string, Action = 1) => ({ Action, IMNr });
    const made = { Action: 1, Name: '摄影', UserTagMembers: [member('10101'), member('10102')] };
    const { TagID } = (await ask('SaveUserTag', made)).answer as { TagID: number };
    // Member 10103 is added and 10101, with the action 3, taken out. From 10101 and 10102 that
    // leaves 10102 and 10103.
    const UserTagMembers = [member('10103'), member('10101', 3)];
    await ask('SaveUserTag', { Action: 2, ID: TagID, Name: '摄影团', UserTagMembers });
    expect((await ask('GetUserTags')).answer).toContainEqual({
      ID: TagID,
      Name: '摄影团',
      Members: [
        expect.objectContaining({ Name: '李静怡' }),
        expect.objectContaining({ Name: '陈嘉树' }),
      ],
    });
  });
});

describe('a picture for a chat', () => {
  // A PNG of 3 by 2 pixels, the size that the first test expects to be found out from the bytes.
  const picture = Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAMAAAACCAIAAAASFvFNAAAAC0lEQVR4nGNgwAYAABQAAVW7a+8AAAAASUVORK5CYII=',
    'base64',
  );
  const upload = (bytes: Buffer) =>
    agency.service(
      'Base.ImageUpload',
      { BucketName: 'kov-imres', ImageBytes: bytes.toString('base64') },
      undefined,
      messagingApp,
    );
  // Asks for leave to upload and gives the status. `more` is spread last, so a test can replace
  // any field of the policy.
  const allow = async (more: object = {}) => {
    const { ask } = await signIn(agency, ADVISER);
    // Hides the global `Date` within this function; the same text has to stand in the policy and
    // beside it.
    const Date = 'Fri, 05 Mar 2021 09:07:03 GMT';
    // In seconds and far ahead, so that the leave does not run out while the tests are in use.
    const expiration = 4102444800;
    const policy = { 'save-key': '/a.png', bucket: 'kov-imres', expiration, date: Date, ...more };
    const Policy = Buffer.from(JSON.stringify(policy)).toString('base64');
    return (await ask('UpyunSignForFormAPI', { Bucket: 'kov-imres', Date, Policy })).status;
  };

  it('is stored with its true size and served whole, small and in parts', async () => {
    // Leave has to come first; the next test shows the same upload refused without it.
    expect(await allow()).toBe(200);
    const stored = await upload(picture);
    expect(stored).toMatchObject({ FileType: 'PNG', Width: 3, Height: 2, Frames: 1 });
    const get = (more = '', headers = {}) =>
      fetch(`${agency.url}/resources${stored.Path as string}${more}`, {
        headers: { ...agency.control.headers, ...headers },
      });
    // This small picture comes back byte for byte with the size suffix as well.
    for (const size of ['', '!300w']) {
      expect(Buffer.from(await (await get(size)).arrayBuffer())).toEqual(picture);
    }
    // Both ends of a range count, so 1-3 is three bytes. In a PNG these are the letters of its
    // name, after one leading byte.
    const part = await get('', { range: 'bytes=1-3' });
    expect([part.status, await part.text()]).toEqual([206, 'PNG']);
    expect(part.headers.get('content-range')).toBe(`bytes 1-3/${picture.length}`);
  });

  it('is refused without leave, with an expired one, and if it is none', async () => {
    // Has to be the first step, before any leave has been asked for.
    expect(await upload(picture)).toMatchObject({ Msg: '上传未经授权' });
    expect(await allow({ expiration: 1600000000 })).toBe(500);
    // With valid leave given, the refusal that follows is due to the content and not to missing
    // leave.
    await allow();
    expect(await upload(Buffer.from('<svg/>'))).toMatchObject({ Code: -1 });
  });
});

it('lets customers answer where a test asks for it', async () => {
  const { call, heard } = await (await signIn(agency, ADVISER)).connect();
  // Has to be switched on before the chat is sent, as the hub calls `letAnswer` right after
  // writing it.
  await agency.control.messaging.letAnswer();
  await call('SendChat', say('10101', '在吗'));
  await until(() => heard.length > 0);
  // In the adviser's view a chat from the customer has the same number as sender and as peer.
  expect(heard).toMatchObject([['OnChat', { Sender: '10101', Peer: '10101' }]]);
});

it('opens ticket pages to staff with a token, and leads nowhere else', async () => {
  const User = {
    UserCode: ADVISER,
    StaffCode: 'S0001',
    RoleType: 'INCU',
    CompanyCode: 'C1001',
    CompanyName: '示范旅行社有限公司',
    IsVirtual: false,
  };
  const { AccessToken } = await agency.service('CRM.CreateAccessToken', { User });
  // Redirects are not followed, so that the test can read where each one leads.
  const visit = (token: unknown, path: string) =>
    fetch(`${agency.siteUrl}/tour/redirect?token=${String(token)}&redirect_uri=${path}`, {
      headers: agency.control.headers,
      redirect: 'manual',
    });
  const page = await visit(AccessToken, '/ticket/mobile/detail?id=T800123');
  // The path given is placed below "/tour".
  expect(page.headers.get('location')).toBe('/tour/ticket/mobile/detail?id=T800123');
  // Only the part before the first semicolon is the cookie itself; the rest are attributes that a
  // browser does not send back.
  const ticket = await fetch(agency.siteUrl + page.headers.get('location')!, {
    headers: { ...agency.control.headers, cookie: page.headers.get('set-cookie')!.split(';')[0]! },
  });
  expect(await ticket.text()).toContain('三亚亲子五日');
  // A full address of another site ends at the start page instead.
  expect((await visit(AccessToken, 'https://evil.example')).headers.get('location')).toBe('/');
  // An unknown token gets no redirect at all.
  expect((await visit('guessed', '/ticket/mobile/index')).status).toBe(404);
  // A staff code that does not go with the user code gets no token.
  const foreign = { User: { ...User, StaffCode: 'S0002' } };
  expect(await agency.service('CRM.CreateAccessToken', foreign)).toMatchObject({ Code: -1 });
});
