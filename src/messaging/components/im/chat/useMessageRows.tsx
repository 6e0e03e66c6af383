/*
 * Makes the two functions by which a list of chats finds keys and draws rows. keyOf stands outside
 * the hook and is one function for good; renderRow is kept until a dependency changes.
 */
import { useCallback, type ComponentType } from 'react';
import type { IMChat } from '@/messaging/core';
import { RowGuard } from '../RowGuard';
import type { MessageProps } from './Message';

export interface MessageRowsProps extends Pick<
  MessageProps,
  'showName' | 'isPlaying' | 'onMsgContentClick' | 'onOpenUrl'
> {
  onMsgStatusClick?: (chat: IMChat) => void;
}

const keyOf = ({ key }: IMChat) => key;

/** How a list draws chats. Rows are drawn anew only when one of these properties is another one. */
export function useMessageRows(Row: ComponentType<MessageProps>, props: MessageRowsProps) {
  // Taken apart because a props object written inline is new on each draw and would be useless as
  // a dependency. Callers must keep their handlers stable for the same reason.
  const { showName, isPlaying, onMsgContentClick, onMsgStatusClick, onOpenUrl } = props;
  const renderRow = useCallback(
    (chat: IMChat) => (
      <RowGuard>
        <Row
          data={chat}
          showName={showName}
          isPlaying={isPlaying}
          onMsgContentClick={onMsgContentClick}
          onStatusClick={onMsgStatusClick}
          onOpenUrl={onOpenUrl}
        />
      </RowGuard>
    ),
    [Row, showName, isPlaying, onMsgContentClick, onMsgStatusClick, onOpenUrl],
  );
  return { keyOf, renderRow };
}
