import { date, list, number, oneOf, optional, record, text, whole } from '../fields';

/** What somebody looks for; the same record goes to every server that knows hotels. */
export const hotelRequest = {
  /** Of a city, or of a place in one. */
  DistrictCode: optional(text),
  CityCode: optional(text),
  Location: optional(record({ Latitude: number, Longitude: number })),
  CheckInDate: date,
  CheckOutDate: date,
  OfficeID: text,
  /** In each room. */
  Adult: whole,
  Children: whole,
  ChildrenAge: list(whole),
  RoomCount: oneOf(1, 2),
  Nationality: optional(text),
  StaffCode: optional(text),
};
