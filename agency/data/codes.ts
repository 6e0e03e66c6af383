import { randomInt } from 'node:crypto';
import { refuse } from '../refusal';
import type { Sandbox } from '../sandbox';

const LIFETIME_MS = 5 * 60 * 1000;

/** The SMS codes on their way, by telephone number; a new one replaces the one before. */
export const codes = () => new Map<string, { code: string; expires: number }>();

/** For callers that send it themselves. */
export function makeCode(sandbox: Sandbox, phone: string, digits = 6) {
  const code = String(randomInt(10 ** digits)).padStart(digits, '0');
  sandbox.data.codes.set(phone, { code, expires: Date.now() + LIFETIME_MS });
  return code;
}

export function sendCode(sandbox: Sandbox, phone: string, digits?: number) {
  const code = makeCode(sandbox, phone, digits);
  sandbox.send(phone, `验证码 ${code}，5 分钟内有效，请勿告诉他人。`, code);
}

/** Accepts the code once, within its lifetime. */
export function acceptCode({ data }: Sandbox, phone: string, code: string) {
  const sent = data.codes.get(phone);
  if (!code) refuse('请输入验证码');
  if (!sent) return refuse('请先获取验证码');
  if (sent.expires <= Date.now()) refuse('验证码已过期，请重新获取');
  if (sent.code !== code) refuse('验证码不正确，请重新输入');
  data.codes.delete(phone);
}
