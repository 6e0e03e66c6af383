/*
 * Builds the chats, the group, the friendships, the friend requests and the tags that messaging
 * starts with, all around adviser 1001. Apart from the table of served customers everything comes
 * from functions, so each call gives new objects that can be changed without touching those of an
 * earlier call. `demoFriends` derives the friendships from that table.
 */
import dayjs from 'dayjs';
import { ChatBook } from './chats';
import { befriend, type FriendRequest, type Friends } from './friends';
import type { Group } from './groups';
import type { Tag } from './tags';
import { talk } from './talk';

export function demoChats() {
  const book = new ChatBook();
  talk(
    book,
    { user: '1001', peer: '10101', unread: { 1001: 2 } },
    `
1d16:02 < 顾问您好，我和太太想{40}前后去大阪和京都看红叶，大概六天，有推荐的行程吗？
1d16:10 > 王先生您好！红叶季很抢手，我建议大阪进、京都住三晚，先把机票和酒店定下来。
1d16:11 > 您二位从广州出发吗？对酒店有没有要求，比如离车站近、带温泉？
1d16:30 < 广州出发。酒店想要带温泉的，预算每晚一千五左右[呲牙]
1d17:05 > 好的，我今天整理两套方案给您。
42m < 方案我看了，第二套很喜欢！京都那家温泉酒店还有房吗？
40m < 对了，太太的护照还有五个月到期，要不要先换？`,
  );
  // Here the unread chat is the peer's, while in the talk above it is the user's own.
  talk(
    book,
    { user: '1001', peer: '1002', unread: { 1002: 1 } },
    `
1d10:12 < 问一，马尔代夫那对蜜月客人的水飞时间你有最新的表吗？
1d10:15 > 有，下午发你。
3d09:00 > 表发到邮箱了，记得提醒他们下午三点半以后落地就赶不上水飞了。`,
  );
  return book;
}

export const demoGroups = (): Group[] => [
  {
    IMNr: '300001',
    Name: '关西赏枫小团',
    Intro: '行程、集合时间和注意事项都在这里通知。',
    FaceUrlPath: '',
    Owner: '1001',
    members: ['1001', '10101', '10104', '10106', '10109', '10118'],
  },
];

/**
 * Both ends are included: range(1001, 1003) gives "1001", "1002" and "1003", as strings.
 */
const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

/** Whom the advisers have served. */
export const served: Record<string, string[]> = {
  1001: range(10101, 10118),
  1002: range(10112, 10126),
};

export function demoFriends() {
  const friends: Friends = new Map();
  // The advisers' own numbers lie within 1001 to 1016, hence the check below. Customers 10112 to
  // 10118 stand in both lists and so know both advisers.
  for (const [adviser, customers] of Object.entries(served)) {
    const known = [...range(1001, 1016), ...range(10001, 10006), ...customers];
    for (const one of known) if (one !== adviser) befriend(friends, adviser, one);
  }
  return friends;
}

/**
 * Age decides what can be done with a request: `acceptFriendship` grants three days, so the one of
 * five days is refused.
 */
const request = (from: string, to: string, days: number, Wording: string): FriendRequest => ({
  from,
  to,
  Wording,
  CreateTime: dayjs().subtract(days, 'day').toISOString(),
  IsSettled: false,
});

/** To the first adviser: a fresh one, one that has run out and one that was accepted. */
export const demoFriendRequests = (): FriendRequest[] => [
  request('10124', '1001', 0.1, '您好，我是杨帆，朋友介绍您帮忙订机票。'),
  request('10126', '1001', 5, 'Hello, I would like to visit Guilin.'),
  { ...request('10116', '1001', 2, '我是欧阳倩'), IsSettled: true },
];

export const demoTags = (): Tag[] => [
  { ID: 1, owner: '1001', Name: '亲子出行', members: ['10102', '10103', '10108'] },
  { ID: 2, owner: '1001', Name: 'VIP', members: ['10101', '10109'] },
];
