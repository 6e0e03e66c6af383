/*
 * Examples for the conversation list and the small parts around it. `conversation` builds one
 * record, `typical` and `many` build lists of them, and `show` writes a list into the shared
 * imClient together with a load and connection state. ChatList gets no data as props here, so the
 * client is the only way in for it. The remaining examples are drawn from fixed props.
 */
import { runInAction } from 'mobx';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Example } from '@/components/dev/Examples';
import { StateButtons } from '@/components/dev/StateButtons';
import { settings } from '@/settings';
import { AntResult, AtActivityIndicator, Badge, ImKitNavbar, TabButton } from '../components';
import { Avatar, ChatList } from '../components/im';
import { imClient, IMConversation } from '../core';
import { ConnectionState, ConversationsLoadState, type ChatMessage } from '../core/records';
import { NotLoggedInCard } from '../NotLoggedInCard';

const Line = ({ children }: { children: ReactNode }) => <View style={styles.line}>{children}</View>;

const Counted = ({ text }: { text: number | string }) => (
  <Badge text={text} textViewStyle={{ top: -8, right: -4 }}>
    <Avatar />
  </Badge>
);

const Tabs = () => {
  const [current, setCurrent] = useState(0);
  const tabTitles = ['服务客户', '销售客户', '最近联系'];
  return <TabButton tabTitles={tabTitles} current={current} onClick={setCurrent} />;
};

const MINUTE_MS = 60_000;
const DAY_MS = 1440 * MINUTE_MS;

/**
 * The two omitted fields are set by the constructor. The rest is assigned over the finished
 * object, where they could otherwise contradict it.
 */
type Fields = Partial<Omit<IMConversation, 'peer' | 'conversationType'>>;

/**
 * A plain string becomes a text message; other kinds pass a whole ChatMessage. The presence of
 * groupFaceUrlPaths, even as an empty array, makes the conversation a Group, else it is C2C.
 * `fields` is assigned last and so wins over the message and the time.
 */
function conversation(peer: string, agoMs: number, content: string | ChatMessage, fields: Fields) {
  const made = new IMConversation(fields.groupFaceUrlPaths ? 'Group' : 'C2C', peer);
  const chatMessage =
    typeof content === 'string'
      ? { MessageType: 'Text', TextContent: { Content: content } }
      : content;
  // Ages count back from the moment of the call: 3 * MINUTE_MS at 12:00 gives 11:57, written as an
  // ISO string in UTC.
  const lastTime = new Date(Date.now() - agoMs).toISOString();
  return Object.assign(made, { chatMessage, lastTime }, fields);
}

/**
 * A function and not a constant, so the ages are right whenever a state is chosen. They run from
 * now back to 700 days, and the messages go from text to image, voice, share, HTML and a type
 * named Hologram. The second row is older than the first but sticky.
 */
const typical = () => [
  conversation('10001', 0, '您好，请问下周三去东京的机票还有吗？两个人，最好是上午的航班', {
    displayName: '王小明',
    unreadMessageCount: 3,
  }),
  conversation('1002', 3 * MINUTE_MS, '收到', {
    displayName: '方志远',
    isSticky: true,
    stickyTime: 1,
  }),
  conversation(
    '20001',
    50 * MINUTE_MS,
    { MessageType: 'Image' },
    {
      displayName: '张三、李四、王五、赵六',
      groupFaceUrlPaths: ['', '', ''],
      unreadMessageCount: 128,
      isBlock: true,
    },
  ),
  conversation(
    '10002',
    DAY_MS,
    { MessageType: 'Voice' },
    { displayName: 'Alexandria Featherstone' },
  ),
  conversation(
    '10003',
    3 * DAY_MS,
    { MessageType: 'Share', ShareContent: { Title: '云南六日游' } },
    { displayName: '欧阳锋', isBlock: true },
  ),
  conversation(
    '100',
    40 * DAY_MS,
    { MessageType: 'Html', HtmlContent: { Content: '<div>欢迎 <b>您</b></div>' } },
    { displayName: '系统消息' },
  ),
  conversation(
    '1003',
    700 * DAY_MS,
    { MessageType: 'Hologram' },
    { displayName: '一位名字很长的顾问' },
  ),
];

