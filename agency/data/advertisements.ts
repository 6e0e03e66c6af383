import { demoSettings } from '../settings';

const { domain, mobileApiUrl } = demoSettings();

const pictures = `${mobileApiUrl}/MiniAppUtil/pictures`;

/** What the older home page of the app shows at its top: one leads nowhere, and one is over. */
export const advertisements = [
  { ID: 1, Subject: '赏枫季，关西六日', LinkURL: `${domain}travelPlan/index`, Enabled: true },
  { ID: 2, Subject: '欧铁通票早鸟价', LinkURL: `${domain}eurail/index`, Enabled: true },
  { ID: 3, Subject: '春节值班，顾问随时在', LinkURL: '', Enabled: true },
  { ID: 4, Subject: '双十一特价', LinkURL: `${domain}travelProduct/index`, Enabled: false },
].map((one) => ({ ...one, FilePath: `${pictures}/${one.ID}` }));
