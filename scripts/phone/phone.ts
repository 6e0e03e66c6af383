import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import { demoSettings } from '../../agency/settings';
import { lackingIn } from './engine';
import type { App } from './entry';
import { openNetwork } from './network';
import { undrawnIn } from './undrawn';

/** What the phone's system draws. */
export interface View {
  tag: number;
  name: string;
  props: {
    text?: string;
    role?: string;
    accessibilityLabel?: string;
    fontFamily?: string;
    fontWeight?: string | number;
    fontStyle?: string;
  };
  children: View[];
}

interface World {
  phone: {
    roots: View[];
    alert?: View;
    /** How often it has drawn. */
    drawings: number;
    fire: (view: View, type: string, event: object) => void;
    /** Goes to another address on a web page, as its links do. */
    follow: (page: View, address: string) => void;
  };
  app: App;
  RN$AppRegistry: { runApplication: (name: string, start: object) => void };
}

interface Options {
  port: number;
  headers: Record<string, string>;
  onFault: (message: string) => void;
}

const quiet = () => undefined;
const console = { log: quiet, info: quiet, debug: quiet, assert: quiet, warn: quiet, error: quiet };
const clock = {
  setTimeout,
  clearTimeout,
  setInterval,
  clearInterval,
  setImmediate,
  queueMicrotask,
  performance,
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(draw, 16, 0),
  cancelAnimationFrame: clearTimeout,
};

const STEP_MS = 10;
/** Steps instead of a time: where the machine is busy, the app may not have had its turn. */
const STILL_STEPS = 3;
/** Nothing takes so long, also on a busy machine. */
const LIMIT_MS = 30_000;

/** Starts the app in a world that has what the phone has. The agency listens on this port. */
export function startPhone(bundle: string, { port, headers, onFault }: Options) {
  const network = openNetwork(headers);
  const outside = { network, fault: onFault };
  const world = createContext({
    ...clock,
    console,
    atob,
    btoa,
    TextEncoder,
    outside,
    appSettings: demoSettings(port),
  });
  for (const { owner, name } of lackingIn(runInContext('globalThis', world) as typeof globalThis))
    delete owner[name];
  runInContext(readFileSync(join(__dirname, 'system.js'), 'utf8'), world);
  runInContext(bundle, world);
  const { phone, app, RN$AppRegistry } = world as unknown as World;
  RN$AppRegistry.runApplication('Biz', { rootTag: 1, initialProps: {}, fabric: true });
  return {
    app,
    roots: () => phone.roots,
    alert: () => phone.alert,
    fire: (...event: Parameters<typeof phone.fire>) => phone.fire(...event),
    /** Takes note of whatever is still told or asked. */
    closeAlerts() {
      while (phone.alert) phone.fire(phone.alert.children.at(-1)!, 'topTouchEnd', {});
    },
    follow: (...link: Parameters<typeof phone.follow>) => phone.follow(...link),
    /**
     * Finds something once all requests are answered and nothing new is drawn any more; nothing after
     * too long a time.
     */
    async whenStill<Result>(find: () => Result) {
      const end = Date.now() + LIMIT_MS;
      for (let still = 0; Date.now() < end; still++) {
        const { drawings } = phone;
        await new Promise((resolve) => setTimeout(resolve, STEP_MS));
        if (drawings !== phone.drawings || !network.isIdle) still = 0;
        const found = still >= STILL_STEPS && find();
        if (!found) continue;
        undrawnIn(phone.roots).forEach(onFault);
        return found;
      }
      return undefined;
    },
  };
}
export type Phone = ReturnType<typeof startPhone>;
