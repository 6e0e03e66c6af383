/*
 * Holds the travel policies of each client company and finds them by company or by number. The
 * table is the only source: policiesOf reads one company's list, while the other two lookups
 * search all lists joined together. None of them changes anything.
 */
import { refuse } from '../refusal';

const city = (Name: string, NameEn: string) => ({ Name, NameEn });
/**
 * These city groups are shared: policy 41 sets a price for each group, policy 42 one price for
 * both together.
 */
const capitals = [city('北京', 'Beijing'), city('上海', 'Shanghai')];
const south = [city('广州', 'Guangzhou'), city('深圳', 'Shenzhen')];

/** Travel policies by company. 53 stands for none, in every company. */
const none = { PolicyID: 53, PolicyName: '无差旅政策', PolicyContent: {} };

/**
 * A section or limit that is left out sets no limit. Policy numbers must differ between companies
 * as well, because the lookups by number don't ask for the company.
 */
const table = {
  C5001: [
    {
      PolicyID: 41,
      PolicyName: '员工差旅标准',
      PolicyContent: {
        PolicyDomestic: {
          HighestCabin: 'Y',
          TicketDiscountUpperLimit: 8,
          LatestBooking: 3,
          TimeLowTicket: 120,
        },
        PolicyInternational: {
          HighestCabin: 'Y',
          LatestBooking: 7,
          TimeLowTicket: 240,
          AgreementAirline: true,
        },
        PolicyHotel: {
          ConfigCityPriceLimits: [
            { Cities: capitals, Price: 600 },
            { Cities: south, Price: 500 },
          ],
          OtherCityPriceLimit: 400,
          StarLimit: 4,
        },
        PolicyDomesticTrain: {
          ExpreeTrainClassLimit: 'rz2',
          BerthClassLimit: 'yw',
          OtherClassLimit: 'yz',
        },
      },
    },
    {
      PolicyID: 42,
      PolicyName: '经理差旅标准',
      PolicyContent: {
        PolicyDomestic: {
          HighestCabin: 'P',
          DepartureTimeStart: '08:00',
          DepartureTimeEnd: '20:00',
          LatestBooking: 1,
        },
        PolicyInternational: {
          HighestCabin: 'P',
          LatestBooking: 3,
          TimeLowTicket: 240,
          OnlyDirectFlight: true,
        },
        PolicyHotel: {
          ConfigCityPriceLimits: [{ Cities: [...capitals, ...south], Price: 900 }],
          OtherCityPriceLimit: 650,
          AgreementAirline: true,
        },
        PolicyDomesticTrain: {
          ExpreeTrainClassLimit: 'rz1',
          BerthClassLimit: 'rwx',
          OtherClassLimit: 'rz',
        },
      },
    },
    {
      // Nothing limits the hotels and trains of the management.
      PolicyID: 43,
      PolicyName: '高管差旅标准',
      PolicyContent: {
        PolicyDomestic: { HighestCabin: 'C', AgreementAirline: true },
        PolicyInternational: { HighestCabin: 'C', OnlyDirectFlight: true },
      },
    },
    none,
  ],
  C5002: [
    {
      PolicyID: 61,
      PolicyName: '标准差旅政策',
      PolicyContent: {
        PolicyDomestic: { HighestCabin: 'Y', TicketDiscountUpperLimit: 7, TimeLowTicket: 60 },
        PolicyInternational: { HighestCabin: 'Y', TimeLowTicket: 180 },
        PolicyHotel: { OtherCityPriceLimit: 350, StarLimit: 3 },
        PolicyDomesticTrain: {
          ExpreeTrainClassLimit: 'rz2',
          BerthClassLimit: 'none',
          OtherClassLimit: 'yz',
        },
      },
    },
    none,
  ],
};

/**
 * Compares the table's own keys, so any text may be passed in; a company without an entry gets an
 * empty list.
 */
export const policiesOf = (CompanyCode: string) =>
  Object.entries(table).find(([code]) => code === CompanyCode)?.[1] ?? [];

/**
 * The policy numbered 53 comes up once for each company, but it is the same object, so it doesn't
 * matter which one a search meets first.
 */
const all = Object.values(table).flat();

/**
 * For callers that need the policy: an unknown number is refused.
 */
export const findPolicy = (id: number) =>
  all.find(({ PolicyID }) => PolicyID === id) ?? refuse('该差旅政策不存在');

/**
 * For display: null or an unknown number gives null instead of a refusal, and 53 gives 无差旅政策.
 */
export const policyName = (id: number | null) =>
  all.find(({ PolicyID }) => PolicyID === id)?.PolicyName ?? null;
