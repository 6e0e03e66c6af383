import { qrCodeIn } from '../qrCodeIn';
import { startTestAgency } from '../testing';

let agency: Awaited<ReturnType<typeof startTestAgency>>;
beforeAll(async () => {
  agency = await startTestAgency();
});
afterAll(() => agency.close());

/** A picture as a page asks for it that only has the address. */
async function picture(address: string) {
  const { pathname } = new URL(address, agency.url);
  const response = await fetch(agency.url + pathname, {
    headers: { Origin: 'http://localhost:8081' },
  });
  expect(response.headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  return new Uint8Array(await response.arrayBuffer());
}

describe('a QR code', () => {
  const create = (Url: string) => agency.rest('Base.CreateRoute', { Url, CreateQRCode: true });

  it('leads to the page that was asked for', async () => {
    const Url = 'https://site.example/homepage/adviserHome/200001?from=海报&size=!120';
    const { QRCode } = (await create(Url)).Result as { QRCode: string };
    expect(qrCodeIn(await picture(QRCode))).toBe(Url);
  });

  it('of his own stands with the adviser who has uploaded one', async () => {
    const codesOf = async (...UserCodes: string[]) => {
      const { Employees } = await agency.service('CRM.EmployeeGet', { UserCodes });
      const { AccountInfos } = await agency.service('CRM.AccountInfoByUserCode', { UserCodes });
      const [{ WXOriginalUrl }] = Employees as [{ WXOriginalUrl: string }];
      const [{ DYOriginalURL }] = AccountInfos as [{ DYOriginalURL: string }];
      return [WXOriginalUrl, DYOriginalURL];
    };
    const [weChat, douyin] = await codesOf('200001');
    expect(qrCodeIn(await picture(`/posters${weChat}`))).toMatch(/200001\?from=wechat$/);
    expect(qrCodeIn(await picture(`/posters${douyin}!120`))).toMatch(/200001\?from=douyin$/);
    expect(await codesOf('200002')).toEqual(['', '']);
  });

  it.each(['javascript:alert(1)', 'tel:110', '/homepage', 'https://'])('refuses %s', async (Url) =>
    expect(await create(Url)).toMatchObject({ Code: 1, Msg: expect.stringContaining('Url') }),
  );
});
