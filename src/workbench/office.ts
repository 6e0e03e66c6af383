import { AccountInfo } from '../net/AccountInfo';
import type { AirportTable, StaffInfo } from '../net/records';
import { ServingClient } from '../net/ServingClient';
import { session } from '../net/session';
import { UtilFunc } from '../net/UtilFunc';

const HEARTBEAT_MS = 60_000;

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

/** The names of the airports, for the orders that only know their codes. */
export async function loadAirports() {
  const reply = await ServingClient.execute<{ List?: AirportTable[] }>(
    'Base.ComparisonTable.Airports',
    {},
  );
  if (reply?.List) UtilFunc.setAirportInfo(reply.List);
}

/** Tells the office once a minute that the adviser is there; answers how to stop. */
export function startHeartbeat(UserCode: string) {
  let pause: ReturnType<typeof setTimeout> | undefined;
  let stopped = false;
  const beat = async () => {
    await ServingClient.execute('OrmidaCore.SendActiveMessage', { UserCode, ClientType: 1 });
    if (!stopped) pause = setTimeout(() => void beat(), HEARTBEAT_MS);
  };
  void beat();
  return () => {
    stopped = true;
    clearTimeout(pause);
  };
}
