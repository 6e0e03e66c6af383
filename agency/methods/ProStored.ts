import { ticketOrders } from '../data/ticketOrders';
import { oneOf, text } from '../fields';
import { service, type Methods } from '../method';

export const ProStored: Methods = {
  /** Ticket orders on sale whose number, title or airline has the words. */
  FileInfoBasic: service({ FileStatus: oneOf('B'), Condition: text }, ({ Condition }) => {
    const words = Condition.trim().toLowerCase();
    return {
      FileInfos: ticketOrders()
        .filter(({ id, title, airline, Provider }) =>
          [id, title, airline, Provider].some((told) => told.toLowerCase().includes(words)),
        )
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
