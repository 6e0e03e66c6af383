import { Hono } from 'hono';
import { applicationWithFlights } from './data/applications';
import { decidedOrders } from './data/bookedOrders';
import { moreEmployees } from './data/employees';
import { fault } from './faults';
import { optional, record, text, whole } from './fields';
import type { Env, Request } from './gateways/serve';
import { messagingControl } from './messaging/control';
import { Refusal } from './refusal';

/**
 * Addresses that no real server has, for people who show the app and for tests. All of them speak
 * of the caller's own sandbox: see `Sandbox` and, for tests, `client.ts`.
 *
 *     GET    /outbox?to=…                SMS and mails, newest first
 *     GET    /control/requests?method=…  the log of requests, newest first; DELETE clears it
 *     POST   /control/faults             sets a fault, see `faultFields`
 *     DELETE /control/faults?method=…    clears the faults of a method, or all
 *     POST   /control/version            the newest app version, for the update notice
 *     POST   /control/many               for measuring, see `many`
 *     POST   /control/reset              fresh data, no faults, empty outbox and log
 *     POST   /control/messaging/…        other people write, connections break: `messaging/control.ts`
 */
export const control = new Hono<Env>()
  .route('/', messagingControl)
  .get('/outbox', (request) => {
    const to = request.req.query('to');
    return pretty(request.get('sandbox').outbox.filter((message) => !to || message.to === to));
  })
  .get('/control/requests', (request) => {
    const method = request.req.query('method');
    const { requests } = request.get('sandbox');
    return pretty(requests.filter((entry) => !method || entry.method === method));
  })
  .delete('/control/requests', (request) => {
    request.get('sandbox').requests.length = 0;
    return request.body(null, 204);
  })
  .post('/control/faults', async (request) => {
    request.get('sandbox').faults.unshift(fault(await body(request), ''));
    return request.body(null, 204);
  })
  .delete('/control/faults', (request) => {
    const sandbox = request.get('sandbox');
    const method = request.req.query('method');
    sandbox.faults = sandbox.faults.filter((one) => method && one.method !== method);
    return request.body(null, 204);
  })
  .post('/control/version', async (request) => {
    const given = version(await body(request), '');
    const { version: current } = request.get('sandbox');
    current.internalVersionNr = given.internalVersionNr;
    current.versionNote = given.versionNote ?? current.versionNote;
    current.downloadURL = given.downloadURL ?? current.downloadURL;
    return request.body(null, 204);
  })
  .post('/control/many', async (request) => {
    const given = many(await body(request), '');
    const { employees = 0, decidedOrders: orders = 0, referenceFlights, flights, answers } = given;
    const { hotels, rates, trains } = given;
    const { data } = request.get('sandbox');
    data.employees.push(...moreEmployees(employees));
    data.bookedOrders.push(...decidedOrders(orders));
    if (referenceFlights) data.applications.unshift(applicationWithFlights(referenceFlights));
    if (flights || answers) data.flightSearches.size = { flights, answers };
    if (trains) data.railway.count = trains;
    if (hotels || rates || answers) data.hotelSearches.size = { hotels, rates, answers };
    return request.body(null, 204);
  })
  .post('/control/reset', (request) => {
    request.get('sandbox').reset();
    return request.body(null, 204);
  })
  .onError((error, request) => {
    if (error instanceof Refusal) return request.json({ Msg: error.Msg }, 400);
    throw error;
  });

const version = record({
  internalVersionNr: whole,
  versionNote: optional(text),
  downloadURL: optional(text),
});

const many = record({
  employees: optional(whole),
  decidedOrders: optional(whole),
  /** In the journey of an application. */
  referenceFlights: optional(whole),
  /** That each search finds, and the answers in which they come. */
  flights: optional(whole),
  trains: optional(whole),
  hotels: optional(whole),
  rates: optional(whole),
  answers: optional(whole),
});

const body = (request: Request) =>
  request.req.json<unknown>().catch(() => {
    throw new Refusal('请求体不是 JSON');
  });

/** Indented, since people read these in a browser. */
const pretty = (value: unknown) =>
  new Response(JSON.stringify(value, null, 2), {
    headers: { 'Content-Type': 'application/json; charset=utf-8' },
  });
