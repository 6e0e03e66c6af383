import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { componentTexts } from '@/i18n/componentTexts';
import { Waiting } from '@/components/load/Waiting';
import { StateView } from '@/components/StateView';
import { Chat } from '../../Chat';
import { imClient } from '../../core';
import { ConversationsLoadState } from '../../core/records';
import { SignedInElsewhere } from '../../core/starts';

/**
 * Draws a view once the client has the user's data. Until then its lists are empty, which must not
 * look as if the user had no contacts.
 */
export const WhenStarted = observer(({ children }: { children: ReactNode }) => {
  if (imClient.conversationsLoaded === ConversationsLoadState.loaded) return children;
  const { startError } = imClient;
  const retry = () => void Chat.retry();
  if (startError instanceof SignedInElsewhere)
    return <StateView state="empty" text={startError.reason} action="重新登录" onAction={retry} />;
  return <Waiting failure={startError && componentTexts.state_offline} onRetry={retry} />;
});
