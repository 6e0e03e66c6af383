import { randomUUID } from 'node:crypto';
import type { Fault } from './faults';
import type { RequestEntry } from './requests';
import type { AppVersion, Message } from './sandbox';
import { agencyPort } from './settings';

/**
 * A test's hold on the agency. Each call opens a sandbox of its own with fresh demo data, which the
 * browser joins by a header that Playwright adds to every request:
 *
 *     const agency = openSandbox();
 *     await context.setExtraHTTPHeaders(agency.headers);
 *     await agency.fault('CRM.EmployeeGet', { kind: 'status500', times: 1 });
 *     const code = (await agency.outbox('13800000001'))[0].code;
 */
export function openSandbox(url = `http://127.0.0.1:${agencyPort}`) {
  const headers = { 'x-sandbox': randomUUID() };
  const send = async (path: string, method = 'GET', body?: unknown) => {
    const response = await fetch(url + path, { method, headers, body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`${path}: ${response.status} ${await response.text()}`);
    return response;
  };
  const read = async <T>(path: string) => (await send(path)).json() as Promise<T>;
  const only = (name: string, value = '') => `?${new URLSearchParams({ [name]: value })}`;
  return {
    headers,
    /** The newest fault that fits a call wins. */
    fault: (method: string, fault: Partial<Fault>) =>
      send('/control/faults', 'POST', { ...fault, method }),
    /** Of one method, or of all. */
    clearFaults: (method?: string) => send(`/control/faults${only('method', method)}`, 'DELETE'),
    /** What arrived, newest first. */
    requests: (method?: string) =>
      read<RequestEntry[]>(`/control/requests${only('method', method)}`),
    clearRequests: () => send('/control/requests', 'DELETE'),
    /** SMS and mails, newest first. */
    outbox: (to?: string) => read<Message[]>(`/outbox${only('to', to)}`),
    setVersion: (version: Partial<AppVersion>) => send('/control/version', 'POST', version),
  };
}
