import { refusalOf } from '../../../components/GuardedCall';
import { HubRefusal } from '../../../net/signalr/types';
import { IMServerError } from '../../core/IMServingClient';

export const OFFLINE = '无法连接到网络';

/** What to tell the user when the server did not answer a query: its reason, if it gave one. */
export function loadFailure(error: unknown) {
  const record = error instanceof IMServerError ? error.record : undefined;
  return refusalOf(record ?? {}) || OFFLINE;
}

/** The same for what the hub was to do. */
export const hubFailure = (error: unknown) =>
  error instanceof HubRefusal ? error.message : OFFLINE;
