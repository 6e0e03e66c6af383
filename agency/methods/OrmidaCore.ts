import { findPerson } from '../data/people';
import { oneOf, text } from '../fields';
import { service, type Methods } from '../method';

export const OrmidaCore: Methods = {
  /** The sign of life that the app gives every minute. */
  SendActiveMessage: service({ UserCode: text, ClientType: oneOf(1) }, ({ UserCode }, { data }) => {
    findPerson(data.people, UserCode);
  }),
};
