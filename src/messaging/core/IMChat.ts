import type { ChatMessage, ChatSendState, IMNr } from './records';
import { observableAsWhole } from './observableAsWhole';

interface Fields {
  /** The server's number; none while an own chat is under way, and on what only shows here. */
  messageId?: string;
  chatMessage: ChatMessage;
  chatTime: string;
  faceUrlPath: string;
  name: string;
  /** Who wrote it. */
  peer: IMNr;
  source: string;
  isSelf: boolean;
  /** Only on own chats. */
  sendState?: ChatSendState;
  sendError?: string;
}

let count = 0;

/** One chat in a conversation. */
export class IMChat extends observableAsWhole<Fields>(() => ({
  messageId: undefined,
  chatMessage: {},
  chatTime: '',
  faceUrlPath: '',
  name: '',
  peer: '',
  source: '',
  isSelf: false,
  sendState: undefined,
  sendError: undefined,
})) {
  /** Somebody else's that was open here. */
  isRead = false;
  /** An own chat that goes out by itself as soon as the hub is in reach. */
  isWaiting = false;
  /** The hub was asked to take it, and its answer was lost: the history tells whether it has it. */
  isDoubtful = false;
  /** The server's newest chat when an own one was written: those before cannot be this one. */
  after?: string;
  /** The name under which an own chat is kept until the server has it. */
  keptAs?: string;

  constructor(
    fields: Partial<Fields> = {},
    /** Names its row in a list, whatever the server calls it. */
    readonly key = String(count++),
  ) {
    super();
    Object.assign(this, fields);
  }

  /** The row with a time above the chats that follow it. */
  static createTimeline(time: string) {
    const chatMessage = { MessageType: 'Timeline', TimelineContent: { Timeline: time } };
    return new IMChat({ chatTime: time, chatMessage }, `time ${time}`);
  }
}
