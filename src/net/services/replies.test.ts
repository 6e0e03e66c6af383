/*
 * Pins down what callers get back when the server answers oddly. Order creation and price checks
 * run against a faked `fetch`, while the permission lookup is called directly on lists.
 */
import { FlightInfo } from './FlightInfo';
import { OrderInfo } from './OrderInfo';
import { PermissionInfo } from './PermissionInfo';

jest.mock('@/settings', () => ({ settings: { bodyKey: '0123456789abcdef' } }));

const server = jest.spyOn(globalThis, 'fetch');
jest.spyOn(console, 'debug').mockImplementation(() => {});

const order = { SOShortNr: 'SO1', ID: 1, Msg: '请尽快付款' };

it.each([
  ['a new order', order, { Code: 0, Result: order }],
  ['a refusal', { Code: 3, Msg: 'no' }, { Code: 3, Msg: 'no' }],
  ['a refusal without a code', { Msg: '余额不足' }, { Code: -1, Msg: '余额不足' }],
  ['nothing', null, undefined],
])('an order that is answered with %s', async (_, answer, reply) => {
  // A null `answer` is sent as a page of HTML, which is no JSON: the call must then yield
  // undefined instead of throwing.
  server.mockResolvedValueOnce(new Response(answer ? JSON.stringify(answer) : '<html></html>'));
  expect(await OrderInfo.salesOrderAddServer({ SaleOrder: {} })).toEqual(reply);
});

it('a price check without an answer has an empty result', async () => {
  server.mockRejectedValueOnce(new TypeError('fetch failed'));
  expect(await FlightInfo.verifyPrice({})).toEqual({ Result: null });
});

const rights = [
  { SysKey: 'Payment_Month', ResourcePropertyID: 1 },
  { SysKey: 'Payment_Month', ResourcePropertyID: 2 },
];

it.each([
  ['the first of its rights', rights, rights[0]],
  ['another right', [{ SysKey: 'Payment_Balance' }], null],
  ['no list', undefined, null],
  ['no list but a text', 'Payment_Month' as unknown as [], false],
])('a permission is looked up in %s', (_, list, found) => {
  // `toBe` compares identity, so of two rights with the same key the first object itself must come
  // back. A missing list gives null, but a text gives false.
  expect(PermissionInfo.hasPermission(list, 'Payment_Month')).toBe(found);
});
