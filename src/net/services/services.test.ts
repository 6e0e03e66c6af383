/*
 * Checks the services through their common table: how passengers are sorted by age, which failures
 * are reported to the server's log, and how a certificate type is found. `answer` sets what the
 * faked `fetch` returns and forgets earlier calls, so it has to run before the requests that
 * `sent` then reads back from the mock.
 */
import { services } from '.';

jest.mock('@/settings', () => ({ settings: { restUrl: 'http://127.0.0.1/rest' } }));

const { ApproveInfo, CertificateInfo, PassengerInfo, RoleInfo } = services;

const server = jest.spyOn(globalThis, 'fetch');
jest.spyOn(console, 'debug').mockImplementation(() => {});

/** Answers every request with this text, or loses the connection. */
const answer = (text?: string) =>
  server
    .mockReset()
    .mockImplementation(() =>
      text === undefined
        ? Promise.reject(new TypeError('fetch failed'))
        : Promise.resolve(new Response(text)),
    );

/** The signed requests that were sent: their methods and arguments. */
const sent = () =>
  server.mock.calls.map(([, init]) => {
    // The body is multipart text: a field's value stands after an empty line and ends at the next
    // line break. A missing field makes the match null, and the test throws here.
    const field = (name: string) =>
      new RegExp(`name="${name}"\r\n\r\n(.*)\r\n`).exec(init?.body as string)![1]!;
    return { method: field('method'), args: JSON.parse(field('parameter')) as object };
  });

describe('the age of passengers', () => {
  // Today is 15 June 2024, as months count from 0. Whoever was born on 2006-06-15 turns 18 today
  // and is ADT, one day later is still CHD; 2022-06-15 and 2022-06-16 mark the same edge at two
  // years.
  beforeAll(() => void jest.useFakeTimers({ now: new Date(2024, 5, 15, 9) }));
  afterAll(() => void jest.useRealTimers());

  it.each([
    ['2006-06-15', 'ADT'],
    ['2006-06-16', 'CHD'],
    ['2022-06-15T00:00:00', 'CHD'],
    ['2022-06-16', 'INF'],
    ['2030-01-01', 'INF'],
    ['unknown', 'INF'],
    ['', 'ADT'],
    [undefined, 'ADT'],
  ])('%s: %s', (birthday, section) => {
    expect(PassengerInfo.getPassengerAgeSection(birthday)).toBe(section);
  });
});

describe('a logged operation', () => {
  const request = { ResourceID: 10, RoleIDs: 7 } as const;
  const method = 'Base.UserRoleByResourceIDAndRoleIDGet';

  it.each([
    ['a success', '{"Code":0,"Result":null}', undefined],
    ['a refusal', '{"Code":1,"Msg":"no"}', '{"Code":1,"Msg":"no"}'],
    ['an answer without a code', '{"Msg":"no"}', '{"Msg":"no"}'],
    ['a lost connection', undefined, 'fetch failed'],
  ])('reports %s', async (_, text, LogContent) => {
    answer(text);
    expect(await RoleInfo.getUserRoleList(request)).toEqual(text ? JSON.parse(text) : null);
    const [first, ...reports] = sent();
    expect(first).toEqual({ method, args: request });
    const report = { LogMessage: method, LogContent, Remark: JSON.stringify(request), LogLevel: 2 };
    // The report meets the same refusal or lost connection as the operation. Exactly one entry
    // shows that a failed report does not set off another.
    expect(reports).toEqual(
      LogContent ? [{ method: 'Base.VelunorComLogs', args: expect.objectContaining(report) }] : [],
    );
  });
});

it('keeps the failure of any other operation to itself', async () => {
  answer();
  expect(await ApproveInfo.getApproveRule({ CompanyCode: 'C1' })).toBeNull();
  expect(server).toHaveBeenCalledTimes(1);
});

it('finds the type of a certificate by its code', async () => {
  const type = { TypeCode: '10', Name: '军人证', Invalid: 0 };
  answer(JSON.stringify({ Code: 0, Result: { ProofTypes: [{ TypeCode: 'ID' }, type] } }));
  // The number 10 must find the text '10'.
  expect(await CertificateInfo.getCertificateInfo(10)).toEqual(type);
  expect(await CertificateInfo.getCertificateInfo('XX')).toBeUndefined();
  answer('{"Code":1,"Result":null}');
  expect(await CertificateInfo.getCertificateInfo(10)).toBeUndefined();
  answer();
  expect(await CertificateInfo.getCertificateInfo(10)).toBeUndefined();
});
