/** Digits that name a user or a group on the messaging server. Servers may send them as numbers. */
export type IMNr = string;
export type IMConversationType = 'C2C' | 'Group';

export enum HistoryLoadState {
  ready = 0,
  loading = 1,
  loaded = 2,
}
export enum ConversationsLoadState {
  ready = 0,
  loading = 1,
  loaded = 2,
}
export enum ChatSendState {
  complete = 0,
  sending = 1,
  error = 2,
}
/** The hub's own numbers; there is no 3. */
export enum ConnectionState {
  connecting = 0,
  connected = 1,
  reconnecting = 2,
  disconnected = 4,
}
export type LoadState = 'ready' | 'loading' | 'loaded';

export interface Article {
  Title?: string;
  PicUrl?: string;
  Url?: string;
}
export interface ShareContent extends Article {
  Desc?: string;
}

/** The content of a chat: `MessageType` says which field is there. Others may send what they like. */
export interface ChatMessage {
  MessageType?: string;
  TextContent?: { Content?: string };
  HtmlContent?: { Content?: string };
  ImageContent?: { Url?: string; Width?: number; Height?: number };
  EmojiContent?: { Url?: string };
  NewsContent?: { Articles?: Article[] };
  TemplateContent?: {
    Title?: string;
    DateTime?: string;
    /** Text with parameter names between "{{" and "}}". */
    Template?: string;
    Parameters?: { Name: string; Value?: string; Color?: string }[];
    Url?: string;
  };
  VoiceContent?: {
    Url?: string;
    /** Seconds. */
    Duration?: number;
  };
  VideoContent?: { Url?: string; PicUrl?: string };
  ShareContent?: ShareContent;
  NotifyContent?: { Notify?: string };
  /** Made here for the rows that show a time; never sent. */
  TimelineContent?: { Timeline: string };
}

export interface IMMessage {
  MessageId: string;
  Sender: IMNr;
  /** The other side as the receiver sees it: the other user, or the group. */
  Peer: IMNr;
  ConversationType: IMConversationType;
  CreateTime: string;
  Source?: string;
  ChatMessage: ChatMessage;
}

export interface IMUser {
  IMNr: IMNr;
  Name?: string;
  /** The name in Latin letters. */
  Pinyin?: string;
  FaceUrlPath?: string;
  Phone?: string;
  Email?: string;
  UserCode?: string;
  /** "INCU" marks the agency's own staff. */
  RoleType?: string;
  CustomerService?: { WorkPhone?: string; WorkTel?: string };
}

/** Members that were picked here carry all fields of a user. */
export interface IMGroupMember extends Partial<IMUser> {
  IMNr: IMNr;
}

export interface IMGroup {
  IMNr: IMNr;
  Name?: string;
  Intro?: string;
  FaceUrlPath?: string;
  Owner?: IMNr;
  Members?: IMGroupMember[];
  MemberCount?: number;
}

export interface IMUserTag {
  ID: number;
  Name: string;
  Members: IMUser[];
}
export interface EditedUserTag {
  ID?: number;
  Name?: string;
  Members?: IMUser[];
}

/** The adviser's customers. */
export interface IMGuestGroup {
  ServiceList?: IMUser[];
  SalesList?: IMUser[];
  RecentlyList?: IMUser[];
}

export interface IMOrganization {
  Code: string;
  /** Empty at the top. */
  ParentCode?: string;
  /** "Company", "Department" or another kind. */
  ScopeTypeID: string;
  Name: string;
  /** How many people belong to it. */
  Qty?: number;
}

export interface IMEmployee extends IMUser {
  UserLogo?: string;
  TeamName?: string;
}

/** Paths on the resource host. */
export interface IMEmojiPack {
  ImgPath: string;
  Emojis: { ImgPath: string }[];
}

export interface IMConversationSummary {
  ConversationType: IMConversationType;
  Peer: IMNr;
  LastTime?: string;
  ChatMessage?: ChatMessage;
  UserUnreadCount?: number;
}

export interface IMContactList {
  Groups?: IMGroup[];
  Users?: { User?: IMUser }[];
}

export interface IMFutureFriendSummary {
  Wording?: string;
  CreateTime: string;
  User?: IMUser;
  IsSettled?: boolean;
}

/** A change among the user's friends. */
export type IMSNSNotice = { CreateTime?: string } & (
  | { NotifyType: 'AddFriend'; AddFriendContent: { UserIMNr: IMNr } }
  | { NotifyType: 'DelFriend'; DelFriendContent: { UserIMNr: IMNr } }
  | { NotifyType: 'AddFriendReq'; AddFriendReqContent: { UserIMNr: IMNr; Wording?: string } }
  | { NotifyType: 'DelFriendReq'; DelFriendReqContent: { UserIMNr: IMNr } }
);

/** A change of one of the user's groups. */
export type IMGroupNotice =
  | { NotifyType: 'GroupAdd'; GroupAddContent: { Group: IMGroup } }
  | { NotifyType: 'GroupDelete'; GroupDeleteContent: { GroupIMNr: IMNr; OpUserIMNr?: IMNr } }
  | { NotifyType: 'GroupUpdate'; GroupUpdateContent: { Group: IMGroup } }
  | { NotifyType: 'MemberQuit'; MemberQuitContent: { GroupIMNr: IMNr; UserIMNrs: IMNr[] } }
  | { NotifyType: 'MemberJoin'; MemberJoinContent: { GroupIMNr: IMNr; Members: IMGroupMember[] } };

export interface UploadedImage {
  /** Path on the resource host. */
  url: string;
  imageWidth: number;
  imageHeight: number;
  imageType?: string;
  imageFrames?: number;
  fileSize: '';
  mimetype: '';
}

/** Addresses without a closing slash. */
export interface IMClientConfig {
  imUrl: string;
  xserverUrl: string;
  imResUrl: string;
  faceUrl: string;
}

export interface IMClientEvents {
  /** The account signed in elsewhere. */
  onKickOff?: () => void;
  onUnreadMessageCountChanged?: (count: number) => void;
}

/** A number as text, whichever way it came: numbers compare by value. */
export const nrOf = (nr: IMNr | number | undefined) => (nr === undefined ? '' : String(nr));

/** The same for all numbers of a chat. */
export const withNrsAsText = (message: IMMessage): IMMessage => ({
  ...message,
  MessageId: nrOf(message.MessageId),
  Sender: nrOf(message.Sender),
  Peer: nrOf(message.Peer),
});

/** What servers lack they may send as null. Here it is absent, so that defaults hold. */
export function withoutNulls<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null) return value;
  const fields = value as Record<string, unknown>;
  for (const name of Object.keys(fields))
    if (fields[name] === null) fields[name] = undefined;
    else withoutNulls(fields[name]);
  return value;
}
