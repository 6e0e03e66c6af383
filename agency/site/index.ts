/*
 * Answers the page requests of the mobile website by matching each path to a function that builds
 * HTML, or to a smaller router mounted here. Handlers read their data from the sandbox in the
 * request context, so something must put it there before this router runs. A page that cannot be
 * shown throws a Refusal, which the error handler at the end turns into a 404 page. The tour pages
 * need a token: /tour/redirect checks it and stores it in a cookie, and the later ticket requests
 * are checked against that cookie.
 */
import { Hono, type Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import type { Env } from '../gateways/serve';
import { newId } from '../ids';
import { Refusal, refuse } from '../refusal';
import { adviserHome } from './advisers';
import { airlineRules } from './airlineRules';
import { agreement } from './agreements';
import { articlePage } from './articles';
import { assets } from './assets';
import { bookingPage, bookingPaths, productPage } from './booking';
import { bridgePage } from './bridge';
import { filmPage } from './films';
import { bestPage, home } from './home';
import { hotelPages } from './hotels';
import { invitationPages } from './invitation';
import { immigrationPage, memberCard, memberPage, travelCarePage } from './member';
import { notFound } from './notFound';
import { note, noteList } from './notes';
import { payPage, paymentOf, providerPages } from './payment';
import { planPage, planSearch } from './plans';
import { orderPlaced, RESULT } from './orderPlaced';
import { orderPages } from './orders';
import { productPicture } from './productPicture';
import { ticketDetail, ticketList } from './tickets';
import { trainPages } from './train';
import { travelPages } from './travel';

type Visit = Context<Env>;

/**
 * Read anew on each request, because the people belong to the sandbox of the visit and not to the
 * module.
 */
const people = (visit: Visit) => visit.get('sandbox').data.people;

/** The customer for whom an adviser has opened the page. */
const bookerOf = (visit: Visit) => {
  // The second spelling counts only if the first is absent; an empty booker= is used as it stands.
  // Without a match the result is undefined, and the order name below then carries no customer.
  const code = visit.req.query('booker') ?? visit.req.query('bookerID');
  return people(visit).find(({ UserCode }) => UserCode === code);
};

/** Staff read the tour website with a token, which the page that leads there leaves behind. */
const staffOnly = (visit: Visit, token = getCookie(visit, 'token')) =>
  visit.get('sandbox').data.accessTokens.has(token ?? '') || refuse('请从应用中打开此页面');

/** The mobile website and the payment sites, on an origin of their own. One file for each subject. */
export const pages = new Hono<Env>()
  .route('/', assets)
  // A page that trusts its frame must not be framed by strangers.
  .use(async (visit, next) => {
    // The header goes onto the finished response. Hono has already turned a thrown refusal into
    // its 404 page when next() returns, so that page gets the header too.
    await next();
    const app = 'http://127.0.0.1:* http://localhost:*';
    visit.header('Content-Security-Policy', `frame-ancestors 'self' ${app}`);
  })
  .get('/', (visit) => visit.html(home()))
  .get('/index/home', (visit) => visit.html(home()))
  .get('/index/youji', (visit) => visit.html(noteList(people(visit))))
  .get('/youji/:id', (visit) => visit.html(note(people(visit), visit.req.param('id'))))
  .get('/index/member', (visit) => visit.html(memberPage()))
  .get('/member/card', (visit) => {
    const user = visit.req.query('user');
    // Only an absent user leads to bestPage; an empty user= still goes to memberCard and is looked
    // up as a code.
    return visit.html(user === undefined ? bestPage() : memberCard(people(visit), user));
  })
  .get('/member/xieyi/*', (visit) => visit.html(agreement(visit.req.query('page') ?? '')))
  .route('/', airlineRules)
  .get('/member/immigration', (visit) => visit.html(immigrationPage()))
  .get('/Sorvane/SorvaneInfo', (visit) => visit.html(travelCarePage()))
  .get('/homepage/adviserHome/:code', (visit) =>
    visit.html(adviserHome(people(visit), visit.req.param('code'))),
  )
  .route('/', orderPages)
  .route('/', trainPages)
  .route('/', travelPages)
  .route('/', invitationPages)
  .route('/', hotelPages)
  .get('/travelproducts/:code', (visit) =>
    visit.html(productPage(visit.req.param('code'), bookerOf(visit))),
  )
  .on(
    'GET',
    bookingPaths.map((path) => `/${path}/*`),
    (visit) => visit.html(bookingPage(visit.req.path.replace(/^\/|\/$/g, ''), bookerOf(visit))),
  )
  .get('/Weixin/Article/:id', (visit) =>
    visit.html(articlePage(people(visit), visit.req.param('id'))),
  )
  .get('/video/detail/:id', (visit) =>
    visit.html(filmPage(visit.get('sandbox').data, visit.req.param('id'))),
  )
  .get('/Travelplan/Detail/:id', (visit) =>
    visit.html(planPage(people(visit), visit.req.param('id'))),
  )
  .get('/Trips/SearchTrips', (visit) => visit.html(planSearch(visit.req.query('q'))))
  .get('/products/*', productPicture)
  .get('/booking/order', (visit) => {
    const { name = '', price = '' } = visit.req.query();
    const booker = bookerOf(visit);
    // With a booker, the customer's name follows the product name in full-width brackets, so the
    // payment page shows for whom it is.
    const order = booker ? `${name}（${booker.PersonName}）` : name;
    return visit.redirect(paymentOf(visit.get('sandbox').siteUrl, String(newId()), order, price));
  })
  .get('/Mpay', (visit) => visit.html(payPage(visit.req.query())))
  .route('/', providerPages)
  .get(RESULT, orderPlaced)
  .get('/tour/redirect', (visit) => {
    const { token = '', redirect_uri: path = '' } = visit.req.query();
    // The token is passed explicitly and is never undefined here, so the cookie default of
    // staffOnly does not apply: an older cookie cannot stand in for a missing token. This must
    // come before the cookie is set.
    staffOnly(visit, token);
    // The path limits the cookie to /tour, where the check below reads it.
    setCookie(visit, 'token', token, { path: '/tour', httpOnly: true, sameSite: 'Lax' });
    // Only ticket paths are followed: /ticket/mobile/detail?id=5 becomes
    // /tour/ticket/mobile/detail?id=5. A full address of another site does not match the start of
    // the pattern and ends at the home page.
    return visit.redirect(/^\/ticket\/mobile\/\w/.test(path) ? `/tour${path}` : '/');
  })
  .use('/tour/ticket/*', async (visit, next) => {
    staffOnly(visit);
    await next();
  })
  .get('/tour/ticket/mobile/index', (visit) => visit.html(ticketList()))
  .get('/tour/ticket/mobile/detail', (visit) =>
    visit.html(ticketDetail(visit.req.query('id') ?? '')),
  )
  .get('/bridge', (visit) => visit.html(bridgePage()))
  .onError((error, visit) => {
    if (error instanceof Refusal) return visit.html(notFound(error.Msg), 404);
    // Other errors are passed on, so that a fault in the code does not look like a missing page.
    throw error;
  });
