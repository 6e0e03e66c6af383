import dayjs from 'dayjs';
import { newPassenger } from '@/booking/common/travellers/newPassenger';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { PassengerInfo, type PassengerRecord } from '@/net/services/PassengerInfo';

/** Who sleeps in a room: typed in by hand, or one of the booker's travellers, who has a code. */
export interface HotelGuest extends PassengerRecord {
  /** The hotel asks for him. Each room has one. */
  Master: boolean;
}
export type Room = readonly HotelGuest[];

/** How many sleep in each room. */
export interface OccupantsQty {
  Adult: number;
  Children: number;
}

/** These sell a room to one guest, whoever comes along; `EAN` wants to know of his children. */
const FOR_ONE = ['EAN', 'DL', 'HB', 'HQ', 'JAC', 'QT'];
const WITH_CHILDREN = 'EAN';

/** Whom a supplier wants to know by name, of those for whom rooms were searched. */
export const getOccupantsQty = (vendor: string, adults: number, children = 0): OccupantsQty => {
  if (!FOR_ONE.includes(vendor)) return { Adult: adults, Children: children };
  return { Adult: 1, Children: vendor === WITH_CHILDREN ? children : 0 };
};

/** The one supplier that takes names in any letters. */
export const takesAnyLetters = (vendor: string) => vendor.toUpperCase() === 'QT';

const nobody: HotelGuest = { ...newPassenger(), Master: false };

export const emptyRoom = ({ Adult, Children }: OccupantsQty): Room =>
  Array.from({ length: Adult + Children }, (_, place) => ({ ...nobody, Master: place === 0 }));

/** Without a birthday somebody counts as an adult. */
export const ageGroupOf = ({ BirthDay }: HotelGuest) =>
  PassengerInfo.getPassengerAgeSection(BirthDay);
export const isAdult = (guest: HotelGuest) => ageGroupOf(guest) === 'ADT';

/** In whole years; nothing where it is not known. */
export const ageOf = ({ BirthDay }: HotelGuest) =>
  BirthDay ? dayjs().diff(BirthDay, 'year') : undefined;

export const withMaster = (room: Room, place: number): Room =>
  room.map((guest, index) => ({ ...guest, Master: index === place }));

/** As his record has him; what it lacks stays as somebody has typed it. */
export const withRecord = (guest: HotelGuest, record: PassengerRecord): HotelGuest => ({
  ...guest,
  ...record,
  FirstNameEn: record.FirstNameEn || guest.FirstNameEn,
  LastNameEn: record.LastNameEn || guest.LastNameEn,
  BirthDay: record.BirthDay || guest.BirthDay,
});

/** The room with what the server has of one of its guests by now. */
export const withNewest = (room: Room, record: PassengerRecord): Room =>
  room.map((guest) => (guest.PersonCode === record.PersonCode ? withRecord(guest, record) : guest));

const isFree = (guest: HotelGuest) =>
  !guest.PersonCode && !guest.FirstNameEn && !guest.LastNameEn && !guest.BirthDay;

/**
 * Another choice of travellers for a room: whoever stays keeps his place, and newcomers take free ones
 * before those of people who were typed in. For others there is no room.
 */
export function withPassengers(room: Room, chosen: readonly PassengerRecord[]): Room {
  const recordOf = ({ PersonCode }: HotelGuest) =>
    chosen.find((one) => one.PersonCode === PersonCode);
  const guests = room.map((guest) => {
    const record = recordOf(guest);
    if (record) return withRecord(guest, record);
    return guest.PersonCode ? nobody : guest;
  });
  const isThere = ({ PersonCode }: PassengerRecord) =>
    guests.some((guest) => guest.PersonCode === PersonCode);
  for (const newcomer of chosen.filter((one) => !isThere(one))) {
    const free = guests.findIndex(isFree);
    const place = free < 0 ? guests.findIndex(({ PersonCode }) => !PersonCode) : free;
    if (place < 0) break;
    guests[place] = withRecord(nobody, newcomer);
  }
  // Without an adult the hotel asks for the first of them: a birthday may be wrong.
  return withMaster(guests, Math.max(0, guests.findIndex(isAdult)));
}

/** Employees have other names for the same. */
export const recordOfEmployee = (employee: EmployeeRecord): PassengerRecord => ({
  ...newPassenger(),
  PersonCode: employee.PersonCode,
  FullName: employee.PersonName,
  LastNameEn: employee.PersonLastNameEN,
  FirstNameEn: employee.PersonFirstNameEN,
  BirthDay: employee.Birthday,
  Sex: employee.Sex,
  Contacts: employee.Annts.map(({ Name, Value }) => ({
    AnntID: null,
    AnntType: Name,
    Annt: Value,
  })),
});

/** Rooms for whoever was searched for. Employees sleep in them in their order. */
export function roomsFor(
  count: number,
  qty: OccupantsQty,
  employees: readonly EmployeeRecord[],
): readonly Room[] {
  const records = employees.map(recordOfEmployee);
  const size = qty.Adult + qty.Children;
  return Array.from({ length: count }, (_, room) => {
    const guests = records.slice(room * size, (room + 1) * size);
    return guests.length ? withPassengers(emptyRoom(qty), guests) : emptyRoom(qty);
  });
}
