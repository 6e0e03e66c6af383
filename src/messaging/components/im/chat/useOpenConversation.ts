import { autorun, reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { usePage } from '../../../../navigation';
import { useLatest } from '../../../../platform/useLatest';
import { imClient, type IMConversation } from '../../../core';
import { nrOf, type IMConversationType, type IMNr } from '../../../core/records';

const isOpen = (type: IMConversationType, peer: IMNr) => {
  const { currentConversation: open } = imClient;
  return open?.conversationType === type && open.peer === nrOf(peer);
};

/**
 * Opens a conversation for as long as the calling view is there. Chats may lie one over the other:
 * the one on top has its conversation selected, and each goes on with its own.
 */
export function useOpenConversation(type: IMConversationType, peer: IMNr) {
  const page = usePage();
  const [conversation, setConversation] = useState<IMConversation>();
  const [isFailed, setIsFailed] = useState(false);
  useEffect(() => {
    if (isFailed) return undefined;
    const closing = new AbortController();
    let isShown = false;
    const open = async () => {
      // Left or deleted meanwhile: what shows is all that there is.
      if (isShown && !imClient.findConversation(type, peer)) return;
      try {
        await imClient.prepare();
        const opened = await imClient.selectConversation(type, peer, closing.signal);
        if (!opened) return;
        isShown = true;
        setConversation(opened);
      } catch {
        if (!isShown && !closing.signal.aborted) setIsFailed(true);
      }
    };
    const stop = reaction(
      () => (page?.onTop ?? true) && !isOpen(type, peer),
      (isWanted) => isWanted && void open(),
      { fireImmediately: true },
    );
    return () => {
      stop();
      closing.abort();
    };
  }, [page, type, peer, isFailed]);
  return { conversation, isFailed, retry: () => setIsFailed(false) };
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
