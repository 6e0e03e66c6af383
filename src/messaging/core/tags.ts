import type { IMClient } from './IMClient';
import type { IMUserTag } from './records';

export function prepareUserTags(client: IMClient): Promise<void> {
  throw new Error('prepareUserTags is not written yet');
}
export function selectUserTag(client: IMClient, id?: number): IMUserTag | undefined {
  throw new Error('selectUserTag is not written yet');
}
export function unselectUserTag(client: IMClient): void {
  throw new Error('unselectUserTag is not written yet');
}
