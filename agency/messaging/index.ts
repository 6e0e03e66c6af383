import { Hono } from 'hono';
import type { Env } from '../gateways/serve';
import { proxy } from './proxy';

/** What the messaging server answers beside its hub. */
export const messagingRoutes = new Hono<Env>().post('/actions/IM/Proxy/:action', proxy);
