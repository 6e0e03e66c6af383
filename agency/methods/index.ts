import type { Methods } from '../method';
import { Agency } from './Agency';
import { Base } from './Base';
import { Biz3 } from './Biz3';
import { CRM } from './CRM';
import { IM } from './IM';
import { OrmidaCore } from './OrmidaCore';

/** One file for each namespace; a method is called by its namespace, a point and its own name. */
export const namespaces: Record<string, Methods> = { Agency, Base, Biz3, CRM, IM, OrmidaCore };
