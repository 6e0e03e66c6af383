import { createDecipheriv } from 'node:crypto';
import { findMethod, type Methods } from '../method';
import { refuse } from '../refusal';
import { parse } from './rest';
import { frameworkError, type Gateway } from './serve';

/** Undoes AES-128-CBC with PKCS#7 padding and a zero vector, wrapped in Base64. */
export function decipher(body: string, key: string): string {
  if (!/^[A-Za-z0-9+/]+={0,2}$/.test(body) || body.length % 4) refuse('请求体不是 Base64');
  try {
    const cipher = createDecipheriv('aes-128-cbc', Buffer.from(key), Buffer.alloc(16));
    const bytes = Buffer.concat([cipher.update(body, 'base64'), cipher.final()]);
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return refuse('请求体无法解密');
  }
}

/** A program that asks under a name and a key of its own, and what it may ask for. */
interface Application {
  bodyKey: string;
  namespaces: Record<string, Methods>;
}

/** The encrypted-JSON gateway: the answer's fields stand at the top level, without a `Code`. */
export const serviceGateway = (applications: Record<string, Application>): Gateway => ({
  name: 'service',
  async read(request, call) {
    call.method = request.req.query('method') ?? refuse('请求缺少 method');
    call.application = request.req.query('app_key') ?? '';
    const { bodyKey } = applications[call.application] ?? refuse('app_key 无效');
    call.args = parse(decipher(await request.req.text(), bodyKey));
  },
  run({ application, method, args }, sandbox) {
    const { namespaces } = applications[application!]!;
    return findMethod(namespaces, 'service', method).answer(args, sandbox);
  },
  accept: (result, request) => request.json(result ?? {}),
  refuse: ({ Msg, extra }, status, request) => request.json({ Code: -1, Msg, ...extra }, status),
  crash: frameworkError,
});
