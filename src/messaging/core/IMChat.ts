import { makeAutoObservable, observableRef } from 'mobx';
import type { ChatMessage, ChatSendState, IMNr } from './records';

let count = 0;

/** One chat in a conversation. What may change while it shows is observable. */
export class IMChat {
  /** Names its row in a list, whatever the server calls it. */
  key = String(count++);
  /** The server's number; none while an own chat is under way, and on what only shows here. */
  messageId?: string = undefined;
  chatMessage: ChatMessage = {};
  chatTime = '';
  faceUrlPath = '';
  name = '';
  /** Who wrote it. */
  peer: IMNr = '';
  source = '';
  isSelf = false;
  /** Only on own chats. */
  sendState?: ChatSendState = undefined;
  sendError?: string = undefined;

  constructor(fields: Partial<IMChat> = {}) {
    Object.assign(this, fields);
    makeAutoObservable(this, { key: false, chatMessage: observableRef });
  }

  /** The row with a time above the chats that follow it. */
  static createTimeline(time: string) {
    return new IMChat({
      key: `time ${time}`,
      chatTime: time,
      chatMessage: { MessageType: 'Timeline', TimelineContent: { Timeline: time } },
    });
  }
}
