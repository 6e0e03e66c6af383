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
import { observableAsWhole } from './observableAsWhole';

const MINUTE_MS = 60_000;
/** Whole minutes that chats may lie apart before the time shows again. */
const QUIET_MINUTES = 5;

interface Fields {
  displayName: string;
  faceUrlPath: string;
  /** The faces of the first four members. */
  groupFaceUrlPaths: readonly string[];
  lastTime: string;
  chatMessage: ChatMessage;
  unreadMessageCount: number;
  /** Oldest first. */
  chatList: readonly IMChat[];
  /** The same with rows for the time between them. */
  chatListDisplay: readonly IMChat[];
  historyLoadState: HistoryLoadState;
  targetUser: Partial<IMUser>;
  targetGroup: Partial<IMGroup>;
  isSticky: boolean;
  /** Milliseconds since 1970 at which it was put on top; else 0. */
  stickyTime: number;
  isBlock: boolean;
  /** The user is no longer in this group: he can read, but not write. */
  isOver: boolean;
}

/** What was written here carries this device's clock. */
const hasServerTime = ({ sendState }: IMChat) => sendState === undefined;

/** Where a chat belongs: behind all others, unless it came late. */
export function placeOf(chat: IMChat, chats: readonly IMChat[]) {
  const time = timeOf(chat.chatTime);
  const isNewer = (other?: IMChat) =>
    !!other && hasServerTime(other) && timeOf(other.chatTime) > time;
  const isLate = hasServerTime(chat) && isNewer(chats.findLast(hasServerTime));
  return isLate ? chats.findIndex(isNewer) : chats.length;
}

/** The user's side of a chat with one person or a group. */
export class IMConversation extends observableAsWhole<Fields>(() => ({
  displayName: '',
  faceUrlPath: '',
  groupFaceUrlPaths: [],
  lastTime: new Date().toISOString(),
  chatMessage: {},
  unreadMessageCount: 0,
  chatList: [],
  chatListDisplay: [],
  historyLoadState: HistoryLoadState.ready,
  targetUser: {},
  targetGroup: {},
  isSticky: false,
  stickyTime: 0,
  isBlock: false,
  isOver: false,
})) {
  /** What stands in the input; nothing before the conversation was first opened. */
  draft?: string;
  /** The server's time of the last chat. Own chats have none: they carry this device's clock. */
  _lastServerTime = 0;
  /** Chats up to this time were in the unread count that the server gave at the start. */
  _countedUntil = 0;
  /** The server knows that chats up to this time were read. */
  _readUntil = 0;
  /** What was read here after the server was last asked for its count. */
  _readSince?: 'all' | 'some';
  /** After a cut: the newest chat that was known then, or an empty text. What followed may be missing. */
  _knownUntil?: string;
  /** Counts how often chats may have been missed. */
  _cuts = 0;
  /** When the other side was last looked up, or will be next. */
  _renewedAt = 0;
  /** Whether the first words of a customer were sent. */
  isSendWelcome?: true;
  private shownTime?: number;

  constructor(
    readonly conversationType: IMConversationType = 'C2C',
    readonly peer: IMNr = '',
    /** Whose side it is. */
    readonly owner: IMNr = '',
  ) {
    super();
  }

  /** The number of the newest chat that the server has told of. */
  get newestId() {
    return this.chatList.findLast(({ messageId }) => messageId !== undefined)?.messageId;
  }

  /** Whether the latest chats are here, all that the server has. */
  get isUpToDate() {
    return this.historyLoadState === HistoryLoadState.loaded && this._knownUntil === undefined;
  }

  /** The server's count of unread chats up to a time. What was read here since is not undone by it. */
  takeCount(count: number, until: number) {
    const isOld = this._readSince === 'all';
    this._countedUntil = isOld ? 0 : until;
    this.unreadMessageCount = isOld ? 0 : count;
    if (!count) this._readUntil = until;
  }

  /** By the server's number. */
  findChat(id: string) {
    return this.chatList.findLast(({ messageId }) => messageId === id);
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
    this.chatList = [...this.chatList, chat];
    this.chatListDisplay = [...this.chatListDisplay, ...this.withTime(chat)];
  }

  /** For a chat that the hub brings: after a cut, older ones may follow newer ones. */
  insert(chat: IMChat) {
    const { chatList } = this;
    const place = placeOf(chat, chatList);
    if (place === chatList.length) this.append(chat);
    else this.arrange([...chatList.slice(0, place), chat, ...chatList.slice(place)]);
  }

  /** Gives an own chat its number. The hub or a history may have brought it before. */
  identify(chat: IMChat, messageId: string) {
    const double = this.findChat(messageId);
    if (double && double !== chat) this.remove(double);
    chat.messageId = messageId;
  }

  /** The time above it stays. */
  remove(chat: IMChat) {
    const isOther = (other: IMChat) => other !== chat;
    this.chatList = this.chatList.filter(isOther);
    this.chatListDisplay = this.chatListDisplay.filter(isOther);
  }

  /** Takes the chats in a new order; the times between them follow it. */
  arrange(chats: IMChat[]) {
    this.shownTime = undefined;
    this.chatList = chats;
    this.chatListDisplay = chats.flatMap((chat) => this.withTime(chat));
  }

  private withTime(chat: IMChat) {
    const time = timeOf(chat.chatTime);
    const last = this.shownTime;
    const minutes = last === undefined ? Infinity : Math.trunc((time - last) / MINUTE_MS);
    if (!time || minutes <= QUIET_MINUTES) return [chat];
    this.shownTime = time;
    return [IMChat.createTimeline(chat.chatTime), chat];
  }
}
