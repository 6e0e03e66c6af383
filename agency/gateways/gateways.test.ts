/*
 * Checks over HTTP how each gateway reads a request, answers it and words a refusal. The signed,
 * the encrypted and the XML gateway come first, each with known requests and damaged ones; then
 * methods asked for at the wrong place, access from web pages, and files and faces. The echo
 * methods send back what was read, which shows whether the arguments survived the way in and out.
 */
import { testAgency } from '../testing';

const agency = testAgency();

describe('the signed gateway', () => {
  // The signature belongs to exactly these values, so a test that changes one must bring a new
  // signature or expect a refusal.
  const fields = {
    app_key: '100056',
    method: 'CRM.ProofTypeGet',
    format: 'JSON',
    timestamp: '2021-03-05 09:07:03',
    parameter: '{}',
    sign: 'E59310EC3BE5369714A929993EFFA0BF',
  };

  // The text "undefined" is signed as it stands but read as no arguments at all.
  it.each([
    ['{}', 'E59310EC3BE5369714A929993EFFA0BF'],
    ['undefined', '653F882332DE494FECBCDE60576D9D92'],
    ['{"Name":"张三"}', '2E7DC4A26DE410A9A43E5A2FF8182AE0'],
  ])('accepts the signature of a known request with %s', async (parameter, sign) => {
    await agency.signed({ ...fields, parameter, sign });
    // The log shows what the gateway understood, whatever the method itself answered.
    const [entry] = await agency.control.requests();
    expect(entry).toMatchObject({
      method: 'CRM.ProofTypeGet',
      args: parameter === 'undefined' ? {} : JSON.parse(parameter),
    });
  });

  // The signature covers the text, not its meaning: "{ }" is the same JSON as "{}" and still
  // fails. The key and the time's format have their own messages, which come before the one about
  // the signature although that no longer fits either.
  it.each([
    [{ timestamp: '2021-03-05 09:07:04' }, '签名错误'],
    [{ parameter: '{ }' }, '签名错误'],
    [{ sign: fields.sign.toLowerCase() }, '签名错误'],
    [{ app_key: '100057' }, 'app_key 无效'],
    [{ timestamp: '2021-03-05T09:07:03' }, 'timestamp 格式不正确'],
  ])('refuses a request changed to %o', async (change, Msg) => {
    expect(await agency.signed({ ...fields, ...change })).toEqual({ Code: 1, Msg, Result: null });
  });

  it('answers with Code and Result', async () => {
    // Characters that XML, JSON or a line-based format might spoil must come back unchanged.
    const args = { Name: '张三 <&> "é"\n第二行' };
    expect(await agency.rest('Agency.Echo', args)).toEqual({ Code: 0, Msg: '', Result: args });
  });
});

describe('the encrypted gateway', () => {
  const send = async (body: string, query = 'app_key=100009&method=Agency.Echo') =>
    (await agency.post(`/servings/?${query}`, body)).json();

  it.each([
    ['y3DdwloqIEW0wTCEQYqauw==', {}],
    ['P3Z+R0WikzvU9QpGoZCssaH49kLONA7rHd6y8UGnjYA=', { UserCode: '1' }],
  ])('deciphers the known body %s', async (body, args) => {
    expect(await send(body)).toEqual(args);
  });

  // An undefined query makes `send` use its default, so those cases fail by the body alone; the
  // last has a good body and fails by its key.
  it.each([
    ['{"UserCode":"1"}', undefined, '请求体不是 Base64'],
    ['P3Z+R0WikzvU9QpGoZCssQ==', undefined, '请求体无法解密'], // the padding block is missing
    ['y3DdwloqIEW0wTCEQYqauw==', 'app_key=1&method=Agency.Echo', 'app_key 无效'],
  ])('refuses %s with %s', async (body, query, Msg) => {
    expect(await send(body, query)).toEqual({ Code: -1, Msg });
  });
});

