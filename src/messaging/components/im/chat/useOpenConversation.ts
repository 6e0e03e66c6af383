import { autorun, observable, reaction, runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { usePage } from '@/navigation';
import { componentTexts } from '@/i18n/componentTexts';
import { reasonOf } from '@/net/answers';
import { useLatest } from '@/platform/useLatest';
import { imClient, type IMConversation } from '@/messaging/core';
import type { IMConversationType, IMNr } from '@/messaging/core/records';

/**
 * Opens a conversation for as long as the calling view is there. Chats may lie one over the other:
 * the one on top has its conversation selected, and each goes on with its own.
 */
export function useOpenConversation(type: IMConversationType, peer: IMNr) {
  const page = usePage();
  const [conversation, setConversation] = useState<IMConversation>();
  /** Why it did not open. */
  const [failure, setFailure] = useState<string>();
  useEffect(() => {
    if (failure) return undefined;
    const closing = new AbortController();
    const shown = observable.box<IMConversation | undefined>(undefined, { deep: false });
    const open = async () => {
      // Left or deleted meanwhile: what shows is all that there is.
      if (shown.get() && !imClient.findConversation(type, peer)) return;
      try {
        await imClient.prepare();
        const opened = await imClient.selectConversation(type, peer, closing.signal);
        if (!opened) return;
        runInAction(() => shown.set(opened));
        setConversation(opened);
      } catch (error) {
        if (!shown.get() && !closing.signal.aborted)
          setFailure(reasonOf(error) || componentTexts.state_offline);
      }
    };
    const isSelected = () => !!shown.get() && imClient.currentConversation === shown.get();
    const stop = reaction(
      () => (page?.onTop ?? true) && !isSelected(),
      (isWanted) => isWanted && void open(),
      { fireImmediately: true },
    );
    return () => {
      stop();
      closing.abort();
    };
  }, [page, type, peer, failure]);
  return { conversation, failure, retry: () => setFailure(undefined) };
}

/** Tells of a conversation and of each of its changes, also before it is open. */
export function useTold(
  type: IMConversationType,
  peer: IMNr,
  conversation?: IMConversation,
  listener?: (conversation: IMConversation) => void,
) {
  const latest = useLatest(listener);
  useEffect(
    () =>
      autorun(() => {
        const known = conversation ?? imClient.findConversation(type, peer);
        // Reading one field hears of all.
        if (known?.displayName !== undefined) latest.current?.(known);
      }),
    [type, peer, conversation, latest],
  );
}
