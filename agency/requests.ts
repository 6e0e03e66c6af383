/** One request that reached a gateway, as `GET /control/requests` shows it. */
export interface RequestEntry {
  time: string;
  gateway: string;
  method: string;
  /** The deciphered arguments, with passwords and codes masked. */
  args: unknown;
  /** A `fault` is one that was asked for under `/control/faults`. */
  outcome: 'under way' | 'answered' | 'refused' | 'fault' | 'error';
  /** Why it was refused, or which fault it met. */
  Msg?: string;
  milliseconds?: number;
}

const KEPT_REQUESTS = 1000;
const LONGEST_TEXT = 2000;
const secret = /password|pwd|token|(security|verify|verification|sms)code/i;

/** A password or a code in the text of an SMS, behind its name. */
const told = /((?:密码|验证码)[^\w，。]{0,3})\w+/g;

/** The same arguments, safe to show: secrets masked, pictures and other long texts cut. */
export function masked(value: unknown, name = ''): unknown {
  if (secret.test(name) && value !== null && typeof value !== 'boolean') return value && '***';
  if (Array.isArray(value)) return value.map((entry) => masked(entry));
  if (typeof value === 'object' && value !== null) {
    return Object.fromEntries(
      Object.entries(value).map(([key, entry]) => [key, masked(entry, key)]),
    );
  }
  if (typeof value !== 'string') return value;
  const text = value.slice(0, LONGEST_TEXT).replace(told, '$1***');
  return value.length > LONGEST_TEXT ? `${text}… (${value.length})` : text;
}

const isVerbose = process.env.AGENCY_VERBOSE === '1';

export function note(requests: RequestEntry[], gateway: string): RequestEntry {
  const entry: RequestEntry = {
    time: new Date().toISOString(),
    gateway,
    method: '',
    args: undefined,
    outcome: 'under way',
  };
  requests.unshift(entry);
  requests.length = Math.min(requests.length, KEPT_REQUESTS);
  return entry;
}

/** Completes the entry as soon as it is clear how the request ends, answered or not. */
export function settle(entry: RequestEntry, outcome: RequestEntry['outcome'], Msg?: string) {
  entry.outcome = outcome;
  entry.Msg = Msg;
  entry.milliseconds = Date.now() - Date.parse(entry.time);
  if (!isVerbose) return;
  const { gateway, method, milliseconds } = entry;
  console.log([gateway, method, outcome, `${milliseconds} ms`, Msg].filter(Boolean).join('  '));
}
