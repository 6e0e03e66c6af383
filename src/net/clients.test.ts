/*
 * Pins down how the clients of the different gateways send requests and report what comes back. A
 * mocked `fetch` plays every server: a test chooses its reply, makes a call, and then compares
 * what callbacks or promises delivered, what was logged, or the request as it was sent. The
 * clients differ on purpose in these tables, for instance in whether a refusal with an error
 * status reaches the caller, so a change in one of them shows up as a changed row.
 */
import { en_US, setLocale, zh_CN } from '@/i18n/locale';
import { settings } from '@/settings';
import { answerOf, Refused, Unreadable, whyOf } from './answers';
import { restCall, serviceCall } from './facade';
import { RestAPI } from './RestAPI';
import { ServingClient } from './ServingClient';
import { VideoTranscoding } from './VideoTranscoding';
import { xServer } from './xServer';

jest.mock('@/settings', () => ({
  settings: {
    restUrl: 'http://127.0.0.1/rest',
    restAppKey: '100056',
    restSecret: '0123456789abcdef0123456789abcdef',
    serviceUrl: 'http://127.0.0.1/servings/',
    serviceAppId: '100009',
    bodyKey: '0123456789abcdef',
    flightUrl: 'http://127.0.0.1/',
    transcodingUrl: 'http://127.0.0.1/Profile/Video/ConvertVodFile',
  },
}));

const server = jest.spyOn(globalThis, 'fetch');
const debug = jest.spyOn(console, 'debug').mockImplementation(() => {});
/**
 * `invoke` hands out no promise to wait for. An immediate runs after the promise callbacks already
 * in line, by which time the mocked reply has passed through the client.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/**
 * Functions rather than finished replies, because the body of a `Response` can be read only once
 * and each request needs a fresh one.
 */
const answers = {
  json: () => Promise.resolve(new Response('{"Code":0}')),
  'an error status with json': () => Promise.resolve(new Response('{"Msg":"no"}', { status: 500 })),
  'a page': () => Promise.resolve(new Response('<html>token</html>')),
  'no connection': () => Promise.reject(new TypeError('fetch failed')),
};
type Answer = keyof typeof answers;

beforeEach(() => {
  debug.mockClear();
  server.mockReset().mockImplementation(answers.json);
});

/** What was sent, as an outsider reads it. */
async function sent() {
  // Reads the latest call at once, without waiting, so a client has to reach `fetch` before its
  // `invoke` returns.
  const [address, init] = server.mock.lastCall!;
  const request = new Request(address as string, init);
  // The text is taken from a clone, which leaves the body of `request` unread for `entries`.
  return { request, text: await request.clone().text() };
}

/** The toolkit's type of a form hides that it can be read. */
const entries = async (request: Request) => [
  ...((await request.formData()) as unknown as Iterable<[string, string]>),
];

describe('what a caller hears', () => {
  // `heard` takes the name of a channel and gives a callback that records under it, so that
  // success, error and result end up in one list in the order of their arrival.
  type Hear = (heard: (what: string) => (value: unknown) => void) => unknown;
  const calls: Record<string, Hear> = {
    'RestAPI.invoke': (heard) => RestAPI.invoke('A.B', {}, heard('success'), heard('error')),
    'RestAPI.execute': (heard) => RestAPI.execute('A.B', {}, heard('error')).then(heard('result')),
    'ServingClient.invoke': (heard) =>
      ServingClient.invoke('A.B', {}, heard('success'), heard('error')),
    'ServingClient.execute': (heard) => ServingClient.execute('A.B', {}).then(heard('result')),
    'xServer.invoke': (heard) => xServer.invoke('A.B', {}, heard('success'), heard('error')),
    'VideoTranscoding.invoke': (heard) =>
      VideoTranscoding.invoke('7', heard('success'), heard('error')),
  };
  const ok = { Code: 0 };
  const refusal = { Msg: 'no' };
  const page = '<html>token</html>';
  const lost = ['error', 'fetch failed'];
  const unreadable = 'The answer cannot be read';

  // Each row holds the client, the reply, what the caller hears in order, and the lines logged. An
  // empty list means that neither callback is called: `RestAPI.invoke` is silent about a refusal
  // with an error status, while `ServingClient.invoke` hands it to the success callback.
  // `RestAPI.execute` reports an error first and then still resolves, with null.
  it.each<[string, Answer, unknown[][], ...string[]]>([
    ['RestAPI.invoke', 'json', [['success', ok]]],
    ['RestAPI.invoke', 'an error status with json', []],
    ['RestAPI.invoke', 'a page', []],
    ['RestAPI.invoke', 'no connection', [lost], 'A.B: fetch failed'],
    ['RestAPI.execute', 'json', [['result', ok]]],
    ['RestAPI.execute', 'an error status with json', [['result', refusal]]],
    [
      'RestAPI.execute',
      'a page',
      [
        ['error', unreadable],
        ['result', null],
      ],
      `A.B: ${unreadable}`,
    ],
    ['RestAPI.execute', 'no connection', [lost, ['result', null]], 'A.B: fetch failed'],
    ['ServingClient.invoke', 'json', [['success', ok]]],
    ['ServingClient.invoke', 'an error status with json', [['success', refusal]]],
    ['ServingClient.invoke', 'a page', []],
    ['ServingClient.invoke', 'no connection', [lost], 'A.B: fetch failed'],
    ['ServingClient.execute', 'json', [['result', ok]]],
    ['ServingClient.execute', 'an error status with json', [['result', refusal]]],
    ['ServingClient.execute', 'a page', [['result', null]], `A.B: ${unreadable}`],
    ['ServingClient.execute', 'no connection', [['result', null]], 'A.B: fetch failed'],
    ['xServer.invoke', 'a page', [['success', page]]],
    ['xServer.invoke', 'an error status with json', []],
    ['xServer.invoke', 'no connection', [lost], 'A.B: fetch failed'],
    ['VideoTranscoding.invoke', 'a page', [['success', page]]],
    ['VideoTranscoding.invoke', 'an error status with json', []],
    ['VideoTranscoding.invoke', 'no connection', [lost]],
  ])('%s after %s', async (client, answer, expected, ...lines) => {
    server.mockImplementation(answers[answer]);
    const heard: unknown[][] = [];
    calls[client]!((what) => (value) => {
      // Errors are reduced to their message, so that the rows can be written as plain text.
      heard.push([what, value instanceof Error ? value.message : value]);
    });
    await settle();
    expect(heard).toEqual(expected);
    // Each logged call has one argument, the whole line; a row without lines demands that nothing
    // was logged.
    expect(debug.mock.calls).toEqual(lines.map((line) => [line]));
  });

  it('never takes the fault of a callback for a failed request', async () => {
    const onError = jest.fn();
    const broken = () => {
      throw new Error('broken screen');
    };
    RestAPI.invoke('A.B', {}, broken, onError);
    ServingClient.invoke('A.B', {}, broken, onError);
    await settle();
    expect(onError).not.toHaveBeenCalled();
    // Once for each client: the fault is logged, not passed to `onError`.
    expect(debug).toHaveBeenCalledTimes(2);
  });
});

