import { log } from '@/platform/log';
import { MyNativeModule } from '@/platform/native';

/** Push messages are the phone's own affair. It may never answer, so nobody waits for it. */
const ask = (answer: Promise<unknown> | undefined) =>
  void answer?.catch((error: unknown) => log.debug('Push messages', error));

/** Has the phone show what is written to this user while the app is closed. */
export const startPush = (tags: string[], alias: string) =>
  ask(MyNativeModule.setTagsWithAlias?.(tags, alias));

export function stopPush() {
  ask(MyNativeModule.deleteAlias?.());
  ask(MyNativeModule.cleanTags?.());
}
