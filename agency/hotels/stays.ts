/*
 * Checks what somebody asked for and turns it into a Stay, on which offers and prices are based.
 * The checks depend on refuse not returning.
 */
import { dayOf, daysFrom } from '../dates';
import { refuse } from '../refusal';

/** The days, the rooms, and who sleeps in each of them. */
export interface Stay {
  /**
   * One date for each night, without the day of leaving: from the 10th to the 12th gives the 10th
   * and the 11th.
   */
  nights: string[];
  rooms: number;
  adults: number;
  ages: number[];
}

interface Asked {
  CheckInDate: string;
  CheckOutDate: string;
  RoomCount: number;
  Adult: number;
  Children: number;
  ChildrenAge: number[];
}

const MOST_NIGHTS = 30;

export function stayOf({ CheckInDate, CheckOutDate, ...guests }: Asked): Stay {
  const { RoomCount, Adult, Children, ChildrenAge } = guests;
  const count = daysFrom(CheckInDate, CheckOutDate);
  if (count < 1) refuse('离店日期应晚于入住日期');
  if (count > MOST_NIGHTS) refuse(`最多可预订 ${MOST_NIGHTS} 晚`);
  // Where it is still yesterday, people may come today.
  if (daysFrom(Date.now(), CheckInDate) < -1) refuse('入住日期已过，请重新选择');
  if (RoomCount < 1 || Adult < 1) refuse('请选择房间数和入住人数');
  if (ChildrenAge.length !== Children) refuse('请选择每位儿童的年龄');
  return {
    nights: Array.from({ length: count }, (_, night) => dayOf(CheckInDate, night)),
    rooms: RoomCount,
    adults: Adult,
    ages: ChildrenAge,
  };
}
