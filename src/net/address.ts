import { isWebAddress } from '../platform/nativeParts';
import { settings } from '../settings';

/** Servers give paths with and without a slash in front, settings hosts with and without one behind. */
export const joinAddress = (host: string, path: string) =>
  `${host.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;

function parse(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** The agency's own websites. A host that is named without a scheme serves secure pages only. */
const agencySites = () =>
  [settings.domain, settings.payUrl, ...settings.agencyHosts].map((site) =>
    parse(site.includes('://') ? site : `https://${site}`),
  );

/** Whether a page, or the origin of one, is the agency's own. */
export function isAgencyPage(address: string) {
  const page = parse(address);
  if (!page) return false;
  return agencySites().some(
    (site) => site?.host === page.host && ['https:', site.protocol].includes(page.protocol),
  );
}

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

export type Destination =
  'dialler' | 'wechatPay' | 'paymentReturn' | 'payment' | 'alipay' | 'page' | 'nowhere';

/** What an address means that a page is about to load. */
export function destinationOf(address: string): Destination {
  if (parse(address)?.protocol === 'tel:') return 'dialler';
  if (beginsWith(address, settings.wechatPayUrl)) return 'wechatPay';
  if (isPaymentReturn(address)) return 'paymentReturn';
  if (beginsWith(address, joinAddress(settings.payUrl, 'Mpay'))) return 'payment';
  if (beginsWith(address, settings.alipayUrl)) return 'alipay';
  return isWebAddress(address) ? 'page' : 'nowhere';
}
