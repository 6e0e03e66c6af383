/*
 * Shows a hotel, searches its rates and checks a single rate again. A search takes two steps: the
 * first call works out the offers and keeps them in `data.hotelSearches.rates`, and the client
 * then asks with the `AsyncId` until `IsCompleted` is true. Checking a room does not use the kept
 * search but finds the offer anew.
 */
import { findEmployee, type Employee } from '../data/employees';
import { code, date, oneOf, optional, text } from '../fields';
import { hotelPolicy } from '../hotels/breaches';
import { findHotel, hotelRecord } from '../hotels/catalogue';
import { introduction } from '../hotels/introduction';
import { keepSearch } from '../hotels/keptSearches';
import { rateRecord } from '../hotels/rateRecord';
import { offersOf } from '../hotels/rates';
import { currentOffer } from '../hotels/roomCheck';
import { stayOf } from '../hotels/stays';
import { foundBy } from '../hotels/steps';
import { xml, type Methods } from '../method';
import { refuse } from '../refusal';
import { hotelRequest } from './hotelRequest';

/**
 * Without a `StaffCode` there is no policy, and the rates are told without one.
 */
const policyOf = (employees: Employee[], StaffCode?: string) =>
  StaffCode ? hotelPolicy(findEmployee(employees, StaffCode).PolicyID) : undefined;

/** What a hotel has, and what its rooms cost by now. */
export const HotelService: Methods = {
  'MainService.Serving.HotelDetail': xml(
    { HotelID: code, CheckInDate: date, CheckOutDate: date, OfficeID: oneOf('49') },
    ({ HotelID }) => {
      // The dates and the office are checked as input, but the answer depends on the hotel alone.
      const hotel = findHotel(HotelID);
      return { Hotel: { ...hotelRecord(hotel), Intro: introduction(hotel) } };
    },
  ),

  /** Begins to ask the suppliers. Its answer says what to ask for from then on. */
  'MainService.Serving.HotelPriceAsync': xml(
    { ...hotelRequest, HotelID: code },
    ({ HotelID, ...given }, { data }) => {
      const stay = stayOf(given);
      const { rates, size } = data.hotelSearches;
      // All offers are fixed here; later calls only reveal more of them.
      const offers = offersOf(findHotel(HotelID), stay, size.rates);
      return { AsyncId: keepSearch(rates, { items: offers, stay }) };
    },
  ),

  /** All rates that have come in so far. */
  'MainService.Serving.HotelPriceAsyncResult': xml(
    { AsyncId: text, StaffCode: optional(text) },
    ({ AsyncId, StaffCode }, { data }) => {
      const { rates, size } = data.hotelSearches;
      const job = rates.get(AsyncId) ?? refuse('查询已过期');
      // Each call moves the search on by one turn, so asking has an effect and the same question
      // can bring a longer answer.
      const { found, isCompleted } = foundBy(job.turn++, job.items, size.answers);
      // The policy comes from this request, not from the kept search, so the `StaffCode` has to be
      // sent each time.
      const policy = policyOf(data.employees, StaffCode);
      return {
        IsCompleted: isCompleted,
        RateList: found.map((offer) => rateRecord(offer, job.stay, policy)),
      };
    },
  ),

  /** Asks the supplier for one of them, at the price of this very moment. */
  'MainService.Serving.VerifyRoom': xml(
    {
      ...hotelRequest,
      HotelID: code,
      Vendor: text,
      VendorCityID: text,
      VendorHotelID: text,
      VendorRateCode: text,
    },
    (given, { data }) => {
      const stay = stayOf(given);
      const offer = currentOffer(given, stay);
      // A room that is gone is a normal answer with `Code` 1, not a refusal, so the client can
      // offer other rooms.
      if (!offer) return { Code: 1, Msg: '该房型刚刚订满，请选择其他房型', Rate: null };
      const Rate = rateRecord(offer, stay, policyOf(data.employees, given.StaffCode));
      return { Code: 0, Msg: '', Rate };
    },
  ),
};
