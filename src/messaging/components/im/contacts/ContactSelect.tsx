import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/components/Toast';
import type { Navigator } from '@/navigation';
import { imClient } from '@/messaging/core';
import { nrOf, type IMConversationType, type IMNr, type IMUser } from '@/messaging/core/records';
import type { SelectAction } from '@/messaging/core/pagePaths';
import { pageFramework } from '@/messaging/pageFramework';
import { go, pathOf, type Open } from '@/messaging/routes';
import { FooterButton } from '../FooterButton';
import { WhenStarted } from '../WhenStarted';
import { useSubmit } from '@/components/load/useSubmit';
import { Choice } from './Choice';
import { ChosenFaces } from './ChosenFaces';
import { goBack } from './goBack';
import { SearchableContacts } from './SearchableContacts';
import { membersOf, optionsFor, without } from './selectOptions';
import { useNamesInLetters } from './useNamesInLetters';

interface Props {
  action: SelectAction;
  conversationType: IMConversationType;
  /** The group, or the other side of the chat to which people are added. */
  peer: IMNr;
  navigator?: Pick<Navigator, 'pop'>;
  /** Shows the new group in place of the picker. */
  routesChat?: Open<'chat'>;
  routesFriendDetail?: Open<'friendDetail'>;
}

const groupOf = ({ conversationType, peer }: Props) =>
  imClient.findConversation(conversationType, peer)?.targetGroup;

/** Under these names the user reads what has failed, wherever he is by then. */
const names: Record<string, string> = {
  'Group add': '添加群成员',
  'Group remove': '移出群成员',
  'C2C add': '发起群聊',
};

/** What the button does with those who were picked; nothing where there is nothing to do. */
function useJob(props: Props) {
  const { action, conversationType, peer, navigator, routesChat } = props;
  const kind = `${conversationType} ${action}`;
  const submit = useSubmit(names[kind] ?? '');
  const leave = () => goBack(navigator);

  const openChat = ({ IMNr }: { IMNr: IMNr }) => {
    if (routesChat) routesChat('Group', IMNr);
    else pageFramework.replace(pathOf('chat', 'Group', IMNr));
  };
  const addMembers = async (picked: IMUser[]) => {
    // Somebody else may have added them meanwhile.
    const newcomers = without(picked, membersOf(groupOf(props)));
    if (newcomers.length) await imClient.addGroupMember(peer, newcomers);
  };
  const jobs: Record<string, ((picked: IMUser[]) => Promise<void>) | undefined> = {
    'Group add': (picked) => submit(() => addMembers(picked), leave),
    'Group remove': (picked) => submit(() => imClient.removeGroupMember(peer, picked), leave),
    'C2C add': (picked) =>
      submit(() => imClient.createGroup([peer, ...picked.map(({ IMNr }) => IMNr)]), openChat),
  };
  return jobs[kind];
}

const Submit = observer((props: Props & { choice: Choice }) => {
  const { choice } = props;
  const job = useJob(props);
  return (
    <FooterButton
      text={`已选(${choice.count})人`}
      onClick={() => {
        if (choice.picked.length) void job?.(choice.picked);
        else if (job) Toast.info('请选择联系人');
      }}
    />
  );
});

function open(props: Props) {
  const { listed, chosenBefore } = optionsFor(props, groupOf(props), imClient.contantUsers);
  return { listed, choice: new Choice(chosenBefore) };
}

function Selection(props: Props) {
  const { action, routesFriendDetail } = props;
  // What happens to the group meanwhile does not move the rows under the finger.
  const [{ listed, choice }] = useState(() => open(props));
  const users = useNamesInLetters(listed, action !== 'add');
  return (
    <View style={styles.page}>
      <SearchableContacts
        data={users}
        multiSelect={action !== 'view'}
        getChecked={choice.getChecked}
        onContactUserChecked={choice.pick}
        onContactUserUnchecked={choice.giveUp}
        onContactUserClick={({ IMNr }) => go(routesFriendDetail, 'friendDetail', nrOf(IMNr))}
      >
        {action === 'remove' && <ChosenFaces choice={choice} />}
      </SearchableContacts>
      {action !== 'view' && <Submit {...props} choice={choice} />}
    </View>
  );
}

/** Shows the members of a group, or chooses who joins it, leaves it or makes up a new one. */
export const ContactSelect = (props: Props) => (
  <WhenStarted>
    <Selection {...props} />
  </WhenStarted>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
