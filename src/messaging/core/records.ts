import {
  anyOf,
  flag,
  listOf,
  listOrNone,
  number,
  oneOf,
  or,
  record,
  text,
  textOrNumber,
  type Shape,
  type Shaped,
} from '@/net/shapes';

/** Digits that name a user or a group on the messaging server. */
export type IMNr = string;
const nr: Shape<IMNr> = (value) => textOrNumber(value) || undefined;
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

const Article = record({}, { Title: text, PicUrl: text, Url: text });
export type Article = Shaped<typeof Article>;

/** The content of a chat: `MessageType` says which field is there. Others may send what they like. */
export const ChatMessage = record(
  {},
  {
    MessageType: text,
    TextContent: record({}, { Content: text }),
    HtmlContent: record({}, { Content: text }),
    ImageContent: record({}, { Url: text, Width: number, Height: number }),
    EmojiContent: record({}, { Url: text }),
    NewsContent: record({}, { Articles: listOf(Article) }),
    TemplateContent: record(
      {},
      {
        Title: text,
        DateTime: text,
        /** Text with parameter names between "{{" and "}}". */
        Template: text,
        Parameters: listOf(record({ Name: textOrNumber }, { Value: textOrNumber, Color: text })),
        Url: text,
      },
    ),
    /** The duration in seconds. */
    VoiceContent: record({}, { Url: text, Duration: number }),
    VideoContent: record({}, { Url: text, PicUrl: text }),
    ShareContent: record({}, { Desc: text, Title: text, PicUrl: text, Url: text }),
    NotifyContent: record({}, { Notify: text }),
  },
);
export type ChatMessage = Shaped<typeof ChatMessage> & {
  /** Made here for the rows that show a time; never sent. */
  TimelineContent?: { Timeline: string };
};
export type ShareContent = NonNullable<ChatMessage['ShareContent']>;

const ConversationType = or(oneOf('C2C', 'Group'), 'C2C');

export const IMMessage = record(
  {
    /** The other side as the receiver sees it: the other user, or the group. */
    Peer: nr,
    ConversationType,
    MessageId: or(textOrNumber, ''),
    Sender: or(nr, ''),
    CreateTime: or(text, ''),
    ChatMessage: or(ChatMessage, {}),
  },
  { Source: text },
);
export type IMMessage = Shaped<typeof IMMessage>;

const aboutUser = {
  Name: text,
  /** The name in Latin letters. */
  Pinyin: text,
  FaceUrlPath: text,
  Phone: textOrNumber,
  Email: text,
  UserCode: textOrNumber,
  /** "INCU" marks the agency's own staff. */
  RoleType: text,
  CustomerService: record({}, { WorkPhone: textOrNumber, WorkTel: textOrNumber }),
};
export const IMUser = record({ IMNr: nr }, aboutUser);
export type IMUser = Shaped<typeof IMUser>;

export const IMGroup = record(
  { IMNr: nr },
  {
    Name: text,
    Intro: text,
    FaceUrlPath: text,
    Owner: nr,
    /** Those that were picked here carry all fields of a user. */
    Members: listOf(IMUser),
    MemberCount: number,
  },
);
export type IMGroup = Shaped<typeof IMGroup>;
export type IMGroupMember = IMUser;

export const IMUserTag = record({
  ID: number,
  Name: or(text, ''),
  Members: listOrNone(IMUser),
});
export type IMUserTag = Shaped<typeof IMUserTag>;
export type EditedUserTag = Partial<IMUserTag>;

/** The adviser's customers. */
export const IMGuestGroup = record(
  {},
  { ServiceList: listOf(IMUser), SalesList: listOf(IMUser), RecentlyList: listOf(IMUser) },
);
export type IMGuestGroup = Shaped<typeof IMGuestGroup>;

export const IMOrganization = record(
  {
    Code: textOrNumber,
    /** "Company", "Department" or another kind. */
    ScopeTypeID: or(text, ''),
    Name: or(text, ''),
  },
  {
    /** Empty at the top. */
    ParentCode: textOrNumber,
    /** How many people belong to it. */
    Qty: number,
  },
);
export type IMOrganization = Shaped<typeof IMOrganization>;

export const IMEmployee = record({ IMNr: nr }, { ...aboutUser, UserLogo: text, TeamName: text });
export type IMEmployee = Shaped<typeof IMEmployee>;

/** Paths on the resource host. */
export const IMEmojiPack = record({
  ImgPath: text,
  Emojis: listOrNone(record({ ImgPath: text })),
});
export type IMEmojiPack = Shaped<typeof IMEmojiPack>;

export const IMConversationSummary = record(
  { ConversationType, Peer: nr },
  { LastTime: text, ChatMessage, UserUnreadCount: number },
);
export type IMConversationSummary = Shaped<typeof IMConversationSummary>;

export const IMContactList = record(
  {},
  { Groups: listOf(IMGroup), Users: listOf(record({ User: IMUser })) },
);

export const IMFutureFriendSummary = record(
  { User: IMUser },
  { Wording: text, CreateTime: text, IsSettled: flag },
);

const aboutFriend = record({ UserIMNr: nr });

/** A change among the user's friends. */
export const IMSNSNotice = anyOf(
  record({ NotifyType: oneOf('AddFriend'), AddFriendContent: aboutFriend }),
  record({ NotifyType: oneOf('DelFriend'), DelFriendContent: aboutFriend }),
  record(
    {
      NotifyType: oneOf('AddFriendReq'),
      AddFriendReqContent: record({ UserIMNr: nr }, { Wording: text }),
    },
    { CreateTime: text },
  ),
  record({ NotifyType: oneOf('DelFriendReq'), DelFriendReqContent: aboutFriend }),
);
export type IMSNSNotice = Shaped<typeof IMSNSNotice>;

/** A change of one of the user's groups. */
export const IMGroupNotice = anyOf(
  record({ NotifyType: oneOf('GroupAdd'), GroupAddContent: record({ Group: IMGroup }) }),
  record({
    NotifyType: oneOf('GroupDelete'),
    GroupDeleteContent: record({ GroupIMNr: nr }, { OpUserIMNr: nr }),
  }),
  record({ NotifyType: oneOf('GroupUpdate'), GroupUpdateContent: record({ Group: IMGroup }) }),
  record({
    NotifyType: oneOf('MemberQuit'),
    MemberQuitContent: record({ GroupIMNr: nr, UserIMNrs: listOf(nr) }),
  }),
  record({
    NotifyType: oneOf('MemberJoin'),
    MemberJoinContent: record({ GroupIMNr: nr, Members: listOf(IMUser) }),
  }),
);
export type IMGroupNotice = Shaped<typeof IMGroupNotice>;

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

/** A number as text, whichever way a page's address has it. */
export const nrOf = (given: IMNr | number | undefined) =>
  given === undefined ? '' : String(given);
