/*
 * Checks how advertisements and plans are read from answers that are partly empty or broken. The
 * network is replaced at two levels: advertisements get a faked request, plans get spies on the
 * services.
 */
import { request } from '@/net/http';
import { IM } from '@/net/services/IM';
import { Knowledge } from '@/net/services/Knowledge';
import { fetchAds, fetchPlans } from './requests';

jest.mock('@/net/services/faces', () => ({ facePathsOf: async () => new Map() }));
// Just request is replaced; the rest of the module stays real for whoever else imports it.
jest.mock('@/net/http', () => ({ ...jest.requireActual('@/net/http'), request: jest.fn() }));

const ad = { Enabled: true, FilePath: 'http://a/1.jpg', LinkURL: 'http://a/', Subject: '赏枫' };
const shown = { img: { uri: ad.FilePath }, link: ad.LinkURL, title: ad.Subject };

/**
 * The panel travels as JSON text inside JSON, hence two rounds of stringify. A string goes in as
 * it is, to play a panel that cannot be parsed.
 */
const answer = (panel: unknown) => {
  const adpanel = typeof panel === 'string' ? panel : JSON.stringify(panel);
  const text = JSON.stringify({ data: { adpanel } });
  jest.mocked(request).mockResolvedValue({ status: 200, ok: true, text });
  return fetchAds(new AbortController().signal);
};

test('of the advertisements those show that are switched on, as far as they can be read', async () => {
  // Switched off, complete, null, and one with nothing but a picture: the second and the last
  // survive.
  const AdsCollection = [{ ...ad, Enabled: false }, ad, null, { Enabled: true, FilePath: 'b' }];
  await expect(answer({ IsEnabled: true, AdsCollection })).resolves.toEqual([
    shown,
    { img: { uri: 'b' } },
  ]);
  await expect(answer({ IsEnabled: false, AdsCollection })).resolves.toEqual([]);
  await expect(answer('<html>')).rejects.toThrow();
});

test('a plan that does not say when it begins and ends lasts no number of days', async () => {
  // From the 1st to the 4th makes 4 days, as both ends count.
  const dates = [{ StartDate: '2027-05-01', EndDate: '2027-05-04' }, { StartDate: '2027-05-01' }];
  const TravelFormulaInfos = dates.map((one, ID) => ({ ID, ...one }));
  jest
    .spyOn(Knowledge, 'getTravelFormulaByCondition')
    .mockResolvedValue({ Result: { TravelFormulaInfos } } as never);
  // Plans must arrive even when no chat numbers do.
  jest.spyOn(IM, 'getUserIMNrByUserCodes').mockResolvedValue(null);
  const plans = await fetchPlans('', new AbortController().signal);
  expect(plans.map(({ Days }) => Days)).toEqual([4, undefined]);
});
