import type { Methods } from '../method';
import { Agency } from './Agency';
import { Article } from './Article';
import { Base } from './Base';
import { BaseDest } from './BaseDest';
import { Biz3 } from './Biz3';
import { CouponSys } from './CouponSys';
import { CRM } from './CRM';
import { DEST } from './DEST';
import { IM } from './IM';
import { Messaging } from './Messaging';
import { OrmidaCore } from './OrmidaCore';
import { Payment } from './Payment';

/** One file for each namespace; a method is called by its namespace, a point and its own name. */
export const namespaces: Record<string, Methods> = {
  Agency,
  Article,
  Base,
  BaseDest,
  Biz3,
  CouponSys,
  CRM,
  DEST,
  IM,
  Messaging,
  OrmidaCore,
  Payment,
};
