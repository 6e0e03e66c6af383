import { serviceCall } from '../net/facade';
import type { AirportTable } from '../net/records';
import { UtilFunc } from '../net/UtilFunc';

const HEARTBEAT_MS = 60_000;

const airports = serviceCall<{ List?: AirportTable[] }>('Base.ComparisonTable.Airports');

/** The names of the airports, for the orders that only know their codes. */
export async function loadAirports() {
  const reply = await airports({});
  if (reply?.List) UtilFunc.setAirportInfo(reply.List);
}

const sendActiveMessage = serviceCall('OrmidaCore.SendActiveMessage');

/** Tells the office once a minute that the adviser is there; answers how to stop. */
export function startHeartbeat(UserCode: string) {
  let pause: ReturnType<typeof setTimeout> | undefined;
  let stopped = false;
  const beat = async () => {
    await sendActiveMessage({ UserCode, ClientType: 1 });
    if (!stopped) pause = setTimeout(() => void beat(), HEARTBEAT_MS);
  };
  void beat();
  return () => {
    stopped = true;
    clearTimeout(pause);
  };
}
