/*
 * Shows the views about people, such as details, customers, groups and friend requests, in four
 * server states. `People` holds the chosen view and state; a press on either row runs `show`,
 * which gives the shared imClient an `ExampleServer` and matching fields, and then mounts the view
 * anew. When that view asks the server, the state's function decides whether the answer has data,
 * is empty, never comes or fails. The organization tree is the exception, as it is answered alike
 * in all states.
 */
import { runInAction } from 'mobx';
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Example } from '@/components/dev/Examples';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import {
  CustomerList,
  FriendAdd,
  FriendDetail,
  FriendNewList,
  FriendValidation,
  GroupList,
  MyConsultant,
  OrganizationList,
} from '../components/im';
import { imClient, IMFutureFriend } from '../core';
import { IMServingClient } from '../core/IMServingClient';
import {
  ConnectionState,
  ConversationsLoadState,
  type IMEmployee,
  type IMGroup,
  type IMOrganization,
} from '../core/records';

const DAY_MS = 86_400_000;
const LONG = '一位名字长得在任何一部手机上都放不进一行里去的客户 Alexandria Featherstone';

const surnames = ['Chen', 'Gao', 'Li', 'Lin', 'Wang', 'Zhao', 'Zhou'];

/**
 * The remainder must match the number of surnames, 7: index 8 gives Gao 9 with IMNr 10008. A given
 * Name replaces the default and becomes the Pinyin too.
 */
const someone = (index: number, Name = `${surnames[index % 7]} ${index + 1}`): IMEmployee => ({
  IMNr: String(10_000 + index),
  Name,
  Pinyin: Name,
  Phone: '13800000000',
  Email: 'somebody.with.a.long.address@travel.example.com',
  UserCode: `U${index}`,
  TeamName: `商旅${index % 4}组`,
});
const people = (count: number) => Array.from({ length: count }, (_, index) => someone(index));

/**
 * `daysAgo` may be a fraction: 0.1 is 2.4 hours before the call.
 */
const request = (index: number, wording: string, daysAgo: number, isAdded = false) =>
  new IMFutureFriend(
    someone(index),
    wording,
    new Date(Date.now() - daysAgo * DAY_MS).toISOString(),
    isAdded,
  );

const groups: IMGroup[] = [
  { IMNr: '1', Name: '关西六日小团', Members: people(4) },
  { IMNr: '2', Members: people(9) },
  { IMNr: '3', Name: LONG, Members: people(2) },
];

/**
 * ParentCode ties D1 to C1; the two companies have none and so stand at the top.
 */
const units: IMOrganization[] = [
  { Code: 'C1', ScopeTypeID: 'Company', Name: '示范旅行社有限公司', Qty: 46 },
  { Code: 'C2', ScopeTypeID: 'Company', Name: `${LONG}分公司`, Qty: 0 },
  { Code: 'D1', ParentCode: 'C1', ScopeTypeID: 'Department', Name: '商旅服务部', Qty: 460 },
];

/**
 * Keyed by the action name given to `invoke`; an action not listed here resolves to undefined. The
 * long name is added after the generated people, with an index beyond theirs so that its IMNr is
 * not a duplicate.
 */
const answers: Record<string, unknown> = {
  GetUserOrGroups: { Users: [someone(1, LONG)] },
  GetGuests: { ServiceList: [...people(30), someone(31, LONG)], SalesList: [] },
  EmployeesSearch: { Employees: [...people(460), someone(461, LONG)] },
  GetFutureFriends: [],
};

/** Answers the way that the chosen state says. */
class ExampleServer extends IMServingClient {
  constructor(private readonly answer: (action: string) => unknown) {
    super('', '');
  }
  /**
   * Promise.resolve wraps plain data but follows a promise, so a state can also answer with one
   * that stays pending or is rejected. The cast is unchecked: the answers must have the shape that
   * the caller expects of Reply.
   */
  override invoke<Reply>(action: string) {
    const reply = action === 'OrganizationGetAll' ? units : this.answer(action);
    return Promise.resolve(reply) as Promise<Reply>;
  }
}

