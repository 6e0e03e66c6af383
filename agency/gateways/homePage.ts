import { Hono } from 'hono';
import { advertisements } from '../data/advertisements';
import { findCity } from '../data/cities';
import { oneOf, record } from '../fields';
import { places } from '../posters/catalogue';
import { plain, query } from './address';
import { landscape } from './landscape';
import { picture } from './pictures';
import type { Env, Request } from './serve';

/** Some cities are in the library of pictures; the others are drawn. */
function cityPicture(request: Request) {
  const [, code = ''] = /\/(\w+)\.jpg/.exec(request.req.path) ?? [];
  const city = findCity(code);
  if (!city) return request.notFound();
  return places.some(({ key }) => key === city.IATACode)
    ? request.redirect(`/destinations/Dest/library/${city.IATACode}-1.jpg`)
    : landscape(request, city.Name.charCodeAt(0));
}

/** What the app's older home page asks for beside the gateways. */
export const homePage = new Hono<Env>()
  .get(
    '/MiniAppUtil/GetAdList',
    plain(query, record({ id: oneOf('121') }), () => ({
      // A text within the answer, as the panel's editor has saved it.
      data: { adpanel: JSON.stringify({ IsEnabled: true, AdsCollection: advertisements }) },
    })),
  )
  .get('/MiniAppUtil/pictures/:id', (request) => {
    const ad = advertisements.find(({ ID }) => String(ID) === request.req.param('id'));
    if (!ad) return request.notFound();
    return landscape(request, ad.ID * 3, { label: ad.Subject, labelAt: 288, top: 60, height: 292 });
  })
  .get('/destinations/Dest/library/*', picture)
  .get('/destinations/Dest/*', cityPicture);
