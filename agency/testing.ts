import { createCipheriv } from 'node:crypto';
import { gunzipSync } from 'node:zlib';
import { openSandbox } from './client';
import { signature } from './gateways/rest';
import { startAgency } from './server';
import { demoSettings } from './settings';

type Answer = Record<string, unknown>;

const { restAppKey, restSecret, serviceAppId, bodyKey, ...settings } = demoSettings();
const app = [serviceAppId, bodyKey] as const;
/** The messaging client asks the service gateway under a key of its own. */
export const messagingApp = [settings.messagingAppKey, settings.messagingSecret] as const;

const envelope = (serving: string, args: string) =>
  `<Root><UId></UId><Pwd></Pwd><Method>invokeandreply</Method><ServingName>${serving}</ServingName>` +
  `<Args>${args.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</Args><Timeout>5000</Timeout>` +
  '<ClientIP></ClientIP></Root>';

/** An agency on free ports, with callers that speak to it as the app does. */
export async function startTestAgency() {
  const agency = await startAgency({ port: 0 });
  const control = openSandbox(agency.url);
  const post = (path: string, body: string | FormData, init?: RequestInit) =>
    fetch(agency.url + path, { method: 'POST', body, headers: control.headers, ...init });
  const answer = async (response: Promise<Response>) => (await response).json() as Promise<Answer>;

  const signed = (fields: Record<string, string>) => {
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) form.append(name, value);
    return answer(post('/rest', form));
  };
  return {
    ...agency,
    control,
    post,
    /** Sends these six fields as they are. */
    signed,
    rest: (method: string, args: unknown) => {
      const timestamp = '2021-03-05 09:07:03';
      const parameter = JSON.stringify(args);
      const sign = signature(restSecret, [restAppKey, method, 'JSON', timestamp, parameter]);
      const fields = { app_key: restAppKey, method, format: 'JSON', timestamp, parameter, sign };
      return signed(fields);
    },
    service: (method: string, args: unknown, init?: RequestInit, [id, key] = app) => {
      const cipher = createCipheriv('aes-128-cbc', key, Buffer.alloc(16));
      const body = cipher.update(JSON.stringify(args), 'utf8', 'base64') + cipher.final('base64');
      return answer(post(`/servings/?app_key=${id}&method=${method}`, body, init));
    },
    /** Texts come as they are, records as they were before they were packed. */
    xml: async (serving: string, args: unknown) => {
      const response = await post('/', envelope(serving, JSON.stringify(args)));
      const text = await response.text();
      return text.startsWith('H4sI')
        ? (JSON.parse(gunzipSync(Buffer.from(text, 'base64')).toString()) as unknown)
        : text;
    },
  };
}

/** For all tests of a file: the agency is there when the first of them runs. */
export function testAgency() {
  const agency = {} as Awaited<ReturnType<typeof startTestAgency>>;
  beforeAll(async () => void Object.assign(agency, await startTestAgency()));
  afterAll(() => agency.close());
  return agency;
}

/** The same for unit tests of the app: these settings lead there, and faults end with each test. */
export function agencyFor(settings: object) {
  const agency = testAgency();
  const send = globalThis.fetch;
  beforeAll(() => {
    Object.assign(settings, demoSettings(agency.port));
    // Puts the app's requests into this test's sandbox, where its faults are.
    jest.spyOn(globalThis, 'fetch').mockImplementation((address, init) => {
      const headers = new Headers(init?.headers);
      headers.set('x-sandbox', agency.control.headers['x-sandbox']);
      return send(address, { ...init, headers });
    });
    jest.spyOn(console, 'debug').mockImplementation(() => {});
  });
  afterEach(() => agency.control.clearFaults());
  return agency;
}
