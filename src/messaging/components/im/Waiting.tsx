import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { LoadError } from '../../../components/LoadError';
import { Chat } from '../../Chat';
import { imClient } from '../../core';
import { ConversationsLoadState } from '../../core/records';
import { AtActivityIndicator } from '..';
import { OFFLINE } from './failures';

interface Props {
  /** Why there will be nothing to show, unless the user tries again. */
  failure?: string;
  onRetry: () => void;
}

/** Stands where something is still to come. */
export const Waiting = ({ failure, onRetry }: Props) =>
  failure ? (
    <LoadError message={failure} onRetry={onRetry} />
  ) : (
    <AtActivityIndicator content="加载中..." top={100} />
  );

/**
 * Draws a view once the client has the user's data. Until then its lists are empty, which must not
 * look as if the user had no contacts.
 */
export const WhenStarted = observer(({ children }: { children: ReactNode }) => {
  if (imClient.conversationsLoaded === ConversationsLoadState.loaded) return children;
  return (
    <Waiting
      failure={imClient.startError && OFFLINE}
      onRetry={() => {
        void Chat.retry();
      }}
    />
  );
});
