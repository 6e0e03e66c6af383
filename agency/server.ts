/*
 * Runs the gateways and the websites as two HTTP servers on neighbouring ports of one process.
 * Both ports are opened first, because the site address that each sandbox carries depends on the
 * real port number. On either server a request passes the origin check, receives its sandbox by
 * header and then reaches the routes. Both share one store of sandboxes, so a change made through
 * a gateway shows on the websites.
 */
import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { control } from './control';
import { filmService } from './films/service';
import { plainAddresses } from './gateways/plain';
import { restGateway } from './gateways/rest';
import { serve, type Env } from './gateways/serve';
import { serviceGateway } from './gateways/service';
import { xmlGateway } from './gateways/xml';
import { hubs as allHubs } from './hub';
import { serveHubs, type HubTimes } from './hub/serveHubs';
import type { Hub } from './hub/types';
import { messagingRoutes } from './messaging';
import { messagingNamespaces } from './messaging/application';
import { namespaces } from './methods';
import { keepSandboxes, Sandbox } from './sandbox';
import { demoSettings } from './settings';
import { pages } from './site';
import { notFound } from './site/notFound';

interface Options {
  /** The port of the gateways; the websites get the next one. 0 finds two free ones. */
  port: number;
  host?: string;
  /** Takes a line for each message that is sent. */
  print?: (line: string) => void;
  hubs?: Hub[];
  hubTimes?: HubTimes;
}

const isLoopback = (origin: string) =>
  /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin);

/** Gives every request its sandbox, and pages of this machine the right to read the answer. */
const reachable = (sandboxOf: (name: string) => Sandbox) =>
  new Hono<Env>()
    .use(cors({ origin: (origin) => (isLoopback(origin) ? origin : null), maxAge: 600 }))
    .use(async (request, next) => {
      // Without the header the name is empty, which means the shared sandbox. It must be set
      // before next, since the handlers behind read it from the request.
      request.set('sandbox', sandboxOf(request.req.header('x-sandbox') ?? ''));
      await next();
    });

const gateways = (sandboxOf: (name: string) => Sandbox, hubRoutes: Hono<Env>) => {
  const keys = demoSettings();
  // The id of the calling application selects both its key and the methods it can reach.
  const applications = {
    [keys.serviceAppId]: { bodyKey: keys.bodyKey, namespaces },
    [keys.messagingAppKey]: { bodyKey: keys.messagingSecret, namespaces: messagingNamespaces },
  };
  const xml = serve(xmlGateway(namespaces));
  // Hono runs handlers in the order they were added, so the sandbox is in place before any route
  // below.
  return reachable(sandboxOf)
    .post('/rest', serve(restGateway(keys, namespaces)))
    .post('/servings/', serve(serviceGateway(applications)))
    .post('/', xml)
    .post('/HotelService.MainService', xml)
    .route('/', plainAddresses)
    .route('/', filmService)
    .route('/', messagingRoutes)
    .route('/', hubRoutes)
    .route('/', control);
};

const websites = (sandboxOf: (name: string) => Sandbox) =>
  reachable(sandboxOf)
    .route('/', pages)
    .notFound((request) => request.html(notFound(), 404));

export async function startAgency(options: Options) {
  const { port, host = '127.0.0.1', print = () => {}, hubs = allHubs, hubTimes } = options;
  // With port 0 the number is known only from here on.
  const [first, second] = await listen(port, host);
  const actualPort = (first.address() as AddressInfo).port;
  const siteUrl = `http://127.0.0.1:${actualPort + 1}`;
  // Created once and handed to both servers; two stores would split the data.
  const sandboxOf = keepSandboxes((name) => new Sandbox(siteUrl, print, name));
  // Has to precede the gateways, which mount the routes it returns.
  const hubServer = serveHubs(first, hubs, hubTimes);
  first.on('request', getRequestListener(gateways(sandboxOf, hubServer.routes).fetch));
  second.on('request', getRequestListener(websites(sandboxOf).fetch));
  const close = () => {
    hubServer.close();
    return Promise.all(
      [first, second].map((server) => {
        // Ends open connections, as close would otherwise wait for them.
        server.closeAllConnections();
        return new Promise((resolve) => server.close(resolve));
      }),
    );
  };
  return { port: actualPort, url: `http://127.0.0.1:${actualPort}`, siteUrl, close };
}

/** Opens the port and the one after it. */
async function listen(port: number, host: string, attempts = 20): Promise<[Server, Server]> {
  const first = createServer().listen(port, host);
  // Rejects when the server emits an error, such as a port in use.
  await once(first, 'listening');
  const second = createServer().listen((first.address() as AddressInfo).port + 1, host);
  try {
    await once(second, 'listening');
    return [first, second];
  } catch (error) {
    // Frees the first port before giving up or trying another pair.
    first.close();
    // A fixed port fails at once; only port 0 is tried again, up to 20 more times.
    if (port !== 0 || attempts === 0) throw error;
    return listen(port, host, attempts - 1);
  }
}
