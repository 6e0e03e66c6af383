/*
 * Checks what the query client, the gateway client and the picture uploader send and how they take
 * answers, with the global `fetch` mocked so that no request leaves the process. A test sets the
 * reply with `answer`, calls a client and looks at the last request through `sent`. The mock is
 * shared, so it starts anew before each test. Gateway bodies are enciphered and have to go through
 * `deciphered` before they can be compared.
 */
import { createDecipheriv } from 'node:crypto';
import { IMGatewayClient } from './IMGatewayClient';
import { IMImageUploader } from './IMImageUploader';
import { IMServingClient } from './IMServingClient';

const server = jest.spyOn(globalThis, 'fetch');
/**
 * Builds a new Response for every call, because a body can be read only once. The reply stays
 * until the next `answer` or reset.
 */
const answer = (body: string, status = 200) =>
  server.mockImplementation(() => Promise.resolve(new Response(body, { status })));

beforeEach(() => {
  server.mockReset();
  // A reset also drops the reply, so a default is set again: an empty list, which the list queries
  // accept.
  answer('[]');
});

function sent() {
  // Works only after a request: without one, `lastCall` is undefined and the destructuring throws.
  const [address, init] = server.mock.lastCall!;
  return { address: address as string, body: init!.body as string, headers: init!.headers };
}

describe('the proxy', () => {
  const proxy = new IMServingClient('http://127.0.0.1:1', 'secret');

  // Both spellings of the address must lead to the same URL, with a single slash before the path.
  it.each(['http://127.0.0.1:1', 'http://127.0.0.1:1/'])('is found at %s', async (address) => {
    await new IMServingClient(address, 'secret').getConversations();
    expect(sent()).toEqual({
      address: 'http://127.0.0.1:1/actions/IM/Proxy/GetConversations',
      headers: { 'Content-Type': 'application/json', token: 'secret' },
      body: '{}',
    });
  });

  // Each row holds a title, the call, the expected body and, where an empty list will not do, the
  // reply. `Platform` is undefined in the first row and so vanishes from the JSON, while null is
  // sent. A new tag needs a reply with a `TagID`, or the call fails.
  it.each<[string, () => Promise<unknown>, object, string?]>([
    ['all unread chats', () => proxy.getUnreadMessages(null), { StartTime: null }],
    [
      'employees of a department',
      () => proxy.employeesSearch(0, 20, undefined, 'D1'),
      {
        PageNo: 0,
        PageSize: 20,
        CompanyCode: null,
        DepartmentCode: 'D1',
        TeamCode: null,
        StaffName: null,
      },
    ],
    [
      'a new tag',
      () => proxy.addUserTag('VIP'),
      { Action: 1, Name: 'VIP', UserTagMembers: [] },
      '{"TagID":1}',
    ],
    [
      'a changed tag',
      () => proxy.updateUserTag(7, 'VIP', ['1', '2', '3'], ['2', '3', '4']),
      {
        Action: 2,
        ID: 7,
        Name: 'VIP',
        UserTagMembers: [
          { Action: 1, IMNr: '4' },
          { Action: 3, IMNr: '1' },
        ],
      },
    ],
  ])('is asked for %s', async (_, ask, body, reply = '[]') => {
    answer(reply);
    await ask();
    expect(JSON.parse(sent().body)).toEqual(body);
  });

  it('may write anything: what is of the wrong type counts as missing', async () => {
    const summary = { ConversationType: 'Group', Peer: '10', UserUnreadCount: 2 };
    // Nested 40,000 levels deep, under a name that the expected row lacks: it must neither stop
    // the reading nor show in the result.
    const deep = `${'['.repeat(40_000)}${']'.repeat(40_000)}`;
    const odd = [
      `{"ConversationType":"Group","Peer":10,"UserUnreadCount":2,"LastTime":null,"ChatMessage":5}`,
      `{"ConversationType":"Group","Peer":"10","UserUnreadCount":2,"LastTime":{"a":1}}`,
      `{"ConversationType":"Group","Peer":"10","UserUnreadCount":2,"Other":${deep}}`,
    ];
    // Six entries go in and three come out: null, the text and the row with an empty `Peer` drop
    // out. In the others only the wrong fields go, and the number 10 becomes the text '10'.
    answer(`[null,"a",{"Peer":""},${odd.join()}]`);
    expect(await proxy.getConversations()).toEqual([summary, summary, summary]);
  });

  it('is not asked for nobody', async () => {
    expect([await proxy.getUsers(), await proxy.getGroups()]).toEqual([[], []]);
    expect(server).not.toHaveBeenCalled();
  });

  it.each([
    ['what the server says', 500, '{"Message":"no"}', { status: 500, record: { Message: 'no' } }],
    ['the status', 404, '<html>', { status: 404 }],
    ['an unreadable answer', 200, '<html>', { message: 'The answer cannot be read' }],
  ])('fails with %s', async (_, status, body, error) => {
    // The 404 answer is no JSON either, yet it has to be reported by its status; only with status
    // 200 does the unreadable text itself become the error.
    answer(body, status);
    await expect(proxy.getContacts()).rejects.toMatchObject(error);
  });

  it('gives up a request that nobody answers', async () => {
    jest.useFakeTimers();
    server.mockImplementation(
      (_, init) =>
        new Promise((__, reject) => {
          // The promise settles only through the abort signal, so the test passes only if the
          // client itself cancels the request.
          init!.signal!.onabort = () => reject(new Error('aborted'));
        }),
    );
    // The expectation is attached before the clock moves, so the rejection finds a handler.
    // Awaiting it here would hang, since the fake clock advances only on the next line. The
    // client's limit has to lie within those 30 seconds.
    const failed = expect(proxy.getContacts()).rejects.toThrow('aborted');
    jest.advanceTimersByTime(30_000);
    jest.useRealTimers();
    await failed;
  });
});

