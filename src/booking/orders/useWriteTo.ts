import { useEffect } from 'react';
import { useAsk } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { useOpen, type Navigator } from '@/navigation';
import { session } from '@/net/session';
import { whenIdle } from '@/platform/whenIdle';
import { chatNumberOf, forgetChatNumber } from './list/chatNumbers';

/**
 * Opens the chat with somebody, or tells by `nobody` that he has none. Nothing for oneself: nobody
 * writes to himself.
 */
export function useWriteTo(navigator: Navigator, UserCode: string | undefined, nobody: string) {
  const open = useOpen(navigator);
  const ask = useAsk();
  const other = UserCode === session.userCode ? undefined : UserCode;
  useEffect(() => {
    // What is on the page comes first. A failure is told to those who want to write.
    if (other) void whenIdle().then(() => chatNumberOf(other).catch(() => undefined));
  }, [other]);
  if (!other) return undefined;
  return () =>
    void ask(
      async () => ({ peer: await chatNumberOf(other) }),
      ({ peer }) => {
        if (peer) return open('ChatScreen', { conversationType: 'C2C', peer });
        forgetChatNumber(other);
        Toast.info(nobody);
      },
    );
}
