import { download, request } from './http';

/** What the phone hands out, whose network does not tell that a connection broke. */
const answer = (text: string, announced: number) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(new Response(text, { headers: { 'Content-Length': `${announced}` } }));

afterEach(() => jest.restoreAllMocks());

test.each(Object.entries({ request, download }))(
  '%s takes no half of an answer for the whole',
  async (_, ask) => {
    answer('客户', 6);
    await expect(ask('http://agency')).resolves.toBeTruthy();
    answer('客户', 10);
    await expect(ask('http://agency')).rejects.toThrow('cut off');
  },
);