describe('the gateway', () => {
  // Sixteen characters, because AES-128 takes a key of 16 bytes.
  const key = 'fedcba9876543210';
  const gateway = new IMGatewayClient('http://127.0.0.1:1/servings/', '100008', key);

  function deciphered() {
    const cipher = createDecipheriv('aes-128-cbc', key, Buffer.alloc(16));
    // `final` throws when the padding does not fit, so a body enciphered in another way hardly
    // gets as far as the comparison.
    const text = cipher.update(sent().body, 'base64', 'utf8') + cipher.final('utf8');
    return JSON.parse(text) as unknown;
  }

  it('gets an enciphered request, with the session where there is one', async () => {
    await gateway.invokeAsync('IM.GetToken', { UserName: '张三' });
    expect(deciphered()).toEqual({ UserName: '张三' });
    expect(sent().address).toBe('http://127.0.0.1:1/servings/?app_key=100008&method=IM.GetToken');

    // Unescaped, the `&` in the session would begin another query parameter.
    await gateway.invokeAsync('IM.GetToken', {}, 'a&b');
    expect(sent().address).toMatch(/&method=IM.GetToken&session_id=a%26b$/);
  });

  it('leaves a refusal with status 500 to the caller, and fails for any other', async () => {
    // Status 500 can carry a reply that the caller has to judge, as the uploader does when `Path`
    // is missing.
    answer('{"IsSuccess":false}', 500);
    expect(await gateway.invokeAsync('IM.GetToken', {})).toEqual({ IsSuccess: false });
    answer('{}', 502);
    await expect(gateway.invokeAsync('IM.GetToken', {})).rejects.toMatchObject({ status: 502 });
  });

  describe('takes pictures', () => {
    const sign = jest.fn(() => Promise.resolve());
    const uploader = new IMImageUploader('kov-imres', sign, gateway);
    const png = 'iVBORw0KGgoAAAANSUhEUg==';

    afterEach(() => jest.useRealTimers());

    it('that were allowed before', async () => {
      // The 600 milliseconds tell two roundings apart: the date text drops them and reads
      // 17:00:00, while the expiration rounds up to 17:00:01 and adds 3600 seconds, which gives
      // 18:00:01.
      jest.useFakeTimers({ now: new Date('2026-12-17T17:00:00.600Z') });
      answer('{"Path":"/a.png","Width":4,"Height":3,"FileType":"PNG","Frames":1}');
      expect(await uploader.uploadImage(png)).toEqual({
        url: '/a.png',
        imageWidth: 4,
        imageHeight: 3,
        imageType: 'PNG',
        imageFrames: 1,
        fileSize: '',
        mimetype: '',
      });
      expect(deciphered()).toEqual({ BucketName: 'kov-imres', ImageBytes: png });

      const date = 'Thu, 17 Dec 2026 17:00:00 GMT';
      expect(sign).toHaveBeenCalledWith('kov-imres', date, expect.any(String));
      const [, , policy] = sign.mock.lastCall as unknown as string[];
      // The day in `save-key` is local, so its digits are left open: at 17:00 UTC it is already
      // the 18th in UTC+8. The ending `png` comes from how the Base64 text begins.
      expect(JSON.parse(atob(policy!))).toEqual({
        'save-key': expect.stringMatching(/^\/202612\d\d\/[0-9a-f]{32}\.png$/) as string,
        bucket: 'kov-imres',
        expiration: Date.parse('2026-12-17T18:00:01Z') / 1000,
        date,
      });
    });

    it('and tells when it did not store one, or was not asked', async () => {
      // The gateway lets this status through, so the failure comes from the uploader, which finds
      // no `Path`.
      answer('{"Msg":"full"}', 500);
      await expect(uploader.uploadImage(png)).rejects.toThrow('not stored');
      // Forgets the earlier calls but keeps the reply. That no call follows shows that a refused
      // signature stops the upload before anything is sent.
      server.mockClear();
      sign.mockRejectedValueOnce(new Error('refused'));
      await expect(uploader.uploadImage(png)).rejects.toThrow('refused');
      expect(server).not.toHaveBeenCalled();
    });
  });
});
