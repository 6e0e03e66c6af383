import { AccountInfo } from './AccountInfo';
import type { StaffInfo } from './records';
import { ServingClient } from './ServingClient';
import { session } from './session';
import { UtilFunc } from './UtilFunc';

let asked: { session: number; staff: Promise<StaffInfo> } | undefined;

/** The signed-in adviser's employee record; empty when it cannot be had. Asks once for all callers. */
export function loadStaffInfo(): Promise<StaffInfo> {
  if (asked?.session === session.number) return asked.staff;
  const request = { session: session.number, staff: findStaffInfo() };
  asked = request;
  void request.staff.finally(() => {
    if (asked === request) asked = undefined;
  });
  return request.staff;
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
  const reply = await ServingClient.execute<{ Employees?: StaffInfo[] }>('CRM.EmployeeGet', {
    UserCodes: [session.userCode],
  });
  const staff = reply?.Employees?.[0];
  if (staff) AccountInfo.setStaffInfo(staff, askedIn);
  return staff;
}
