import type { IMClient } from './IMClient';

export function start(client: IMClient, token: string, source: string): Promise<void> {
  throw new Error('start is not written yet');
}
export function stop(client: IMClient): Promise<void> {
  throw new Error('stop is not written yet');
}
export function prepare(client: IMClient): Promise<void> {
  throw new Error('prepare is not written yet');
}
export function invoke<Result>(
  client: IMClient,
  method: string,
  argument?: object,
): Promise<Result> {
  throw new Error('invoke is not written yet');
}
