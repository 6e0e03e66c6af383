/*
 * Searches the ticket orders for words and answers in the shape of file records, in which the id
 * and the title each fill two fields.
 */
import { finder } from '../data/search';
import { ticketOrders } from '../data/ticketOrders';
import { oneOf, text } from '../fields';
import { service, type Methods } from '../method';

export const ProStored: Methods = {
  /** Ticket orders on sale whose number, title or airline has the words. */
  FileInfoBasic: service({ FileStatus: oneOf('B'), Condition: text }, ({ Condition }) => {
    // The condition must be met within one of the four fields. Array.some also passes an index and
    // the array, so the function from finder must go by its first argument alone.
    const isMeant = finder(Condition);
    return {
      FileInfos: ticketOrders()
        .filter(({ id, title, airline, Provider }) => [id, title, airline, Provider].some(isMeant))
        .map(({ id, title, Provider, SaleDateStart }) => ({
          FileInfoID: id,
          Nr: id,
          AirwaysTitle: title,
          Provider,
          SaleDateStart,
          DisplayName: title,
        })),
    };
  }),
};