/**
 * Each function makes its answer per call. The rejected promise in particular must not be built at
 * import, where nothing would be there to handle it.
 */
const states = {
  平常: (action: string) => answers[action],
  空: (action: string) => (action === 'GetFutureFriends' ? [] : {}),
  加载: () => new Promise(() => undefined),
  失败: () => Promise.reject(new Error('No network')),
};
type State = keyof typeof states;

function show(state: State) {
  const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;
  const isTypical = state === '平常';
  imClient.config ??= { imUrl, xserverUrl, imResUrl, faceUrl };
  // Server and data change in one action, so observers do not meet the new server with the old
  // lists. The fresh _usersMap drops users kept from the state before, which could otherwise hide
  // an empty or failing answer.
  runInAction(() =>
    Object.assign(imClient, {
      _servingClient: new ExampleServer(states[state]),
      _usersMap: new Map(),
      conversationsLoaded: ConversationsLoadState.loaded,
      connectionState: ConnectionState.connected,
      currentUser: { IMNr: '1001', RoleType: 'INCU' },
      guestGroup: {},
      guestGroupLoadState: 'ready',
      contantGroups: isTypical ? groups : [],
      futureFriends: isTypical
        ? [
            request(1, '您好，朋友介绍的，想订下周去东京的机票，两大一小', 0.1),
            request(2, '已经谈过', 1, true),
            request(3, '朋友推荐', 6),
          ]
        : [],
    }),
  );
}

/**
 * These elements are only descriptions; a view is mounted when `People` returns its element. The
 * user number 10001 belongs to someone(1), and D1 is the department in `units`.
 */
const views: Record<string, ReactElement> = {
  资料: <FriendDetail userNr="10001" />,
  客户: <CustomerList />,
  群组: <GroupList />,
  组织: <OrganizationList />,
  部门: <OrganizationList parentCode="D1" />,
  新朋友: <FriendNewList />,
  添加: <FriendAdd />,
  验证: <FriendValidation />,
  顾问: <MyConsultant />,
};

interface ChoicesProps<Name> {
  names: Name[];
  chosen: Name;
  onChoose: (name: Name) => void;
}

/**
 * The type parameter keeps the exact names, so onChoose for the states receives a State and not
 * just a string. An unchosen name gets false as its style, which React Native ignores.
 */
const Choices = <Name extends string>({ names, chosen, onChoose }: ChoicesProps<Name>) => (
  <View style={styles.line}>
    {names.map((name) => (
      <Press key={name} style={styles.choice} onPress={() => onChoose(name)}>
        <Text style={name === chosen && styles.chosen}>{name}</Text>
      </Press>
    ))}
  </View>
);

function People() {
  const [view, setView] = useState('');
  const [state, setState] = useState<State>('平常');
  // `show` comes first so that the view mounted by the two setters finds the client already in the
  // new state. The key below joins view and state, so a change of either remounts. Before a view
  // is chosen the lookup gives undefined and nothing is drawn.
  const choose = (nextView: string, nextState: State) => {
    show(nextState);
    setView(nextView);
    setState(nextState);
  };
  return (
    <>
      <Choices
        names={Object.keys(states) as State[]}
        chosen={state}
        onChoose={(name) => choose(view, name)}
      />
      <Choices names={Object.keys(views)} chosen={view} onChoose={(name) => choose(name, state)} />
      <View key={view + state} style={styles.screen}>
        {views[view]}
      </View>
    </>
  );
}

export const messagingPeople: Example[] = [{ title: '资料与名单的各种状态', Example: People }];

const styles = StyleSheet.create({
  line: { paddingHorizontal: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
  choice: { height: 40, justifyContent: 'center' },
  chosen: { color: COLORS.primary, fontWeight: 'bold' },
  screen: { height: 600 },
});