/**
 * The age grows by a minute per row, so the list is already newest first and its last row, index
 * 4999, is about three and a half days old. The remainder gives unread counts from 0 to 6, so one
 * row in seven has none.
 */
const many = () =>
  Array.from({ length: 5000 }, (_, index) =>
    conversation(
      String(10_000 + index),
      index * MINUTE_MS,
      `第 ${index + 1} 个会话的最后一条消息`,
      {
        displayName: `客户${index + 1}`,
        unreadMessageCount: index % 7,
      },
    ),
  );

const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;

/** Puts the client into a state that else takes a server. */
function show(
  conversationList: IMConversation[] | undefined,
  state: Partial<typeof imClient> = {},
) {
  // An undefined list and an empty one differ: undefined gives `ready` with no rows, while []
  // gives `loaded` with no rows.
  const { ready, loaded } = ConversationsLoadState;
  imClient.config ??= { imUrl, xserverUrl, imResUrl, faceUrl };
  // One action, so the list never redraws between two of these fields. startError is reset each
  // time, or the error of the failure state would linger in the next one. `state` is spread last
  // so that it can replace these defaults.
  runInAction(() =>
    Object.assign(imClient, {
      conversationsLoaded: conversationList ? loaded : ready,
      conversationList: conversationList ?? [],
      connectionState: ConnectionState.connected,
      startError: undefined,
      ...state,
    }),
  );
}

const states = {
  会话: () => show(typical()),
  断线: () => show(typical(), { connectionState: ConnectionState.reconnecting }),
  五千: () => show(many()),
  空: () => show([]),
  加载: () => show(undefined),
  // No list, as in the loading state; only the lost connection and the error set the two apart.
  失败: () =>
    show(undefined, {
      connectionState: ConnectionState.disconnected,
      startError: new Error('No network'),
    }),
};

const Conversations = () => {
  // No list is mounted before a choice. The state's name is the key below, so a new choice mounts
  // a new ChatList instead of updating the old one.
  const [shown, setShown] = useState<keyof typeof states>();
  return (
    <>
      <StateButtons states={states} onChoose={setShown} />
      {shown && (
        <View style={styles.screen}>
          <ChatList key={shown} />
        </View>
      )}
    </>
  );
};

export const messaging: Example[] = [
  { title: '会话列表的各种状态', Example: Conversations },
  {
    title: 'Badge',
    // The counts cover zero and both sides of the step from two digits to three. They serve as
    // keys too, so they must differ.
    Example: () => (
      <Line>
        {[0, 3, 99, 100].map((text) => (
          <Counted key={text} text={text} />
        ))}
        <Badge dot text={1}>
          <Avatar />
        </Badge>
        <Badge dot size="large" text={1}>
          <Avatar />
        </Badge>
        <Badge corner text={5}>
          <View style={styles.card} />
        </Badge>
      </Line>
    ),
  },
  {
    title: 'Avatar：单人，一至五人的群，没有成员的群',
    // A count of 0 gives an empty array, which is still a group but has no faces to lay out. The
    // counts are also the keys and must stay distinct.
    Example: () => (
      <Line>
        <Avatar />
        {[1, 2, 3, 4, 5, 0].map((count) => (
          <Avatar
            key={count}
            conversationType="Group"
            groupFaceUrlPaths={Array.from({ length: count }, () => '')}
          />
        ))}
      </Line>
    ),
  },
  { title: 'TabButton', Example: Tabs },
  { title: 'ImKitNavbar', Example: () => <ImKitNavbar title="聊天" rightFirstIcon="0xe68a" /> },
  { title: 'AtActivityIndicator', Example: () => <AtActivityIndicator content="加载中..." /> },
  ...[1, 2, 4, 5].map((imgType) => ({
    title: `AntResult ${imgType}`,
    // Each pass of map has its own imgType, which this component keeps, so it can be drawn later
    // without props.
    Example: () => <AntResult imgType={imgType} top={40} title="标题" message="说明文字" />,
  })),
  { title: 'AntResult noData', Example: () => <AntResult noData /> },
  {
    title: '尚未登录',
    Example: () => (
      <View style={styles.screen}>
        <NotLoggedInCard />
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  line: { padding: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 14, backgroundColor: '#fff' },
  screen: { height: 600 },
  card: { width: 100, height: 70, backgroundColor: '#eee' },
});
