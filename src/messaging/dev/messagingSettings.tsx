/*
 * Chat settings for groups and single chats, each opened by a button. Opening runs `show`, which
 * fills the shared imClient with a user and a map of conversations, and only then mounts
 * ChatDetail, which is told just the type and the peer. Each opening replaces the whole map, also
 * for examples that are already open.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import type { Example } from '@/components/dev/Examples';
import { settings } from '@/settings';
import { ChatDetail, InputItem } from '../components/im';
import { imClient, IMConversation } from '../core';
import { ConversationsLoadState, type IMGroup } from '../core/records';

const LONG = '一个名字长得在任何一部手机上都放不进一行里去的旅行群 Alexandria Featherstone';

/**
 * Numbers start at 1001, the current user in `show`, so that user is in every group here.
 * members(6) ends at 1006, the owner of the third group.
 */
const members = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ IMNr: String(1001 + index), Name: `${index}` }));

const groups: Record<string, IMGroup> = {
  群主: { IMNr: '1', Owner: '1001', Name: LONG, Intro: LONG.repeat(4), Members: members(500) },
  两人: { IMNr: '2', Owner: '1001', Members: members(2) },
  群员: { IMNr: '3', Owner: '1006', Name: '商旅一组', Members: members(6) },
};

/**
 * Built anew on each call, so changes made to the conversations in one opening do not carry over
 * to the next.
 */
const conversations = () => [
  ...Object.values(groups).map((targetGroup) =>
    Object.assign(new IMConversation('Group', targetGroup.IMNr), { targetGroup }),
  ),
  Object.assign(new IMConversation('C2C', '10101'), { targetUser: { IMNr: '10101' } }),
  Object.assign(new IMConversation('C2C', '100'), { targetUser: { IMNr: '100' } }),
];

function show() {
  const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;
  imClient.config ??= { imUrl, xserverUrl, imResUrl, faceUrl };
  // The map key is the type and the peer joined by an underscore, as in Group_1 or C2C_10101. The
  // peer alone would not keep a group and a person with the same number apart.
  runInAction(() =>
    Object.assign(imClient, {
      conversationsLoaded: ConversationsLoadState.loaded,
      currentUser: { IMNr: '1001' },
      _conversationsMap: new Map(
        conversations().map((one) => [`${one.conversationType}_${one.peer}`, one]),
      ),
    }),
  );
}

function Settings({ type, peer }: { type: 'C2C' | 'Group'; peer: string }) {
  const [isShown, setIsShown] = useState(false);
  // The client must be filled before the flag is set, as ChatDetail is mounted by the render that
  // follows.
  const open = () => {
    show();
    setIsShown(true);
  };
  if (!isShown) return <Button onClick={open}>打开</Button>;
  return (
    <View style={styles.screen}>
      <ChatDetail conversationType={type} peer={peer} />
    </View>
  );
}

const example = (title: string, type: 'C2C' | 'Group', peer: string): Example => ({
  title,
  Example: () => <Settings type={type} peer={peer} />,
});

/**
 * The group titles are the keys of `groups`, so a new group there gets its example by itself. Peer
 * 0 is in none of the conversations, which makes it the case of a lookup that finds nothing.
 */
export const messagingSettings: Example[] = [
  ...Object.entries(groups).map(([title, { IMNr }]) => example(title, 'Group', IMNr)),
  example('客户', 'C2C', '10101'),
  example('系统账号', 'C2C', '100'),
  example('没有这个会话', 'C2C', '0'),
  {
    title: 'InputItem',
    Example: () => (
      <View style={styles.screen}>
        <InputItem />
      </View>
    ),
  },
];

const styles = StyleSheet.create({ screen: { height: 560 } });
