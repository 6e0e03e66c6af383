import { freshData, type Data } from './data';
import type { Fault } from './faults';
import type { RequestEntry } from './requests';

export interface Message {
  time: string;
  to: string;
  text: string;
  /** The code that the text carries, if it carries one. */
  code?: string;
}

export interface AppVersion {
  internalVersionNr: number;
  versionNote: string;
  downloadURL: string;
}

const KEPT_SANDBOXES = 200;
const KEPT_MESSAGES = 1000;

/**
 * A world of its own: data, outbox, faults and log. People share the one without a name. A test that
 * sends the header `x-sandbox` with a name nobody else uses starts with fresh demo data and can
 * neither disturb other tests nor be disturbed by them.
 */
export class Sandbox {
  data: Data = freshData();
  outbox: Message[] = [];
  faults: Fault[] = [];
  requests: RequestEntry[] = [];
  version: AppVersion;
  /** Customers answer what an adviser writes. In tests they are silent until asked. */
  hasAnswers: boolean;

  constructor(
    readonly siteUrl: string,
    private print: (line: string) => void,
    readonly name = '',
  ) {
    this.version = this.firstVersion();
    this.hasAnswers = name === '';
  }

  /** Sends an SMS or a mail: to the terminal and to `GET /outbox`. */
  send(to: string, text: string, code?: string) {
    this.outbox.unshift({ time: new Date().toISOString(), to, text, code });
    this.outbox.length = Math.min(this.outbox.length, KEPT_MESSAGES);
    this.print(`[to ${to}] ${text}`);
  }

  reset() {
    this.data = freshData();
    this.outbox = [];
    this.faults = [];
    this.requests = [];
    this.version = this.firstVersion();
    this.hasAnswers = this.name === '';
  }

  private firstVersion(): AppVersion {
    return { internalVersionNr: 1, versionNote: '修复已知问题', downloadURL: `${this.siteUrl}/` };
  }
}

/** Finds the sandbox of a name, making it at first use; those used longest ago go first. */
export function keepSandboxes(create: (name: string) => Sandbox) {
  const kept = new Map<string, Sandbox>();
  return (name: string) => {
    const sandbox = kept.get(name) ?? create(name);
    kept.delete(name);
    kept.set(name, sandbox);
    if (kept.size > KEPT_SANDBOXES) {
      const oldest = [...kept.keys()].find((key) => key !== '')!;
      kept.delete(oldest);
    }
    return sandbox;
  };
}
