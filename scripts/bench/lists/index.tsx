import { registerRootComponent } from 'expo';
import { runInAction } from 'mobx';
import { useEffect, useState, type ComponentType } from 'react';
import { FlatList, Image, Pressable, Text, View } from 'react-native';
import { ChatList } from '../../../src/messaging/components/im/ChatList';
import { imClient, IMConversation } from '../../../src/messaging/core';
import { ConnectionState, ConversationsLoadState } from '../../../src/messaging/core/records';
import { settings } from '../../../src/settings';

const HEIGHT = 61;
const now = Date.now();
const rows = Array.from({ length: 5000 }, (_, index) => ({
  name: `客户${index}`,
  time: new Date(now - index * 60_000).toISOString(),
  text: `第 ${index} 个会话的最后一条消息`,
}));
type Row = (typeof rows)[number];

/** A picture, three texts and a press, in the toolkit's own elements and without any work behind. */
const PlainRow = ({ item }: { item: Row }) => (
  <Pressable style={{ height: HEIGHT, flexDirection: 'row' }}>
    <Image
      source={{ uri: `${settings.faceUrl}/imface.jpg!60` }}
      style={{ width: 40, height: 40 }}
    />
    <View style={{ flex: 1 }}>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Text numberOfLines={1}>{item.name}</Text>
        <Text>{item.time.slice(11, 16)}</Text>
      </View>
      <Text numberOfLines={1}>{item.text}</Text>
    </View>
  </Pressable>
);

const PlainList = () => (
  <FlatList
    data={rows}
    renderItem={PlainRow}
    getItemLayout={(_, index) => ({ index, length: HEIGHT, offset: HEIGHT * index })}
    initialNumToRender={12}
  />
);

const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;
imClient.config = { imUrl, xserverUrl, imResUrl, faceUrl };
runInAction(() => {
  imClient.connectionState = ConnectionState.connected;
  imClient.conversationsLoaded = ConversationsLoadState.loaded;
  imClient.conversationList = rows.map(({ name, time, text }, index) =>
    Object.assign(new IMConversation('C2C', String(10_000 + index)), {
      displayName: name,
      lastTime: time,
      chatMessage: { MessageType: 'Text', TextContent: { Content: text } },
      unreadMessageCount: index % 7,
    }),
  );
});

const lists: Record<string, ComponentType> = { plain: PlainList, conversations: ChatList };

/** Waits until it is told which list to draw. */
const Page = () => {
  const [name, setName] = useState('');
  useEffect(() => {
    Object.assign(globalThis, { draw: setName });
  }, []);
  const List = lists[name];
  return <View style={{ flex: 1 }}>{List ? <List /> : <Text>空白页</Text>}</View>;
};

registerRootComponent(Page);
