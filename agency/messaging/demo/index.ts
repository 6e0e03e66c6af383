/*
 * Puts together the state that messaging starts with: chats, groups, friendships, friend requests
 * and tags, mostly as adviser 1001 sees them. `demoChats` sends the written dialogues through
 * `talk`, which turns each line into a chat in one book and takes anything but text from the named
 * pieces. Times are reckoned back from the moment of the call, so the data looks recent whenever
 * it is built.
 */
import { isoTime, zonedTime } from '../../dates';
import { ChatBook } from '../chats';
import { befriend, type FriendRequest, type Friends } from '../friends';
import type { Group } from '../groups';
import type { Tag } from '../tags';
import { articles, everyKind, news, ticketNotice } from './everyKind';
import { longTalk } from './longTalk';
import { talk } from './talk';
import { groupTalks, talks, talksOfTwo } from './talks';

/**
 * How many of the last chats 1001 has not read, by peer. Peers that are missing here count as 0.
 */
const unread: Record<string, number> = { 10101: 2, 10104: 1 };

const notices = () => ({
  late: ticketNotice('航班时刻变更', isoTime(Date.now(), -20), {
    first: '您的客户安然的航班时刻有变，请尽快联系。',
    route: '广州 → 北京',
    start: '明天 09:25（原 07:25）',
    who: '安然',
    remark: '可免费改签一次。',
  }),
  sanya: news(articles.sanya),
  week: news(articles.fuji, articles.kyoto),
});

/** What people have written to each other until now. */
export function demoChats() {
  const book = new ChatBook();
  // One set of pieces serves all talks of two. A name used after "#" has to exist in it, since
  // `talk` takes what it finds without a check; on equal names the notices win.
  const pieces = { ...everyKind(), ...notices() };
  // For 10103 the long talk takes precedence over an entry in `talks`.
  for (const [peer, lines] of Object.entries({ ...talks, 10103: longTalk })) {
    talk(book, { user: '1001', peer, pieces, unread: { 1001: unread[peer] ?? 0 } }, lines);
  }
  // These belong to 1002, who has not read the last chat, unless he wrote it himself.
  for (const [peer, lines] of Object.entries(talksOfTwo)) {
    talk(book, { user: '1002', peer, pieces, unread: { 1002: 1 } }, lines);
  }
  // Groups get no pieces, so their lines can hold texts only. The `unread` here is the group's own
  // and hides the table above.
  for (const { IMNr, lines, unread = 0 } of groupTalks) {
    talk(book, { type: 'Group', user: '1001', peer: IMNr, unread: { 1001: unread } }, lines);
  }
  talk(book, { user: '1001', peer: '100', pieces, unread: { 1001: 1 } }, '20m < #late');
  talk(book, { user: '1001', peer: '101', pieces }, '8d09:00 < #sanya\n1d09:00 < #week');
  return book;
}

/**
 * The members are copied because leaving a group splices the list in place; a shared list would
 * carry that into the next demo data.
 */
export const demoGroups = (): Group[] =>
  groupTalks.map(({ lines: _lines, unread: _unread, members, ...group }) => ({
    ...group,
    FaceUrlPath: '',
    members: [...members],
  }));

/**
 * Both ends are included: range(10120, 10123) gives four numbers, as strings.
 */
const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

/** Whom the advisers have served, by their numbers. */
export const served: Record<string, string[]> = {
  1001: [...range(10101, 10114), '10117', '10118', ...range(10120, 10123)],
  1002: ['10112', '10115', '10119', ...range(10121, 10125)],
};

/** The advisers know each other, some colleagues, the client companies' people and customers. */
export function demoFriends() {
  const friends: Friends = new Map();
  for (const [adviser, customers] of Object.entries(served)) {
    const known = [...range(1001, 1016), ...range(10001, 10006), ...customers];
    for (const one of known) if (one !== adviser) befriend(friends, adviser, one);
  }
  // In neither list of served customers; this friendship belongs to the settled request below.
  befriend(friends, '1001', '10116');
  return friends;
}

const DAY = 24 * 60 * 60_000;

/**
 * An age of 0.1 is 2.4 hours. `acceptFriendship` grants three days, so the request of 1.5 days can
 * still be accepted and the one of 6 cannot.
 */
const request = (
  from: string,
  daysAgo: number,
  Wording: string,
  IsSettled = false,
): FriendRequest => ({
  from,
  to: '1001',
  Wording,
  CreateTime: zonedTime(Date.now() - daysAgo * DAY),
  IsSettled,
});

/** To the first adviser: fresh ones, one that has run out and one that was accepted. */
export const demoFriendRequests = (): FriendRequest[] => [
  request('10124', 0.1, '您好，我是杨帆，高远介绍的，想订车'),
  request('10119', 1.5, '任志刚，想咨询年底的团建'),
  request('10125', 6, '周建平，朋友推荐'),
  request('10116', 2, '我是欧阳倩，之前电话联系过', true),
];

const tag = (ID: number, Name: string, ...members: string[]): Tag => ({
  ID,
  owner: '1001',
  Name,
  members,
});

export const demoTags = () => [
  tag(1, '亲子出行', '10102', '10103', '10118'),
  tag(2, '商旅常客', '10104', '10109', '10001', '10002'),
  tag(3, '海岛爱好者', '10101', '10102'),
  tag(4, '待回访'),
];
