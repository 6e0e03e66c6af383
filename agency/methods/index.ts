import type { Methods } from '../method';
import { ABIS } from './ABIS';
import { Agency } from './Agency';
import { AI } from './AI';
import { Article } from './Article';
import { ASAirTicket } from './ASAirTicket';
import { ASHotel } from './ASHotel';
import { Base } from './Base';
import { BaseComm } from './BaseComm';
import { BaseDest } from './BaseDest';
import { BIZ } from './BIZ';
import { Biz3 } from './Biz3';
import { Channel } from './Channel';
import { CouponSys } from './CouponSys';
import { CourseXSer } from './CourseXSer';
import { CRM } from './CRM';
import { DEST } from './DEST';
import { HotelService } from './HotelService';
import { IM } from './IM';
import { IMSystem } from './IMSystem';
import { INS } from './INS';
import { IntlAir } from './IntlAir';
import { Knowledge } from './Knowledge';
import { Messaging } from './Messaging';
import { MusicXSer } from './MusicXSer';
import { OpenXSer } from './OpenXSer';
import { Ormida } from './Ormida';
import { OrmidaCore } from './OrmidaCore';
import { Payment } from './Payment';
import { ProductCatalog } from './ProductCatalog';
import { ProductsSys } from './ProductsSys';
import { ProStored } from './ProStored';
import { Shopping } from './Shopping';
import { SiteGroup } from './SiteGroup';
import { TicketAir } from './TicketAir';
import { Train } from './Train';
import { VelunorCom } from './VelunorCom';

/** One file for each namespace; a method is called by its namespace, a point and its own name. */
export const namespaces: Record<string, Methods> = {
  ABIS,
  Agency,
  AI,
  Article,
  ASAirTicket,
  ASHotel,
  Base,
  BaseComm,
  BaseDest,
  BIZ,
  Biz3,
  Channel,
  CouponSys,
  CourseXSer,
  CRM,
  DEST,
  HotelService,
  IM,
  IMSystem,
  INS,
  IntlAir,
  Knowledge,
  Messaging,
  MusicXSer,
  OpenXSer,
  Ormida,
  OrmidaCore,
  Payment,
  ProductCatalog,
  ProductsSys,
  ProStored,
  Shopping,
  SiteGroup,
  TicketAir,
  Train,
  VelunorCom,
};