// With status 200 any JSON counts. With an error status it takes a code or a reason that is not
// empty: `Code` 7 or `Msg` 'no' will do, but a null code with an empty `Msg`, a bare list or the
// `Message` of a framework will not.
it.each([
  [200, '{"Message":"hello"}', true],
  [500, '{"Message":"An error has occurred."}', false],
  [500, '{"Code":null,"Msg":""}', false],
  [502, '[]', false],
  [500, 'null', false],
  [500, '{"Msg":"no"}', true],
  [400, '{"Code":7}', true],
])('status %d with %s is an answer of either gateway: %s', async (status, body, isAnswer) => {
  server.mockImplementation(() => Promise.resolve(new Response(body, { status })));
  const given = isAnswer ? (JSON.parse(body) as unknown) : null;
  expect(await RestAPI.execute('A.B')).toEqual(given);
  expect(await ServingClient.execute('A.B', {})).toEqual(given);
  const heard = jest.fn();
  ServingClient.invoke('A.B', {}, heard);
  await settle();
  // Where `execute` gives null, `invoke` does not call back at all.
  expect(heard.mock.calls).toEqual(isAnswer ? [[given]] : []);
});

describe('the signed form', () => {
  beforeAll(() => {
    // The time is part of the form and of what is signed, so it must stand still for the expected
    // signatures to hold. Months count from 0: the 2 is March, sent as '2021-03-05 09:07:03'.
    // `setImmediate` stays real, so that whatever waits on it goes on.
    jest.useFakeTimers({ now: new Date(2021, 2, 5, 9, 7, 3), doNotFake: ['setImmediate'] });
  });
  afterAll(() => {
    jest.useRealTimers();
  });

  // A missing parameter travels as the word 'undefined', and a text goes out as it is, without
  // being quoted again. The last row names no signature: it is worked out from the five fields as
  // received, so a line break altered on the way would make the two differ.
  it.each([
    ['a record', {}, '{}', 'E59310EC3BE5369714A929993EFFA0BF'],
    ['no parameter', undefined, 'undefined', '653F882332DE494FECBCDE60576D9D92'],
    ['Chinese', { Name: '张三' }, '{"Name":"张三"}', '2E7DC4A26DE410A9A43E5A2FF8182AE0'],
    ['a text with line breaks', '{\n"a":\r"b"\r\n}', '{\n"a":\r"b"\r\n}', undefined],
  ])('carries %s as it was signed', async (_, parameter, value, sign) => {
    await RestAPI.execute('CRM.ProofTypeGet', parameter);
    const { request } = await sent();
    const form = await entries(request);
    expect(form).toEqual([
      ['app_key', '100056'],
      ['method', 'CRM.ProofTypeGet'],
      ['format', 'JSON'],
      ['timestamp', '2021-03-05 09:07:03'],
      ['parameter', value],
      ['sign', sign ?? RestAPI.signText(form.slice(0, 5) as [], settings.restSecret)],
    ]);
  });
});

