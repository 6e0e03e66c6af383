import { Hono } from 'hono';
import type { Env } from '../gateways/serve';
import { proxy } from './proxy';
import { resources } from './resources';

/** What the messaging server answers beside its hub. */
export const messagingRoutes = new Hono<Env>()
  .post('/actions/IM/Proxy/:action', proxy)
  .get('/resources/*', resources)
  // The face above the form that asks for an opinion.
  .get('/Content/img/User.jpg', (request) => request.redirect('/faces/face.png'));
