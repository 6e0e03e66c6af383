import type { StdioOptions } from 'node:child_process';
import { answers } from './ports';
import { hasEnded, startNode } from './processes';

/** Starts the local agency on this port and the one after it. */
export function startAgency(port: number, stdio?: StdioOptions) {
  return startNode(['--import', 'tsx', 'agency/main.ts'], {
    env: { AGENCY_PORT: String(port) },
    stdio,
  });
}

type Agency = ReturnType<typeof startAgency>;

/** Waits until the agency answers. */
export const agencyIsReady = (agency: Agency, port: number) =>
  answers(`http://127.0.0.1:${port}/outbox`, () => hasEnded(agency));

/** How people get in; the accounts belong to the agency's demo data. */
export const howToSignIn = (agencyPort: number) => `
  Sign in with   13800000001 (顾问一) or 13800000002 (顾问二)
  Password       demo1234, or an SMS code: it is printed here and
                 stands at http://127.0.0.1:${agencyPort}/outbox
  Refused        13900000001, same password: an account of another organisation
`;
