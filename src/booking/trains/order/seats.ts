import type { SeatClassRow, SeatPrice, TrainRecord } from '../trains';

export interface Seat {
  /** Its letter. */
  code: string;
  /** Somebody would like to sit there. */
  checked: boolean;
}

/** The seats on both sides of the aisle. */
export type SeatRow = readonly [left: readonly Seat[], right: readonly Seat[]];

const letters: Partial<Record<SeatPrice, readonly [left: string, right: string]>> = {
  rz1: ['AC', 'DF'],
  swz: ['AC', 'F'],
  tdz: ['AC', 'F'],
};

const seatsOf = (side: string): Seat[] => side.split('').map((code) => ({ code, checked: false }));

/** Where so many travellers can wish to sit: next to each other, or in two rows. */
export function getSeats(seatClass: SeatPrice, travellers: number): SeatRow[] {
  const [left, right] = letters[seatClass] ?? ['ABC', 'DF'];
  const rows = travellers > 1 ? 2 : 1;
  return Array.from({ length: rows }, () => [seatsOf(left), seatsOf(right)]);
}

/** 1A, 2F: the number of the row, and the letter. */
export const chosenSeats = (rows: readonly SeatRow[]) =>
  rows.flatMap((sides, row) =>
    sides
      .flat()
      .filter(({ checked }) => checked)
      .map(({ code }) => `${row + 1}${code}`),
  );

/** Takes a seat, or leaves it again. */
export function toggleSeat(rows: readonly SeatRow[], row: number, code: string): SeatRow[] {
  const toggle = (side: readonly Seat[]) =>
    side.map((seat) => (seat.code === code ? { ...seat, checked: !seat.checked } : seat));
  return rows.map((sides, place) => (place === row ? [toggle(sides[0]), toggle(sides[1])] : sides));
}

/** Nobody chooses his bed, nor where he stands. */
export const hasSeatMap = ({ train_code }: TrainRecord, { code }: SeatClassRow) =>
  /^[GDC]/.test(train_code) && code !== 'wz';

const classNames = '商务座 特等座 一等座 二等座 高级软卧 软卧 硬卧 软座 硬座 无座'.split(' ');
const OTHER = 10;

/** The code by which the railway knows a class of seats. */
export function getSeatType(name: string) {
  const place = classNames.indexOf(name);
  return String(place < 0 ? OTHER : place);
}