describe('the XML endpoints', () => {
  // The arguments go in unescaped, so each test decides itself what is escaped.
  const envelope = (serving: string, args: string) =>
    '<Root><UId></UId><Pwd></Pwd><Method>invokeandreply</Method>' +
    `<ServingName>${serving}</ServingName><Args>${args}</Args>` +
    '<Timeout>5000</Timeout><ClientIP></ClientIP></Root>';
  const send = async (body: string) =>
    (await agency.post('/HotelService.MainService', body)).text();

  it('reads arguments with entities', async () => {
    // Entities are resolved exactly once: the ampersand that was escaped twice comes back escaped
    // once.
    const sent = envelope('Agency.EchoText', '{"Name":"张&lt;三&gt; &amp;amp; 李"}');
    expect(await send(sent)).toBe('{"Name":"张<三> &amp; 李"}');
  });

  // Even an empty element must be present, and a bare ampersand has a message of its own.
  it.each([
    ['an open "<"', envelope('Agency.EchoText', '{"Name":"<b>"}'), '报文格式不正确'],
    ['an open "&"', envelope('Agency.EchoText', 'a & b'), '报文含有未转义的 &amp; 字符'],
    [
      'a missing element',
      envelope('Agency.EchoText', '{}').replace('<UId></UId>', ''),
      '报文格式不正确',
    ],
    ['an unknown serving', envelope('Hotel.None', '{}'), '服务器没有这个方法：Hotel.None'],
  ])('refuses %s', async (_, sent, Msg) => {
    expect(await send(sent)).toBe(`<Root><Code>-1</Code><Msg>${Msg}</Msg></Root>`);
  });
});

// Every plain object inherits a "constructor", so a careless lookup by name would find one; it
// must count as unknown.
it('names a method that does not exist, or not there', async () => {
  expect(await agency.rest('CRM.constructor', {})).toMatchObject({
    Code: 1,
    Msg: '服务器没有这个方法：CRM.constructor',
  });
  // This method exists, but at another gateway, and the refusal names the right one.
  expect(await agency.service('CRM.AccountGet', {})).toEqual({
    Code: -1,
    Msg: '方法 CRM.AccountGet 不在此网关，请改用 rest',
  });
});

it('lets pages of this machine read answers, and no others', async () => {
  const preflight = (Origin: string) =>
    agency.post('/servings/', '', {
      method: 'OPTIONS',
      body: undefined,
      headers: { Origin, 'Access-Control-Request-Headers': 'content-type' },
    });
  const allowed = await preflight('http://localhost:8081');
  expect(allowed.headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  expect(allowed.headers.get('access-control-allow-headers')).toContain('content-type');
  // This host merely begins like the local one, so comparing only the start of the origin would
  // let it in.
  const foreign = await preflight('http://localhost.evil.example');
  expect(foreign.headers.get('access-control-allow-origin')).toBeNull();
});

it('serves the area list with its byte-order mark, and faces as pictures that a phone can show', async () => {
  const areas = await fetch(`${agency.url}/Scripts/getArea.json`);
  // Looks at the raw bytes, because reading the response as text would drop the mark.
  expect([...new Uint8Array(await areas.arrayBuffer()).slice(0, 3)]).toEqual([0xef, 0xbb, 0xbf]);
  const face = await fetch(`${agency.url}/faces/staff/200001.png!80`);
  expect(face.headers.get('content-type')).toBe('image/png');
  // An unknown picture is missing here; the common face replaces it only at the address by user
  // code.
  expect((await fetch(`${agency.url}/faces/staff/none.png!60`)).status).toBe(404);
});

it("serves a user's face by his code, and a common one for codes that nobody has", async () => {
  // Checks the type on the way, so that two equal error pages cannot pass for equal faces.
  const bytes = async (path: string) => {
    const response = await fetch(agency.url + path);
    expect(response.headers.get('content-type')).toBe('image/png');
    return Buffer.from(await response.arrayBuffer());
  };
  // The two addresses are also written in different case and with different sizes, neither of
  // which may change the picture.
  expect(await bytes('/UserImg/200001/2')).toEqual(await bytes('/faces/staff/200001.png!60'));
  expect(await bytes('/userimg/999/3')).toEqual(await bytes('/faces/face.png!60'));
});
