import { airports } from '../data/airports';
import { anything, codes, date, optional, text, whole } from '../fields';
import { rest, service, type Methods } from '../method';

export const Base: Methods = {
  'ComparisonTable.Airports': service({}, () => ({ List: airports })),

  /** `Path` answers callers that ask for one face, `UserFaces` those that ask for several. */
  UserFaceGet: rest({ Account: codes }, ({ Account }, { data }) => {
    const UserFaces = data.people
      .filter((person) => Account.includes(person.UserCode))
      .map((person) => ({ Account: person.UserCode, Path: person.UserLogo }));
    return { Path: UserFaces[0]?.Path ?? '', UserFaces };
  }),

  /** What the app reports stands in the log of requests. */
  VelunorComLogs: rest(
    {
      LogTime: date,
      LogMessage: text,
      LogContent: anything,
      Domain: text,
      Sys: anything,
      Remark: optional(anything),
      UserAgent: text,
      LogLevel: whole,
    },
    () => null,
  ),
};
