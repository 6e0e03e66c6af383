import { anything, flag, text } from '../fields';
import { qrCodeAddress } from '../gateways/qrCode';
import { newId } from '../ids';
import { service, type Methods } from '../method';
import { refuse } from '../refusal';

/** Payment links come with a blank in them, as the app writes them. */
function webPage(address: string) {
  const url = URL.canParse(address) ? new URL(address) : undefined;
  return url && /^https?:$/.test(url.protocol) ? url.href : refuse('参数 Url 应为网址');
}

export const VelunorCom: Methods = {
  APPVersionByCondition: service(anything, (_, { version }) => ({ APPVersions: [version] })),

  /** Makes a short link that leads to a page; who wants to show it has its code drawn, too. */
  CreateRoute: service(
    { Url: text, CreateQRCode: flag },
    ({ Url, CreateQRCode }, { data, siteUrl }) => {
      const name = newId().toString(36);
      data.shortLinks.set(name, webPage(Url));
      const Route = `${siteUrl}/s/${name}`;
      return CreateQRCode ? { Route, QRCode: qrCodeAddress(Route) } : { Route };
    },
  ),
};
