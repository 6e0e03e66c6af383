import { createDecipheriv } from 'node:crypto';
import { findMethod, type Methods } from '../method';
import { refuse } from '../refusal';
import { parse } from './rest';
import type { Gateway } from './serve';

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

/** The encrypted-JSON gateway: the answer's fields stand at the top level, without a `Code`. */
export const serviceGateway = (
  /** The body keys by application id. */
  keys: Record<string, string>,
  namespaces: Record<string, Methods>,
): Gateway => ({
  name: 'service',
  async read(request, call) {
    call.method = request.req.query('method') ?? refuse('请求缺少 method');
    const key = keys[request.req.query('app_key') ?? ''] ?? refuse('app_key 无效');
    call.args = parse(decipher(await request.req.text(), key));
  },
  run: (call, sandbox) => findMethod(namespaces, 'service', call.method).answer(call.args, sandbox),
  accept: (result, request) => request.json(result ?? {}),
  refuse: ({ Msg, extra }, status, request) => request.json({ Code: -1, Msg, ...extra }, status),
});
