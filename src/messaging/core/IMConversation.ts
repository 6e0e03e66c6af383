import { makeAutoObservable, observableRef, observableShallow } from 'mobx';
import { IMChat } from './IMChat';
import { imDisplayFormat } from './imDisplayFormat';
import {
  HistoryLoadState,
  nrOf,
  type ChatMessage,
  type IMConversationType,
  type IMGroup,
  type IMNr,
  type IMUser,
} from './records';
import { timeOf } from './times';

const MINUTE_MS = 60_000;
/** Whole minutes that chats may lie apart before the time shows again. */
const QUIET_MINUTES = 5;

/** The user's side of a chat with one person or a group. */
export class IMConversation {
  displayName = '';
  faceUrlPath = '';
  /** The faces of the first four members. */
  groupFaceUrlPaths: string[] = [];
  lastTime = new Date().toISOString();
  chatMessage: ChatMessage = {};
  unreadMessageCount = 0;
  /** Oldest first. */
  chatList: IMChat[] = [];
  /** The same with rows for the time between them. */
  chatListDisplay: IMChat[] = [];
  historyLoadState = HistoryLoadState.ready;
  targetUser: Partial<IMUser> = {};
  targetGroup: Partial<IMGroup> = {};
  isSticky = false;
  /** Milliseconds since 1970 at which it was put on top; else 0. */
  stickyTime = 0;
  isBlock = false;

  /** The server's time of the last chat. Own chats have none: they carry this device's clock. */
  _lastServerTime = 0;
  /** Chats up to this time were in the unread count that the server gave at the start. */
  _countedUntil = 0;
  /** The chats of the last history: the hub may bring one of them once more. */
  _historyIds?: Set<string>;
  /** After a cut: the newest chat that was known then, or an empty text. What followed may be missing. */
  _knownUntil?: string;
  /** Whether the first words of a customer were sent. */
  isSendWelcome?: true;
  private _shownTime?: number;

  constructor(
    readonly conversationType: IMConversationType = 'C2C',
    readonly peer: IMNr = '',
  ) {
    makeAutoObservable<this, '_shownTime'>(this, {
      conversationType: false,
      peer: false,
      chatMessage: observableRef,
      chatList: observableShallow,
      chatListDisplay: observableShallow,
      groupFaceUrlPaths: observableRef,
      targetUser: observableRef,
      targetGroup: observableRef,
      _lastServerTime: false,
      _countedUntil: false,
      _historyIds: false,
      _knownUntil: false,
      isSendWelcome: false,
      _shownTime: false,
    });
  }

  /** Shows the name and the faces that the other side has now. */
  refresh() {
    if (this.conversationType === 'C2C') {
      this.displayName = this.targetUser.Name || nrOf(this.targetUser.IMNr) || this.peer;
      this.faceUrlPath = this.targetUser.FaceUrlPath ?? '';
      this.groupFaceUrlPaths = [];
      return;
    }
    this.displayName = imDisplayFormat.getGroupName(this.targetGroup) || this.peer;
    this.faceUrlPath = this.targetGroup.FaceUrlPath ?? '';
    const members = this.targetGroup.Members ?? [];
    this.groupFaceUrlPaths = members.slice(0, 4).map((member) => member.FaceUrlPath ?? '');
  }

  /** The newest chat by the server's clock decides what the list of conversations shows. */
  noteLast(time: string, message: ChatMessage) {
    const serverTime = timeOf(time);
    if (serverTime < this._lastServerTime) return;
    this._lastServerTime = serverTime;
    this.lastTime = time;
    this.chatMessage = message;
  }

  append(chat: IMChat) {
    this.chatList.push(chat);
    this.show(chat);
  }

  /** The time above it stays. */
  remove(chat: IMChat) {
    const others = (list: IMChat[]) => list.filter((other) => other !== chat);
    this.chatList = others(this.chatList);
    this.chatListDisplay = others(this.chatListDisplay);
  }

  /** Takes the chats in a new order; the times between them follow it. */
  arrange(chats: IMChat[]) {
    this.chatList = chats;
    this.chatListDisplay = [];
    this._shownTime = undefined;
    for (const chat of chats) this.show(chat);
  }

  private show(chat: IMChat) {
    const time = timeOf(chat.chatTime);
    const last = this._shownTime;
    if (last === undefined || Math.trunc((time - last) / MINUTE_MS) > QUIET_MINUTES) {
      this._shownTime = time;
      this.chatListDisplay.push(IMChat.createTimeline(chat.chatTime));
    }
    this.chatListDisplay.push(chat);
  }
}
