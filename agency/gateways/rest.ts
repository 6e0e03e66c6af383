/*
 * Answers form requests that are signed with a shared secret. Reading checks the key, the
 * timestamp's shape, the signature and the format in that order, then parses the arguments;
 * running looks the method up among the namespaces. The service and XML gateways borrow the JSON
 * parser, so its refusal reaches their callers too.
 */
import { createHash } from 'node:crypto';
import { findMethod, type Methods } from '../method';
import { refuse } from '../refusal';
import { frameworkError, type Gateway } from './serve';

/**
 * This order counts twice: the signature joins the fields in it, and `read` takes its values apart
 * by position.
 */
const signed = ['app_key', 'method', 'format', 'timestamp', 'parameter'] as const;

/**
 * With secret S and values k, m, JSON, t, p it hashes
 * `Sapp_keykmethodmformatJSONtimestamptparameterpS`.
 */
export function signature(secret: string, values: readonly string[]) {
  const pairs = signed.map((name, index) => name + values[index]).join('');
  return createHash('md5')
    .update(secret + pairs + secret, 'utf8')
    .digest('hex')
    .toUpperCase();
}

/** The signed gateway: a multipart form in, {`Code`, `Msg`, `Result`} out. */
export const restGateway = (
  keys: { restAppKey: string; restSecret: string },
  namespaces: Record<string, Methods>,
): Gateway => ({
  name: 'rest',
  async read(request, call) {
    const form = await request.req.formData().catch(() => refuse('请求应为 multipart 表单'));
    const field = (name: string) => {
      const value = form.get(name);
      return typeof value === 'string' ? value : refuse(`请求缺少字段 ${name}`);
    };
    // Set before the checks, so that the log names the method of a refused request too.
    call.method = field('method');
    const values = signed.map(field);
    const [appKey, , format, timestamp, parameter] = values as [string, ...string[]];
    if (appKey !== keys.restAppKey) refuse('app_key 无效');
    if (!/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(timestamp!)) refuse('timestamp 格式不正确');
    if (field('sign') !== signature(keys.restSecret, values)) refuse('签名错误');
    if (format!.toUpperCase() !== 'JSON') refuse(`不支持的格式：${format}`);
    // A client that has no arguments signs and sends the word.
    call.args = parameter === 'undefined' ? {} : parse(parameter!);
  },
  run: (call, sandbox) => findMethod(namespaces, 'rest', call.method).answer(call.args, sandbox),
  accept: (Result, request) => request.json({ Code: 0, Msg: '', Result: Result ?? null }),
  refuse: ({ Msg, extra }, status, request) =>
    request.json({ Code: 1, Msg, Result: null, ...extra }, status),
  crash: frameworkError,
});

export function parse(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return refuse('参数不是有效的 JSON');
  }
}
