/*
 * Gathers the addresses outside the signed, encrypted and XML gateways into one Hono app. Those
 * wrapped in `plain` have their arguments read and checked before a small function answers; most
 * picture addresses go straight to a handler that sends bytes. The checks for larger requests
 * stand above the routes that use them, and the home page's routes are mounted at the root.
 */
import { Hono } from 'hono';
import { areaCodes } from '../data/areaCodes';
import { areaList } from '../data/areas';
import { situationsIn } from '../data/situations';
import { backgroundSong, coursePicture, song } from './academy';
import { airlineLogo } from './airlineLogo';
import { face, userPicture } from './faces';
import { homePage } from './homePage';
import { hotPlaces, suggest } from '../destinations';
import { date, list, number, oneOf, optional, record, text, whole, type Check } from '../fields';
import { page } from '../paging';
import { hotelPicture, logo, picture } from './pictures';
import { qrCode } from './qrCode';
import { parse } from './rest';
import { plain, query } from './address';
import type { Env, Request } from './serve';

const json = async (request: Request) => parse(await request.req.text());

const details = optional(record({}));

/** These files were saved with a byte-order mark. */
const file = (content: object) =>
  plain(query, record({}), () => {
    // The response is built by hand because the mark must precede the JSON; `plain` lets a
    // finished Response through.
    const headers = { 'Content-Type': 'application/json; charset=utf-8' };
    return new Response(`\uFEFF${JSON.stringify(content)}`, { headers });
  });

/** Songs are logged and take faults, since the app downloads them. */
const sound = (send: (request: Request) => Response | Promise<Response>) =>
  plain(query, record({}), (_args, _sandbox, request) => send(request));

/**
 * `oneOf` pins a field to the values listed, so a new page type or access mode has to be added
 * here before its events are accepted.
 */
const trackingEvent = record({
  WebsiteID: oneOf(10004),
  AccessURL: text,
  FromURL: optional(text),
  PageTypeCode: optional(oneOf('L', 'R', 'I')),
  PageFunctionCode: optional(oneOf('CX', 'OT')),
  ClientHostID: text,
  SessionID: text,
  ProductCategoryCode: optional(oneOf('A', 'H')),
  AccessModeID: oneOf(1, 2, 3),
  UserCode: optional(text),
  EquipmentID: oneOf(4),
  AirTicket: optional(record({ MQuery: details, MCheckPrice: details })),
  Hotel: optional(record({ MQuery: details, MHotel: details, MCheckPrice: details })),
  BrowseOrder: optional(
    record({
      BookerID: optional(text),
      SOShortNr: text,
      TotalAmount: number,
      CurrencyID: oneOf(4),
      OrderDate: date,
    }),
  ),
});

/**
 * Query values arrive as text. An empty one would become 0 through `Number`, so it is turned into
 * NaN first; "0" is not an empty text and stays 0, which the first page needs.
 */
const figure: Check<number> = (value, name) => whole(Number(text(value, name) || NaN), name);

const situationQuery = record({
  cityCode: text,
  // The list comes as JSON inside one query value: it is checked as text, then parsed, then
  // checked item by item.
  categorys: (value, name) => list(text)(parse(text(value, name)), name),
  pageSize: figure,
  /** From 0. */
  pageNo: figure,
});

/** Tells callers their address, as a script. */
const publicAddress = plain(query, record({}), (_args, _sandbox, request) => {
  // The address is that of the connection itself, so behind a proxy it would be the proxy's. The
  // place name is the same for everyone.
  const place = { cip: request.env.incoming.socket.remoteAddress, cname: '广东省广州市' };
  const headers = { 'Content-Type': 'text/javascript; charset=utf-8' };
  return new Response(`var returnCitySN = ${JSON.stringify(place)};`, { headers });
});

/**
 * Paths are matched with their case, which is why two spellings of the suggest address stand here
 * with different parameter names, and why the user picture's pattern allows both cases of each
 * letter. Situations are asked for from page 0 while `page` is given numbers from 1, hence the
 * added 1. The background tracks have one path segment more than the songs, so neither route takes
 * the other's requests.
 */
export const plainAddresses = new Hono<Env>()
  .route('/', homePage)
  .on(
    ['GET', 'POST'],
    '/AppServer/Setting/AppVersionCheck',
    plain(query, record({ systemId: oneOf('20') }), (_, { version }) => ({ data: version })),
  )
  .post(
    '/api/track',
    plain(json, trackingEvent, () => ({ Code: 0 })),
  )
  .get(
    '/service/fastDataSource',
    plain(query, record({ scheme: text }), ({ scheme }) => hotPlaces(scheme)),
  )
  .get(
    '/service/suggest',
    plain(
      query,
      record({ scheme: text, 'extras[site]': oneOf('53'), keywords: text }),
      ({ scheme, keywords }) => suggest(scheme, keywords),
    ),
  )
  .get(
    '/Service/Suggest',
    plain(query, record({ scheme: text, Keywords: text }), ({ scheme, Keywords }) =>
      suggest(scheme, Keywords),
    ),
  )
  .get(
    '/destn/SituationList',
    plain(query, situationQuery, ({ cityCode, categorys, pageSize, pageNo }) => ({
      result: { Situations: page(situationsIn(cityCode, categorys), pageSize, pageNo + 1) },
    })),
  )
  .get('/cityjson', publicAddress)
  .get('/Scripts/getArea.json', file(areaList))
  .get('/Scripts/getAreaCodes.json', file(areaCodes))
  .get('/posters/codes/*', qrCode)
  .get('/faces/*', face)
  .get('/:host{[Uu][Ss][Ee][Rr][Ii][Mm][Gg]}/:code/:size{[23]}', userPicture)
  .get('/airlines/:name', airlineLogo)
  .on('GET', ['/posters/*', '/articles/*', '/plans/*'], picture)
  .get('/courses/:name', coursePicture)
  .get('/hotels/:name', hotelPicture)
  .get('/music/:name', sound(song))
  .get('/music/background/:name', sound(backgroundSong))
  .get('/images/logo.gif', logo);
