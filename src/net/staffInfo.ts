import { AccountInfo } from './AccountInfo';
import { answerOf } from './answers';
import { serviceCall } from './facade';
import type { StaffInfo } from './records';
import { session } from './session';
import { UtilFunc } from './UtilFunc';

/** The records of advisers, with what they have uploaded for their customers. */
export const employeeGet = serviceCall<
  { Employees?: StaffInfo[] },
  { UserCodes: (string | undefined)[] }
>('CRM.EmployeeGet');

let asked: { session: number; staff: Promise<StaffInfo> } | undefined;

/** The signed-in adviser's employee record; empty when it cannot be had. Asked for once. */
export function loadStaffInfo(): Promise<StaffInfo> {
  const known = UtilFunc.getStaffInfo();
  if (known.UserCode) return Promise.resolve(known);
  if (asked?.session === session.number) return asked.staff;
  const request = { session: session.number, staff: findStaffInfo() };
  asked = request;
  void request.staff.finally(() => {
    if (asked === request) asked = undefined;
  });
  return request.staff;
}

/** For what belongs to him: fails when it cannot be had. */
export async function loadUserCode(): Promise<string> {
  const { UserCode } = await loadStaffInfo();
  if (!UserCode) throw new Error('It is not known who is signed in');
  return UserCode;
}

async function findStaffInfo() {
  const askedIn = session.number;
  const stored = await AccountInfo.getAsyncStaffInfo().catch(() => undefined);
  const staff = stored?.UserCode ? stored : await fetchStaffInfo(askedIn);
  if (!staff || session.number !== askedIn) return {};
  UtilFunc.setStaffInfo(staff);
  return staff;
}

async function fetchStaffInfo(askedIn: number) {
  const request = { UserCodes: [session.userCode] };
  // Has to end: whoever tries again would join it.
  const reply = await answerOf((signal) => employeeGet(request, signal)).catch(() => undefined);
  const staff = reply?.Employees?.[0];
  if (staff) AccountInfo.setStaffInfo(staff, askedIn);
  return staff;
}
