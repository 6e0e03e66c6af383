/*
 * Lists what can be booked on the website and draws the page of a single travel product. The table
 * of kinds turns each source of data into the same Offer shape, which bookingPage shows as rows. A
 * row leads either to a product page or straight to the order page, and the code of the adviser
 * who books travels along in these addresses.
 */
import { html, raw } from 'hono/html';
import { findCity } from '../data/cities';
import { insuranceProducts } from '../data/insurance';
import type { Person } from '../data/people';
import { productDetail, travelProducts } from '../data/travelProducts';
import { visas } from '../data/visas';
import { day, spokenDay } from '../dates';
import { hotelsOf } from '../hotels/catalogue';
import { refuse } from '../refusal';
import { page, rows } from './layout';

/**
 * The common shape of the kinds. The price is a plain number; the currency sign is added when a
 * page is drawn.
 */
interface Offer {
  name: string;
  note: string;
  price: number;
  /** A page that tells more; without one the offer is booked at once. */
  path?: string;
}

/**
 * One flight to a line: from, to, departure, arrival and price, parted by single spaces. A second
 * space would shift the fields after it.
 */
const flights = `
CAN BJS 08:00 11:10 1280
CAN SHA 09:30 11:55 980
CAN CTU 13:20 15:50 860
CAN TYO 14:15 19:40 2380
CAN BKK 10:05 12:00 1560
CAN SIN 16:30 20:35 1720
CAN PAR 00:05 07:20 5280`;

const passes = [
  ['欧铁全球通票', '4 日任选 · 33 国', 2150],
  ['法国铁路通票', '3 日任选 · 二等座', 1380],
  ['瑞士旅行通票', '连续 4 日 · 含市内交通', 2320],
  ['意大利铁路通票', '3 日任选 · 二等座', 1090],
  ['巴黎—伦敦 欧洲之星', '约 2 小时 20 分 · 标准座', 620],
] as const;

/** What can be booked on the website, by the path of its page. */
const kinds: Record<string, { title: string; icon: string; offers: () => Offer[] }> = {
  'flights/index': {
    title: '机票',
    icon: 'airplane-tilt',
    // The offers are functions, so the date is worked out when a page is drawn and not when the
    // server starts. trim removes the line break at the start of the table, which would otherwise
    // become an empty flight.
    offers: () =>
      flights
        .trim()
        .split('\n')
        .map((line) => {
          // "CAN BJS 08:00 11:10 1280" gives the two city codes, the two times and "1280", which
          // becomes a number below.
          const [from = '', to = '', start, end, price] = line.split(' ');
          return {
            name: `${findCity(from)?.Name}—${findCity(to)?.Name}`,
            note: `${spokenDay(day(7))} ${start}—${end} · 直飞`,
            price: Number(price),
          };
        }),
  },
  'hotels/index': {
    title: '全球酒店',
    icon: 'bed',
    // At most three hotels for each of three cities, so nine rows at most. The assertion needs
    // these codes to stay in the list of cities.
    offers: () =>
      ['CAN', 'TYO', 'PAR']
        .flatMap((city) => hotelsOf(findCity(city)!).slice(0, 3))
        .map(({ HotelName, Star, Address, Price }) => ({
          name: HotelName,
          note: `${Star} 星 · ${Address}`,
          price: Price,
        })),
  },
  'visa/visaindex': {
    title: '签证',
    icon: 'identification-card',
    offers: () =>
      visas.map(({ VisaName, Needday, Stay, MinPrice }) => ({
        name: VisaName,
        note: `约 ${Needday} 个工作日 · 可停留 ${Stay} 天`,
        price: MinPrice,
      })),
  },
  'insurance/index': {
    title: '保险',
    icon: 'shield-check',
    // The description can run over several lines; its first one serves as the note.
    offers: () =>
      insuranceProducts().map(({ ProductName, ProductDescribe, Premium }) => ({
        name: ProductName,
        note: ProductDescribe.split('\n')[0]!,
        price: Premium,
      })),
  },
  'eurail/index': {
    title: '欧铁',
    icon: 'train',
    offers: () => passes.map(([name, note, price]) => ({ name, note, price })),
  },
  travelproducts: {
    title: '目的地',
    icon: 'island',
    // The one kind that sets a path, so its rows open the product page before anything is ordered.
    offers: () =>
      travelProducts.map(({ Name, Code, LowestPrice }) => ({
        name: Name,
        note: '中文服务，全程无购物',
        price: LowestPrice,
        path: `/travelproducts/${Code}`,
      })),
  },
};

/**
 * Taken from the table, so a new kind brings its path along.
 */
export const bookingPaths = Object.keys(kinds);

/**
 * URLSearchParams encodes the name: "A & B" at 620 without a booker gives
 * name=A+%26+B&price=620&booker=. The last field stays there, though empty.
 */
export const orderPath = ({ name, price }: Offer, booker: string) =>
  `/booking/order?${new URLSearchParams({ name, price: String(price), booker })}`;

/** What can be booked; advisers do it for their customers. */
export function bookingPage(path: string, booker?: Person) {
  // The path has to be one of bookingPaths; with another one the destructuring throws.
  const { title, icon, offers } = kinds[path]!;
  const code = booker?.UserCode ?? '';
  return page(
    title,
    booker ? `为 ${booker.PersonName} 预订` : '选好后在线支付，顾问为您确认',
    rows(
      offers().map((offer) => ({
        title: offer.name,
        note: offer.note,
        price: `¥${offer.price}`,
        href: offer.path ? `${offer.path}?booker=${code}` : orderPath(offer, code),
        icon,
      })),
    ),
  );
}

export function productPage(code: string, booker?: Person) {
  const product = travelProducts.find(({ Code }) => Code === code) ?? refuse('该产品已下架');
  const { Name: name, LowestPrice: price } = product;
  const { Intro, BookingInfo, ExpenseIntro, JourneyIntro, CautionInfo } = productDetail(product);
  // The keys are the headings, and the sections appear in this order.
  const parts = {
    行程: JourneyIntro,
    费用: ExpenseIntro,
    预订须知: BookingInfo,
    注意事项: CautionInfo,
  };
  // raw inserts the introduction and the parts as markup, so productDetail has to deliver complete
  // HTML, while the name and the price go through escaping. orderPath does not read the note,
  // which is empty here only to satisfy Offer.
  return page(name, booker ? `为 ${booker.PersonName} 预订` : '中文服务，全程无购物', [
    html`<section class="card">
      <img class="picture" src="/products/${product.ID}" alt="" />
      ${raw(Intro)}
      <p class="amount">¥${price}</p>
      <a class="button" href="${orderPath({ name, price, note: '' }, booker?.UserCode ?? '')}">
        立即预订
      </a>
    </section>`,
    ...Object.entries(parts).map(
      ([heading, text]) =>
        html`<section class="card">
          <h2>${heading}</h2>
          ${raw(text)}
        </section>`,
    ),
  ]);
}
