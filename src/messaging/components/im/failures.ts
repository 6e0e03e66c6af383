import { refusalOf } from '../../../components/GuardedCall';
import { imClient } from '../../core';
import { IMServerError } from '../../core/IMServingClient';
import { ConnectionState } from '../../core/records';

export const OFFLINE = '无法连接到网络';

/** What to tell the user when the server did not answer a query: its reason, if it gave one. */
export function loadFailure(error: unknown) {
  const record = error instanceof IMServerError ? error.record : undefined;
  return refusalOf(record ?? {}) || OFFLINE;
}

/** The same for what the hub was to do. It refuses in words for the user; no connection has none. */
export const hubFailure = (error: unknown) =>
  imClient.connectionState === ConnectionState.connected ? (error as Error).message : OFFLINE;
