import { Hono } from 'hono';
import type { Env } from '../gateways/serve';
import { home } from './home';
import { notFound } from './notFound';

/** The mobile website and the payment sites, on an origin of their own. One file for each page. */
export const site = new Hono<Env>()
  .get('/', (request) => request.html(home()))
  .notFound((request) => request.html(notFound(), 404));
