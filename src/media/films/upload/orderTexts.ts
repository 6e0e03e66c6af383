import { dottedDay } from '@/i18n/times';
import type { FilmRelated, TicketFile } from '../records';

/** A ticket order as a search finds it, or as the film was published with it. */
export type TicketOrder = TicketFile | FilmRelated;

/** Of the titles that are saved. */
const MOST_CHARACTERS = 15;
const TICKET_ORDER = 1;

export const recordOf = (order: TicketOrder) =>
  String('RecordID' in order ? order.RecordID : order.FileInfoID);

/** The parts by which a ticket order that was searched for is named. */
const partsOf = (order: TicketOrder) => {
  const { Provider, AirwaysTitle, SaleDateStart } = order as Partial<TicketFile>;
  if (!Provider || !AirwaysTitle) return undefined;
  const date = SaleDateStart ? ` (${dottedDay(SaleDateStart)})` : '';
  return { provider: `(${Provider}) `, title: AirwaysTitle, date };
};

export function shownText(order: TicketOrder) {
  const parts = partsOf(order);
  return parts ? `${parts.provider}${parts.title}` : (order.DisplayName ?? '');
}

export const shownDate = (order: TicketOrder) => partsOf(order)?.date.trim() ?? '';

function shortened(title: string) {
  const characters = Array.from(title);
  return characters.length > MOST_CHARACTERS
    ? `${characters.slice(0, MOST_CHARACTERS).join('')}...`
    : title;
}

function savedText(order: TicketOrder) {
  const parts = partsOf(order);
  if (!parts) return order.DisplayName;
  return `${parts.provider}${shortened(parts.title)}${parts.date}`;
}

/** What is saved with the film; `ID` is its place among the others. */
export const relatedOf = (order: TicketOrder, ID: number): FilmRelated => ({
  ID,
  RelateOwnerTypeID: 'RelateOwnerTypeID' in order ? order.RelateOwnerTypeID : TICKET_ORDER,
  RecordID: 'RecordID' in order ? order.RecordID : order.FileInfoID,
  DisplayName: savedText(order),
});
