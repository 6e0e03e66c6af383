/*
 * Serves the page of a hotel stay that somebody has shared, and the supplier's terms in two
 * languages. The shared record arrives as text in the query, is parsed and checked, and becomes a
 * hotel and a stay. From these come the facts and one row for each room, which leads to the order
 * page.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { spokenDay } from '../dates';
import { code, date, list, oneOf, record, whole } from '../fields';
import { parse } from '../gateways/rest';
import type { Env } from '../gateways/serve';
import { findHotel } from '../hotels/catalogue';
import { totalOf } from '../hotels/rateRecord';
import { offersOf } from '../hotels/rates';
import { stayOf, type Stay } from '../hotels/stays';
import { demoSettings } from '../settings';
import { orderPath } from './booking';
import { layout, page, rows } from './layout';

const { hotelPictureUrl } = demoSettings();

/** What somebody has sent: a hotel, and his stay there. */
const shared = record({
  id: code,
  adult: whole,
  children: whole,
  childrenAge: list(whole),
  roomCount: oneOf(1, 2),
  checkInDate: date,
  checkOutDate: date,
});

/**
 * Two adults with children of 5 and 8 give "2 成人 2 儿童（5、8 岁）". Without ages the second half is
 * left out.
 */
const guestsText = ({ adults, ages }: Stay) =>
  `${adults} 成人${ages.length ? ` ${ages.length} 儿童（${ages.join('、')} 岁）` : ''}`;

/** The cheapest offer of each room. */
function roomRows(hotel: ReturnType<typeof findHotel>, stay: Stay) {
  // toSorted works on a copy and leaves the list from offersOf as it was. The order matters twice
  // below: the rooms follow their lowest price, and the first offer found for a room is its
  // cheapest.
  const offers = offersOf(hotel, stay).toSorted((a, b) => a.price - b.price);
  // A Set compares objects by identity, so offers for the same room have to share one room object,
  // or the room would appear twice. Offers A 500, B 400 and A 450 give the rows B, then A with the
  // offer at 450.
  const rooms = [...new Set(offers.map(({ room }) => room))];
  return rooms.map((room) => {
    // Cannot be missing, since the rooms were taken from these same offers. The offer is chosen by
    // its price, while the row and the order carry the total for the stay.
    const offer = offers.find((one) => one.room === room)!;
    return {
      title: room.name,
      note: `${room.size} 平方米 · ${room.beds}`,
      price: `¥${totalOf(offer, stay)}`,
      href: orderPath(
        { name: `${hotel.HotelName} ${room.name}`, price: totalOf(offer, stay), note: '' },
        '',
      ),
      icon: 'bed',
    };
  });
}

function sharedHotel(detail: string) {
  // The record is checked before any field is used. The hotel and the dates are taken out here,
  // and the rest describes the guests.
  const { id, checkInDate, checkOutDate, ...guests } = shared(parse(detail), '');
  const hotel = findHotel(id);
  // stayOf expects the field names of a request, so the shared ones are mapped by hand; a field
  // added to the record has to be added here too.
  const stay = stayOf({
    CheckInDate: checkInDate,
    CheckOutDate: checkOutDate,
    RoomCount: guests.roomCount,
    Adult: guests.adult,
    Children: guests.children,
    ChildrenAge: guests.childrenAge,
  });
  const found = roomRows(hotel, stay);
  // The length of stay is counted from the nights of the stay and not from the dates, and the
  // guests are stated for each room.
  const facts = [
    { title: '地址', note: hotel.Address, icon: 'map-pin' },
    {
      title: `${spokenDay(checkInDate)}至${spokenDay(checkOutDate)}，${stay.nights.length} 晚`,
      note: `${stay.rooms} 间，每间 ${guestsText(stay)}`,
      icon: 'calendar',
    },
  ];
  return page(hotel.HotelName, `${hotel.HotelEName} · ${hotel.Star} 星`, [
    html`${
      hotel.LogoFilename &&
      html`<section class="card">
        <img class="picture" src="${hotelPictureUrl}/${hotel.LogoFilename}" alt="" />
      </section>`
    }`,
    rows(facts),
    found.length
      ? rows(found, '房型')
      : html`<section class="card"><p>很抱歉，这几天已经订满。</p></section>`,
  ]);
}

/**
 * The first string of each list is the title, and the others become paragraphs. Both languages
 * hold the same points in the same order, so a change belongs in both.
 */
const terms = {
  Zh: [
    '供应商预定酒店条款与条件',
    '本客房由境外供应商提供。提交订单即表示您同意供应商的条款，并授权我们代您预订和付款。',
    '房价含供应商收取的税费。部分城市另收城市税或度假村费，由酒店在入住时收取。',
    '请按护照填写每间客房一位主要入住人的英文姓名。姓名提交后不能更改。',
    '取消和更改按预订页面所示的规则办理。未入住或提前离店，房费不退。',
    '加床、婴儿床和入住时间等要求由酒店视情况安排，不能保证。',
  ],
  En: [
    'Terms and conditions of the supplier',
    'This room is provided by a supplier abroad. By placing the order you accept its terms, and allow us to book and pay on your behalf.',
    'The price includes the taxes that the supplier collects. Some cities charge a city tax or a resort fee, which is paid at the hotel.',
    'Please enter the name of one main guest for each room as it stands in the passport. It cannot be changed later.',
    'The rules shown with the rate hold for changes and cancellations. Nothing is refunded to guests who do not arrive or who leave early.',
    'Extra beds, cots and times of arrival are subject to availability and cannot be guaranteed.',
  ],
};

/** Shows inside a sheet of the app, which has a bar of its own. */
const termsPage = ([title, ...text]: string[]) =>
  layout(title!, html`<article class="card">${text.map((one) => html`<p>${one}</p>`)}</article>`);

/**
 * A missing detail becomes an empty text, so it goes through the same parsing and checks as a
 * damaged one. The language of the terms is fixed by the route.
 */
export const hotelPages = new Hono<Env>()
  .get('/hotels/detail', (visit) => visit.html(sharedHotel(visit.req.query('detail') ?? '')))
  .get('/booking/hotelRuleZh', (visit) => visit.html(termsPage(terms.Zh)))
  .get('/booking/hotelRuleEn', (visit) => visit.html(termsPage(terms.En)));
