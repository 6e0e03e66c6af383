/*
 * Finds the IM numbers of the given users; a code that matches nobody is simply missing from the
 * answer.
 */
import { codes } from '../fields';
import { service, type Methods } from '../method';

export const IMSystem: Methods = {
  UserIMNrByUserCodes: service({ UserCodes: codes }, ({ UserCodes }, { data }) => ({
    UserIMList: data.people
      .filter((one) => UserCodes.includes(one.UserCode))
      .map(({ UserCode, IMNr }) => ({ UserCode, IMNr })),
  })),
};
