/*
 * Draws a chat of ten thousand messages, once with the app's MessageList and once as plain rows in
 * an inverted FlatList. Both take their texts from the same function, so a message reads alike in
 * either. The app's list can also grow at both ends while it is shown.
 */
import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { MessageList } from '../../../src/messaging/components/im/chat/MessageList';
import { IMChat } from '../../../src/messaging/core';
import { rowsOf } from './plain';
import { HEIGHT, PlainRow } from './PlainRow';

const COUNT = 10_000;
const TEXT =
  '您好，机票已经出好了，请您核对一下行程单上的姓名和证件号码[微笑]如果没有问题我就安排酒店。';

const chatTime = new Date().toISOString();
/**
 * The length varies from row to row: number 10 gets 70 % 48 = 22 characters. Older messages have
 * numbers below zero, and without Math.abs a negative end would make slice count from the back of
 * the text.
 */
const contentOf = (number: number) => `第 ${number} 条 ${TEXT.slice(0, Math.abs(number * 7) % 48)}`;

const chats = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    const TextContent = { Content: contentOf(from + index) };
    const chatMessage = { MessageType: 'Text', TextContent };
    return new IMChat({ chatMessage, chatTime, isSelf: index % 3 === 0 });
  });

/**
 * An inverted list puts its first item at the bottom, so the numbers run down from 9999. The
 * awaited 9989 is then the eleventh of the 12 rows drawn first.
 */
const newestFirst = Array.from({ length: COUNT }, (_, index) => COUNT - 1 - index);
const all = chats(0, COUNT);

export const PlainChat = () => (
  <FlatList
    inverted
    data={newestFirst}
    keyExtractor={String}
    renderItem={({ item }) => (
      <PlainRow name={`客户${item}`} time={chatTime} text={contentOf(item)} />
    )}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={12}
  />
);

/** The measuring program lets chats come at both ends. */
export function LongChat() {
  const [shown, setShown] = useState(all);
  // The effect runs once, so both functions build on the state they are handed; reading shown here
  // would keep the first list for good. Each call adds 20 messages, with the same numbers every
  // time.
  useEffect(() => {
    Object.assign(globalThis, {
      receive: () => setShown((before) => [...before, ...chats(COUNT, 20)]),
      loadOlder: () => setShown((before) => [...chats(-20, 20), ...before]),
    });
  }, []);
  return <MessageList messageList={shown} />;
}