it.each([restCall('A.B'), serviceCall('A.B')])(
  'ends when nobody wants its answer',
  async (call) => {
    const waiting = new AbortController();
    // This server does not answer; the request ends through its signal. The abort follows the call
    // directly, and a listener added after it would hear nothing, so the call must reach `fetch`
    // without waiting for anything first.
    server.mockImplementation(
      (_, init) =>
        new Promise((_answer, reject) => {
          init!.signal!.addEventListener('abort', () => reject(new Error('ended')));
        }),
    );
    const reply = call({}, waiting.signal);
    waiting.abort();
    expect(await reply).toBeNull();
  },
);

// `Name` takes the value of `NameEn`, which itself stays. `OnlyEn` has no partner without the
// ending, and none is made for it. Replies asked for as 'XML' stay plain text, and those of
// `ServingClient` keep their Chinese fields even in English.
it('puts English fields in the place of Chinese ones while English is shown', async () => {
  const body = '{"Result":[{"Name":"北京","NameEn":"Beijing","OnlyEn":"x"}]}';
  server.mockImplementation(() => Promise.resolve(new Response(body)));
  setLocale(en_US);
  const english = await RestAPI.execute('A.B');
  const text = await RestAPI.execute('A.B', {}, undefined, 'XML');
  const service = await ServingClient.execute('A.B', {});
  setLocale(zh_CN);
  const chinese = await RestAPI.execute('A.B');
  expect(english).toEqual({ Result: [{ Name: 'Beijing', NameEn: 'Beijing', OnlyEn: 'x' }] });
  expect(text).toBe(body);
  expect([service, chinese]).toEqual([JSON.parse(body), JSON.parse(body)]);
});

it.each([restCall('A.B'), serviceCall('A.B')])(
  'an answer that cannot be read is not blamed on the network',
  async (call) => {
    // The inner `answerOf` ignores its own signal and lends the call the outer one, which is
    // therefore the one marked as unreadable. The inner one can report only a missing answer; the
    // outer one looks at its signal again and finds the true cause. A success would give an empty
    // text and match neither expectation.
    const reasonFor = async (kind: Answer) => {
      server.mockImplementation(answers[kind]);
      // As a page waits for what it is made of.
      const all = answerOf((signal) => answerOf(() => call({}, signal)));
      return all.then(() => '', whyOf);
    };
    expect(await reasonFor('a page')).toMatch('服务器');
    expect(await reasonFor('no connection')).toMatch('网络');
  },
);

it('names the service method in the address and enciphers the request', async () => {
  // The body expected below is the one that the tests of `encryptCbc` give for the same JSON and
  // key.
  await ServingClient.execute('CRM.Login.AccountLogin', { UserCode: '1' });
  const { request, text } = await sent();
  expect(request.url).toBe(
    'http://127.0.0.1/servings/?app_key=100009&method=CRM.Login.AccountLogin',
  );
  expect(request.headers.get('Content-Type')).toBe('application/json');
  expect(text).toBe('P3Z+R0WikzvU9QpGoZCssaH49kLONA7rHd6y8UGnjYA=');
});

it('keeps typed text inside its element of the envelope', async () => {
  xServer.invoke('TicketAir.Shopping.searchFlight', { Name: '</Args>&amp;"李"' }, jest.fn());
  // The typed `&amp;` becomes `&amp;amp;`, so that unescaping once gives back what was typed.
  // Quotation marks need only the backslash of JSON, since they end no element.
  expect((await sent()).text).toBe(
    '<Root><UId></UId><Pwd></Pwd><Method>invokeandreply</Method>' +
      '<ServingName>TicketAir.Shopping.searchFlight</ServingName>' +
      '<Args>{"Name":"&lt;/Args&gt;&amp;amp;\\"李\\""}</Args>' +
      '<Timeout>5000</Timeout><ClientIP></ClientIP></Root>',
  );
});

// A refusal inside the envelope counts whatever the status, and its reason is unescaped. A page
// fails here, although `invoke` above hands one to its success callback.
it.each([
  ['FS1', 200, 'FS1'],
  ['<Root><Code>-1</Code><Msg>日期 &lt; 今天</Msg></Root>', 200, new Refused('日期 < 今天')],
  ['<Root><Code>-1</Code><Msg>请稍后再试</Msg></Root>', 500, new Refused('请稍后再试')],
  ['<html>502</html>', 200, new Unreadable()],
  ['busy', 503, new Unreadable('Status 503')],
])('the searching services say %s with status %d', async (text, status, expected) => {
  server.mockImplementation(() => Promise.resolve(new Response(text, { status })));
  // Turns a failure into a value, so that one comparison serves texts and errors.
  expect(await xServer.execute('A.B', '1').catch((error: unknown) => error)).toEqual(expected);
});

it('sends the id of a video as one form value', async () => {
  // Unescaped, this id would arrive as two fields, `fileId` with 'a' and `b` with 'c'.
  VideoTranscoding.invoke('a&b=c', jest.fn());
  const { request } = await sent();
  expect(await entries(request)).toEqual([['fileId', 'a&b=c']]);
});
