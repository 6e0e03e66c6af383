import type { StdioOptions } from 'node:child_process';
import { answerOf } from './ports';
import { startNode } from './processes';

/** Starts the local agency on this port and the one after it. */
export const startAgency = (port: number, stdio?: StdioOptions) =>
  startNode(['--import', 'tsx', 'agency/main.ts'], { env: { AGENCY_PORT: String(port) }, stdio });

export const agencyAnswers = (port: number) => answerOf(`http://127.0.0.1:${port}/outbox`);

/** The accounts belong to the agency's demo data. */
export const howToSignIn = (agencyPort: number) => `
  Sign in with   13800000001 (苏晓雯) or 13800000002 (方志远), who are advisers
  Password       demo1234, or an SMS code: it is printed here and
                 stands at http://127.0.0.1:${agencyPort}/outbox
  On business    13900000001 (陈立群) works for a client company: sign in as him
                 under 企业差旅 on the first page, with the same password
  Stop           Ctrl-C
`;

export const welcome = (webPort: number, agencyPort: number) =>
  `\n  Open the app   http://127.0.0.1:${webPort}/${howToSignIn(agencyPort)}`;
