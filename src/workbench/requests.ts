import { serviceCall } from '@/net/facade';

const HEARTBEAT_MS = 60_000;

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
