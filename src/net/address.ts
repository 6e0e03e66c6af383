import { isWebAddress } from '@/platform/nativeParts';
import { settings } from '@/settings';

/** Servers give paths with and without a slash in front, settings hosts with and without one behind. */
export const joinAddress = (host: string, path: string) =>
  `${host.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;

/** Writes what stands for itself in no address as escapes, and leaves escapes alone. */
export const encodeAddress = (address: string) =>
  encodeURI(address).replace(/%25(?=[\da-f]{2})/gi, '%');

function parse(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/**
 * The number of a telephone link. Only this form dials: codes with "*" and "#", which change a phone's
 * settings, have none.
 */
export const telephoneOf = (address: string) =>
  /^tel:(?=.*\d)([-+()\d\s]+)$/i.exec(address)?.[1]?.trim();

/** Whether a page is on one of the sites. One named without a scheme serves secure pages only. */
function isOn(sites: readonly string[], address: string) {
  const page = parse(address);
  if (!page) return false;
  return sites
    .map((site) => parse(site.includes('://') ? site : `https://${site}`))
    .some((site) => site?.host === page.host && ['https:', site.protocol].includes(page.protocol));
}

/** Whether a page, or the origin of one, is the agency's own. */
export const isAgencyPage = (address: string) =>
  isOn([settings.domain, settings.payUrl, ...settings.agencyHosts], address);

/** Other apps open for the agency's pages and those of its payments, for no other ones. */
const mayOpenApps = (page: string) =>
  isAgencyPage(page) || isOn([settings.wechatPayUrl, settings.alipayUrl], page);

/**
 * Where a payment leads in the end: the page that the payment page's address names, with nothing but
 * the order's id.
 */
export function resultAddress(payment: string) {
  const target = parse(parse(payment)?.searchParams.get('ReturnUrl') ?? '');
  if (!target || !isAgencyPage(target.href)) return undefined;
  const id = encodeURIComponent(target.searchParams.get('id') ?? '');
  return `${target.origin}${target.pathname}?id=${id}`;
}

function beginsWith(address: string, place: string) {
  const [page, wanted] = [parse(address), parse(place)];
  return (
    !!page &&
    page.origin === wanted?.origin &&
    page.pathname.startsWith(wanted.pathname.replace(/\/$/, ''))
  );
}

/** Payment apps on the phone come back to this address, which no browser can load. */
const isPaymentReturn = (address: string) =>
  address.toLowerCase() === `${parse(settings.payUrl)?.hostname}://`;

/** These lead out of the app, some by way of a page. */
const otherApps = {
  dialler: telephoneOf,
  wechatPay: (address: string) => beginsWith(address, settings.wechatPayUrl),
  wechat: (address: string) => parse(address)?.protocol === 'weixin:',
  alipay: (address: string) => beginsWith(address, settings.alipayUrl),
};
type OtherApp = keyof typeof otherApps;

export type Destination = OtherApp | 'paymentReturn' | 'payment' | 'page' | 'nowhere';

/** What an address means that a page is about to load. */
export function destinationOf(address: string, page: string): Destination {
  const app = (Object.keys(otherApps) as OtherApp[]).find((name) => otherApps[name](address));
  if (app) return mayOpenApps(page) ? app : 'nowhere';
  if (isPaymentReturn(address)) return 'paymentReturn';
  if (beginsWith(address, joinAddress(settings.payUrl, 'Mpay'))) return 'payment';
  return isWebAddress(address) ? 'page' : 'nowhere';
}
