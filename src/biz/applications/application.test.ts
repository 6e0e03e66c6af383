/*
 * Tests how decide settles a decision whose answer was lost, and whom isAsked still counts as
 * asked. Both run against a mocked service, with applications built from a list of decisions.
 */
import { BusinessTrip, type BusinessTripApplication } from '@/net/services/BusinessTrip';
import { decide, isAsked } from './application';

// Entering a decision resolves to null, which is no answer, so decide has to look the application
// up.
jest.mock('@/net/services/BusinessTrip', () => ({
  BusinessTrip: {
    BusinessTripApplicationByID: jest.fn(),
    ActuallyApprovalAdd: jest.fn(async () => null),
  },
}));
const server = jest.mocked(BusinessTrip);

/** Of one approver who is asked twice; what he has not decided waits. */
const application = (...decisions: (boolean | undefined)[]) =>
  ({
    ID: 7,
    StatusID: 2,
    AApproveUser: decisions.map((IsPass, RoleID) => ({
      RoleID,
      UserCode: '500006',
      IsPass,
      StatusID: IsPass === undefined ? 2 : 4,
    })),
  }) as BusinessTripApplication;

// Before, one decision was made. It counts as entered only if there are now more than one and the
// last agrees: two passes do, one pass is too few, and a pass followed by a refusal ends
// differently.
test.each([
  ['was entered', application(true, true), true],
  ['was not', application(true, undefined), false],
  ['was not, but his other one before', application(true, false), false],
])('a decision without an answer %s', async (_, found, isEntered) => {
  server.BusinessTripApplicationByID.mockResolvedValue({ Detail: found });
  const decision = { IsPass: true, Remark: '' };
  expect(!!(await decide(application(true, undefined), '500006', decision))).toBe(isEntered);
});

test('who has decided is asked no more while others have to', () => {
  expect(isAsked(application(true, undefined), '500006')).toBe(true);
  expect(isAsked(application(true), '500006')).toBe(false);
  expect(isAsked({ ...application(undefined), StatusID: 3 }, '500006')).toBe(false);
});
