/** The lists and the sources of suggestions that the destination data service has. */
export type DestinationScheme =
  | 'schemeFlightDomestic'
  | 'schemeFlightDomesticEn'
  | 'schemeFlightIntl'
  | 'schemeFlightIntlEn'
  | 'schemeHotelDomestic'
  | 'schemeHotelIntl'
  | 'schemeTrainStations'
  | 'schemeTrainIntl'
  | 'schemeFlightSuggest'
  | 'schemeHotelSuggest';

interface SalesContact {
  name: string;
  phone: string;
}

/**
 * Every address, application id and key that the app uses. None has a built-in value: a web server
 * hands them to the page before the app starts (`appSettings`), a phone build carries them inside.
 * `scripts/settings.ts` reads them from the environment.
 */
export interface Settings {
  /** The signed REST gateway, its application key and its signing secret. */
  restUrl: string;
  restAppKey: string;
  restSecret: string;
  /** The encrypted-JSON service gateway and its application id. */
  serviceUrl: string;
  serviceAppId: string;
  /** 16 characters: the key of the service gateway's bodies and of the stored account record. */
  bodyKey: string;
  /** The service gateway that the place pickers ask, with a closing slash. */
  placeServiceUrl: string;
  /** The destination data service, without a closing slash, and the ids of what it has. */
  destinationUrl: string;
  destinationSchemes: Record<DestinationScheme, string>;
  flightUrl: string;
  hotelUrl: string;
  transcodingUrl: string;
  trackingUrl: string;
  /** The host that knows the newest app version, without a closing slash. */
  versionUrl: string;
  /** The host of the static area list, without a closing slash. */
  areaUrl: string;
  /** The host of what the older home page advertises, without a closing slash. */
  mobileApiUrl: string;
  /** The agency's mobile website, with a closing slash. */
  domain: string;
  /** Its older mobile website, which has the airlines' rules, without a closing slash. */
  olderSiteUrl: string;
  /** Face pictures, without a closing slash; poster pictures, with one. */
  faceUrl: string;
  posterUrl: string;
  /** The picture of each user by his code, and the logo of each airline; without closing slashes. */
  userPictureUrl: string;
  airlineLogoUrl: string;
  /** The payment site, without a closing slash, and the providers' pages that it leads to. */
  payUrl: string;
  wechatPayUrl: string;
  alipayUrl: string;
  /** The messaging hub, its proxy, and the host of pictures and emoji in chats, without closing slashes. */
  imUrl: string;
  xserverUrl: string;
  imResUrl: string;
  /** The service gateway for messaging: its application key and its secret of 16 characters. */
  messagingAppKey: string;
  messagingSecret: string;
  /** What chats written here carry as the program they come from. */
  messagingSource: string;
  /** The websites of films, of bookings and of trips on business, without closing slashes. */
  filmSiteUrl: string;
  bookingUrl: string;
  bizUrl: string;
  /** Whom companies may call that want an account, by what they do at the agency. */
  salesContacts: Record<'salesManager' | 'divManager' | 'accManager', SalesContact>;
  /** Where a device learns under which address it is known outside, with a closing slash. */
  ipLookupUrl: string;
  /** Where a browser uploads films; on the phone the agency's own native part knows. */
  filmServiceUrl: string;
  /** What plays in place of a film whose address is not known. */
  standInFilmUrl: string;
  /** The cover of a film that has none. */
  noCoverPictureUrl: string;
  /** The host of music files, and the one of background music; without closing slashes. */
  musicUrl: string;
  backgroundMusicUrl: string;
  /** The picture of a course that has none. */
  coursePictureUrl: string;
  /** What likes of films carry as the address from which they come. */
  voterAddress: string;
  /** The tour website, whose ticket pages ask for a token; without a closing slash. */
  tourUrl: string;
  /** The office's website of journeys, without a closing slash. */
  tripsUrl: string;
  /** Chats as a web page, without a closing slash. Its host is one of the agency's, or it can't be closed. */
  webChatUrl: string;
  /** The sites of articles and of travel plans, without closing slashes, and their pictures' hosts. */
  articleUrl: string;
  articlePictureUrl: string;
  planUrl: string;
  planPictureUrl: string;
  /** The host of pictures of cities, without a closing slash. */
  destinationPictureUrl: string;
  /** The host of pictures of hotels, without a closing slash. */
  hotelPictureUrl: string;
  /** The picture of an article or a plan that has none. */
  logoPictureUrl: string;
  /** The picture of a shared page that has none of its own. */
  sharePictureUrl: string;
  /** Further hosts of the agency whose pages may ask the app for something. */
  agencyHosts: string[];
  /** Who operates the app, as the legal pages and the consent name them. */
  operator: string;
  /** The group on the QQ platform where advisers tell of faults. */
  feedbackGroup: string;
  servicePhone: string;
  serviceMail: string;
}

const provided = (globalThis as { appSettings?: Settings }).appSettings;

export const settings: Settings =
  provided ?? (JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}') as Settings);
