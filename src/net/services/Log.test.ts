import { Log } from './Log';

jest.mock('@/settings', () => ({ settings: { bodyKey: '0123456789abcdef' } }));

const server = jest.spyOn(globalThis, 'fetch');
const debug = jest.spyOn(console, 'debug').mockImplementation(() => {});

async function sent() {
  const body = server.mock.lastCall![1]!.body as string;
  return JSON.parse(/name="parameter"\r\n\r\n(.*)\r\n/.exec(body)![1]!) as object;
}

it.each([
  ['an error', new Error('fetch failed'), 'fetch failed'],
  ['an answer', { Code: 1, Msg: 'no' }, '{"Code":1,"Msg":"no"}'],
  ['a text', 'busy', 'busy'],
])('reports %s with the request that it belongs to', async (_, content, LogContent) => {
  jest.useFakeTimers({ now: new Date(2021, 2, 5, 9, 7, 3) });
  server.mockResolvedValueOnce(new Response('{"Code":0}'));
  expect(await Log.VelunorComLogs(content, 'A.B', { ID: 1 }, 2)).toEqual({ Code: 0 });
  expect(await sent()).toEqual({
    LogTime: expect.stringMatching(/^2021-03-05T09:07:03[+-]\d\d:\d\d$/),
    LogMessage: 'A.B',
    LogContent,
    Domain: 'android',
    Sys: 34,
    Remark: '{"ID":1}',
    UserAgent: 'TovantaApp',
    LogLevel: 2,
  });
  jest.useRealTimers();
});

it('leaves out what is missing, and keeps its own failures to the debug log', async () => {
  server.mockRejectedValueOnce(new TypeError('fetch failed'));
  await Log.VelunorComLogs('busy', 'A.B', undefined, 2);
  expect(await sent()).not.toHaveProperty('Remark');
  const circle: { self?: object } = {};
  circle.self = circle;
  await Log.VelunorComLogs(circle, 'A.B', undefined, 2);
  expect(server).toHaveBeenCalledTimes(4);
  expect(debug).toHaveBeenCalledTimes(2);
});
