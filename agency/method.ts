import type { Args, Check, Shape } from './fields';
import { record } from './fields';
import { refuse } from './refusal';
import type { Sandbox } from './sandbox';

export type GatewayName = 'rest' | 'service' | 'xml';

export interface Method {
  gateways: GatewayName[];
  answer: (args: unknown, sandbox: Sandbox) => unknown;
}

/** The methods of one namespace by the rest of their names: `Login.AccountLogin` in `CRM`. */
export type Methods = Record<string, Method>;

const on =
  (...gateways: GatewayName[]) =>
  <S extends Shape>(fields: S, run: (args: Args<S>, sandbox: Sandbox) => unknown): Method => {
    const check = (typeof fields === 'function' ? fields : record(fields)) as Check<Args<S>>;
    return { gateways, answer: (args, sandbox) => run(check(args, ''), sandbox) };
  };

/** Signed REST gateway: what the function gives becomes `Result`. */
export const rest = on('rest');
/** Encrypted-JSON gateway: the fields of what the function gives are the answer. */
export const service = on('service');
/** One method behind both of these. */
export const both = on('rest', 'service');
/** XML endpoints: a text is sent as it is, a record as Base64 of gzipped JSON. */
export const xml = on('xml');

const own = <T>(table: Record<string, T>, key: string) =>
  Object.hasOwn(table, key) ? table[key] : undefined;

export function findMethod(
  namespaces: Record<string, Methods>,
  gateway: GatewayName,
  name: string,
): Method {
  const point = name.indexOf('.');
  const methods = own(namespaces, name.slice(0, point));
  const method = methods && own(methods, name.slice(point + 1));
  if (!method) return refuse(`服务器没有这个方法：${name}`);
  if (!method.gateways.includes(gateway)) {
    return refuse(`方法 ${name} 不在此网关，请改用 ${method.gateways.join('、')}`);
  }
  return method;
}
