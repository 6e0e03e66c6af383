import { storage } from '@/globals';
import { device } from '@/platform/device';
import { log } from '@/platform/log';
import { settings } from '@/settings';
import { AccountInfo } from './AccountInfo';
import { post } from './http';

/** What a screen reports: that it opened, or a step that the user took on it. */
export interface PageEvent {
  /** The name of the page or step, in Chinese. */
  AccessURL: string;
  /** "L" sign-in, "R" registration, "I" any other page. */
  PageTypeCode?: 'L' | 'R' | 'I';
  /** "CX" a search or check, "OT" any other view. */
  PageFunctionCode?: 'CX' | 'OT';
  /** "A" flight, "H" hotel. */
  ProductCategoryCode?: 'A' | 'H';
  /** 2 a search result or list, 3 a price check. */
  AccessModeID?: 2 | 3;
  AirTicket?: { MQuery?: object; MCheckPrice?: object };
  Hotel?: { MQuery?: object; MHotel?: object; MCheckPrice?: object };
  /** An order that was placed. */
  BrowseOrder?: {
    BookerID?: string;
    SOShortNr: string;
    TotalAmount: number;
    /** Renminbi. */
    CurrencyID: 4;
    OrderDate: string;
  };
}

/** A version-1 UUID. Its node is random, which the multicast bit tells. */
function timeBasedId() {
  const random = (bits: number) => BigInt(Math.floor(Math.random() * 2 ** bits));
  // Counted in steps of 100 nanoseconds from the start of the Gregorian calendar.
  const time = ((BigInt(Date.now()) + 12_219_292_800_000n) * 10_000n).toString(16);
  const clock = (0x8000n | random(14)).toString(16);
  const node = (0x010000000000n | random(48)).toString(16).padStart(12, '0');
  return `${time.slice(7)}-${time.slice(3, 7)}-1${time.slice(0, 3)}-${clock}-${node}`;
}

/** Tells the agency how the app is used. What fails here, the user and the screens never notice. */
export class Analytics {
  /** One for each launch of the app. */
  static readonly SessionID = timeBasedId();
  /** The page or step before this one. */
  static FromURL: string | null = null;

  static async invoke(event: PageEvent) {
    const { FromURL } = Analytics;
    try {
      // Written when the user agrees to the legal texts. Before that, nothing is told.
      await storage.load({ key: 'FIRSTKEY' });
      const ClientHostID = await device.uniqueId();
      const user = AccountInfo.getUserInfo<{ Account?: string }>();
      const TrackingEvent = {
        WebsiteID: 10004,
        AccessURL: event.AccessURL,
        FromURL,
        PageTypeCode: event.PageTypeCode,
        PageFunctionCode: event.PageFunctionCode,
        ClientHostID,
        SessionID: Analytics.SessionID,
        ProductCategoryCode: event.ProductCategoryCode ?? null,
        AccessModeID: event.AccessModeID || 1,
        UserCode: user ? user.Account : null,
        EquipmentID: 4,
        AirTicket: event.AirTicket,
        BrowseOrder: event.BrowseOrder,
        Hotel: event.Hotel,
      };
      post(settings.trackingUrl, JSON.stringify(TrackingEvent)).catch(notSent);
      Analytics.FromURL = event.AccessURL;
    } catch (error) {
      notSent(error);
    }
  }
}

const notSent = (error: unknown) => log.debug('Usage event not sent', error);

/** What screens call, and don't wait for. */
export const analytics: (event: PageEvent) => void = Analytics.invoke;
