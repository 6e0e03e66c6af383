import { moment, spokenDay, zonedTime } from '../../dates';
import type { ChatBook, ConversationType } from '../chats';
import { textChat, type ChatMessage } from '../content';

interface Talk {
  type?: ConversationType;
  /** Whose conversation it is, and with whom. */
  user: string;
  peer: string;
  /** How many of the last chats somebody has not read, by his number. */
  unread?: Record<string, number>;
  /** What a line names by "#" in place of a text. */
  pieces?: Record<string, ChatMessage>;
}

/** "3d14:20" is three days ago at twenty past two, "25m" is 25 minutes ago. */
function timeOf(when: string) {
  const [, days, time] = /^(\d+)d(\d\d:\d\d)$/.exec(when) ?? [];
  return zonedTime(days ? moment(-Number(days), time!) : Date.now() - parseInt(when) * 60_000);
}

/** "{12}" is the date in twelve days. */
const withDates = (text: string) =>
  text.replace(/\{(-?\d+)\}/g, (_, days) => spokenDay(Date.now(), Number(days)));

/**
 * Puts a conversation into the book. Each line has a time, who wrote and what: ">" is the user,
 * "<" his peer, and in a group a number is one of its members.
 */
export function talk(book: ChatBook, { type = 'C2C', user, peer, ...more }: Talk, lines: string) {
  const { unread = {}, pieces = {} } = more;
  const rows = lines.trim().split('\n');
  rows.forEach((row, index) => {
    const [when = '', who = '', ...words] = row.trim().split(' ');
    const text = words.join(' ');
    const Sender = who === '>' ? user : who === '<' ? peer : who;
    const isNewTo = ([reader, count]: [string, number]) =>
      reader !== Sender && index >= rows.length - count;
    const chat = {
      Sender,
      ConversationType: type,
      To: type === 'Group' || Sender === user ? peer : user,
      CreateTime: timeOf(when),
      Source: Sender.length > 4 ? '微信小程序' : '手机应用',
      ChatMessage: text.startsWith('#') ? pieces[text.slice(1)]! : textChat(withDates(text)),
    };
    const readers = Object.entries(unread).filter(isNewTo);
    book.add(
      chat,
      readers.map(([reader]) => reader),
      // The same at every start: apps that go on running know these chats already.
      `${user}_${peer}_${index}`,
    );
  });
}
