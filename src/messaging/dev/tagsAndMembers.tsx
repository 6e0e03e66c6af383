/*
 * Shows the tag and contact-selection pages in the developer examples, on made-up people held in
 * the one shared imClient. A press on a crowd fills the client through show, and Views then mounts
 * a Host with the chosen page. That page reads the client and reaches further pages through the
 * open and pop that Host hands down. The client has to be filled first, so nothing is drawn until
 * a crowd has been chosen.
 */
import { runInAction } from 'mobx';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Example } from '@/components/dev/Examples';
import { NavBar } from '@/components/NavBar';
import { Press } from '@/components/Press';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { ContactSelect } from '../components/im/contacts/ContactSelect';
import { LabelAddEdit } from '../components/im/contacts/LabelAddEdit';
import { LabelList } from '../components/im/contacts/LabelList';
import { LabelMembers } from '../components/im/contacts/LabelMembers';
import { imClient, IMConversation } from '../core';
import { listed } from '../core/conversations';
import { ConversationsLoadState, type IMUser } from '../core/records';

/**
 * Leaves out I, U and V, with which no pinyin syllable begins.
 */
const LETTERS = 'ABCDEFGHJKLMNOPQRSTWXYZ';

/**
 * The letters wrap after 23 people: index 0 gets 10001 and Akehu1, index 23 gets 10024 and
 * Akehu24. Index 1 alone has a long Latin name.
 */
const person = (_: unknown, index: number): IMUser => ({
  IMNr: String(10_001 + index),
  Name: index === 1 ? 'Alexandria Featherstone-Haugh of Llanfair' : `客户${index + 1}`,
  Pinyin: `${LETTERS[index % LETTERS.length]}kehu${index + 1}`,
});

const people = Array.from({ length: 400 }, person);

/**
 * Tags with 3, 400 and no members. They don't follow the crowd: with three contacts the second tag
 * still has all 400.
 */
const tags = [
  { ID: 1, Name: '常去日本', Members: people.slice(0, 3) },
  { ID: 2, Name: '每年春节前后都要带父母和孩子去海岛过冬的老客户', Members: people },
  { ID: 3, Name: '还没有人', Members: [] },
];

/**
 * Outside the people's numbers, which run from 10001 to 10400, so the group is never taken for one
 * of them.
 */
const GROUP = '20001';
const OWNER = people[0]!;
const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;

/** Puts the client into a state that else takes a server. What is saved fails here. */
function show(contantUsers: IMUser[], Members: IMUser[]) {
  // Only where there is no config yet; one that is already set stays.
  imClient.config ??= { imUrl, xserverUrl, imResUrl, faceUrl };
  // One action, so observers see users, tags and group change together and never a mix of two
  // crowds.
  runInAction(() => {
    // Without contacts there are no tags either, which gives the empty tag list.
    Object.assign(imClient, {
      conversationsLoaded: ConversationsLoadState.loaded,
      contantUsers,
      userTags: contantUsers.length ? tags : [],
      userTagsLoadState: 'loaded',
    });
    const targetGroup = { IMNr: GROUP, Owner: OWNER.IMNr, Members };
    const conversation = listed(imClient, new IMConversation('Group', GROUP));
    Object.assign(conversation, { targetGroup });
  });
}

interface Pages {
  navigator: { pop: () => void };
  open: (page: ReactNode) => void;
}

/**
 * Another chat opens here as a mere line of text with its type and number, while the members page
 * is the real one and closes through the same navigator.
 */
const Editor = ({ tagID, navigator, open }: Pages & { tagID?: number | '' }) => (
  <LabelAddEdit
    tagID={tagID}
    navigator={navigator}
    routesChat={(type, peer) => open(<Text>{`${type} ${peer}`}</Text>)}
    routesContactLabelEditorMembers={() => open(<LabelMembers navigator={navigator} />)}
  />
);

/**
 * The keys are both the labels of the buttons and what Views looks a page up by. The four
 * selections differ only in their tuple, and "as const" keeps its words as literal types, which
 * the props of ContactSelect are checked against.
 */
const views: Record<string, (pages: Pages) => ReactNode> = {
  标签: (pages) => (
    <LabelList
      routesContactLabelEditor={(tagID) => pages.open(<Editor tagID={tagID} {...pages} />)}
    />
  ),
  ...Object.fromEntries(
    (
      [
        ['群成员', 'view', 'Group', GROUP],
        ['添加成员', 'add', 'Group', GROUP],
        ['删除成员', 'remove', 'Group', GROUP],
        ['发起群聊', 'add', 'C2C', OWNER.IMNr],
      ] as const
    ).map(([title, action, conversationType, peer]) => [
      title,
      ({ navigator, open }: Pages) => (
        <ContactSelect
          action={action}
          conversationType={conversationType}
          peer={peer}
          navigator={navigator}
          routesChat={(...chat) => open(<Text>{chat.join(' ')}</Text>)}
          routesFriendDetail={(nr) => open(<Text>{nr}</Text>)}
        />
      ),
    ]),
  ),
};

/** Pages over each other, all alive, as on the app's own stack. */
function Host({ first }: { first: (pages: Pages) => ReactNode }) {
  // Only what was opened over the first page. The first is not in here, so pop on an empty list
  // changes nothing and the first page stays.
  const [above, setAbove] = useState<ReactNode[]>([]);
  const pop = () => setAbove((pages) => pages.slice(0, -1));
  // Both setters work on the latest list, so a page that pops and opens in one go gets both. Keys
  // are places in the stack, so the pages below keep their state.
  const open = (page: ReactNode) => setAbove((pages) => [...pages, page]);
  return (
    <View style={styles.host}>
      {[first({ navigator: { pop }, open }), ...above].map((page, index) => (
        <View key={index} style={styles.page}>
          {index > 0 && <NavBar title="" onLeftClick={pop} />}
          {page}
        </View>
      ))}
    </View>
  );
}

/**
 * Contacts first, then group members: 400 with 300 of them in the group leaves 100 to add, 3 with
 * 2 leaves one, and the last has no contacts and only the owner in the group.
 */
const crowds = {
  四百: () => show(people, people.slice(0, 300)),
  三: () => show(people.slice(0, 3), people.slice(0, 2)),
  零: () => show([], [OWNER]),
};

const Views = () => {
  const [crowd, setCrowd] = useState<string>();
  const [view, setView] = useState('标签');
  const choice = (name: string, choose: () => void) => (
    <Press key={name} style={styles.choice} onPress={choose}>
      <Text>{name}</Text>
    </Press>
  );
  return (
    <>
      <View style={styles.line}>
        {Object.entries(crowds).map(([name, set]) =>
          choice(name, () => {
            // Before the state changes, so that the new Host finds the client filled. Crowd and
            // view make up its key: another choice of either starts a fresh stack, while the same
            // crowd again only refills the client.
            set();
            setCrowd(name);
          }),
        )}
      </View>
      <View style={styles.line}>
        {Object.keys(views).map((name) => choice(name, () => setView(name)))}
      </View>
      {crowd && <Host key={crowd + view} first={views[view]!} />}
    </>
  );
};

export const tagsAndMembers: Example[] = [
  { title: '标签与选择联系人，由多少人中选', Example: Views },
];

/**
 * Each page fills the host and is opaque, so the last one opened hides those under it.
 */
const styles = StyleSheet.create({
  line: { paddingHorizontal: 15, flexDirection: 'row', gap: 14, backgroundColor: '#fff' },
  choice: { height: 40, justifyContent: 'center' },
  host: { height: 620 },
  page: { ...StyleSheet.absoluteFill, backgroundColor: '#f5f5f5' },
});
