/*
 * Covers the time rows put between chats and the one-line summary of a last chat.
 */
import { IMChat } from '../core';
import { insertDateMessages } from './dateMessages';
import { getLatestMessage } from './getLatestMessage';

const at = (chatTime: string) => new IMChat({ chatTime });
/**
 * Marks a time row with '-- ', so that it differs from the chat of the same time.
 */
const show = ({ chatMessage, chatTime }: IMChat) =>
  (chatMessage.TimelineContent ? '-- ' : '') + chatTime;

// The first gap, 3:59, is cut to 3 minutes and is not more than 3. The second is exactly 4, so a
// row with the third chat's time precedes it.
it('puts a time where more than three whole minutes have passed', () => {
  const times = ['2024-05-03 10:00:00', '2024-05-03 10:03:59', '2024-05-03 10:07:59'];
  const [first, second, third] = times;
  expect(insertDateMessages(times.map(at)).map(show)).toEqual([
    first,
    second,
    `-- ${third}`,
    third,
  ]);
});

it.each([
  [{ MessageType: 'Text', TextContent: { Content: '[微笑]"' } }, '[微笑]"'],
  [{ MessageType: 'Notify', NotifyContent: { Notify: '有人加入' } }, '有人加入'],
  [{ MessageType: 'News' }, '[图文消息]'],
  [{ MessageType: 'CustomText', TextContent: { Content: '<b>' } }, '[未知消息类型]'],
])('sums up %j', (message, summary) => expect(getLatestMessage(message)).toBe(summary));
