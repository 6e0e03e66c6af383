import { Hono } from 'hono';
import type { Env } from '../gateways/serve';
import { home } from './home';
import { productPicture } from './productPicture';

/** The mobile website and the payment sites, on an origin of their own. One file for each page. */
export const pages = new Hono<Env>()
  .get('/', (request) => request.html(home()))
  .get('/products/*', productPicture);
