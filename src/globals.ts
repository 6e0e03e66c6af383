import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Navigator } from '@/navigation';
import { Emitter } from '@/platform/Emitter';
import { KeyValueStore } from '@/platform/KeyValueStore';
import { settings } from '@/settings';

const DAY_MS = 24 * 60 * 60 * 1000;

/** What tells of no person. Whoever wants his data removed from the device loses all but this. */
export const plainSettings = ['FIRSTKEY', 'OPENPUSH', 'localeLang', 'Traditional'];

/** Orders on their way, of all who book on this device. */
export const SENT_ORDERS = { key: 'SENTORDERS' };

/** Settings, session records, histories and cached answers, kept over restarts. */
export const storage = new KeyValueStore({
  backend: AsyncStorage,
  name: 'storage',
  capacity: 1000,
  lifetimeMs: 180 * DAY_MS,
  keep: [
    ...plainSettings,
    'BIZACCOUNTINFO',
    'TRAVELLERACCOUNTINFO',
    'EMPLOYEEACCOUNTINFO',
    'LOGINUSERINFO',
    'STAFFINFO',
    'USERINFO',
    'ThirPartyUserInfo',
    SENT_ORDERS.key,
  ],
});

/** What the picker of cities remembers: its histories stay for good. */
export const cityStorage = new KeyValueStore({
  backend: AsyncStorage,
  name: 'cityStorage',
  capacity: 1000,
  lifetimeMs: null,
});

export interface AppEvents {
  /** Somebody signed in; the payload is the account record, where there is one. */
  Login: unknown;
  Logout: '';
  /** The display changed: screens that stay alive are to be built afresh. */
  ReRender: undefined;
  changeTab: string;
  SyncUserInfo: unknown;
  OnChat: unknown;
  ReSend: unknown;
  UpdateConversation: unknown;
  OpenWebView: unknown;
  /** The address of a web page to open; nothing in the app sends it today. */
  openCusWebView: string;
  OpenImageViewer: unknown;
  /** The back key, sent to the web page that shows this address. */
  [address: `http${string}`]: '';
}

/** How areas of the app tell each other something. */
export const events = new Emitter<AppEvents>();

/** The agency's mobile website, with a closing slash. */
export const { domain } = settings;

/** Values that the whole app reads and a few places write. */
interface Globals {
  /** The tab that was pressed last; the back key on the only route depends on it. */
  componentName?: string;
  /** The script of the display: "ZH" is Simplified; absent until a web page sets it. */
  Traditional?: string;
  userInfo: unknown;
  loginUserInfo?: string;
  /** Where pages open that slide up from below; the launch screen sets it. */
  navigatorInstance?: Navigator;
  /** The app's own, known soon after the start. */
  nativeVersion?: { version: string };
}

export const globals: Globals = { userInfo: null };
