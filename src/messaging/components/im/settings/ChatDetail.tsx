/*
 * Shows the settings of one conversation, found once by its type and peer. `Found` stops at an
 * empty notice if there is nothing to show; otherwise `Settings` picks the parts. A group gets its
 * members, its name and introduction and a button to leave, a chat with one person gets that
 * person, and both get the switches. Changes go to the shared client, and what is observed there
 * brings the new state back into the view.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { imClient, type IMConversation } from '@/messaging/core';
import { nrOf, type IMConversationType, type IMNr } from '@/messaging/core/records';
import { pageFramework } from '@/messaging/pageFramework';
import { go, type Open } from '@/messaging/routes';
import { AntResult, ImKitList, ImKitListItem } from '../..';
import { ACCENT } from '../../colors';
import { FooterButton } from '../FooterButton';
import { useSubmit } from '@/components/load/useSubmit';
import { WhenStarted } from '../WhenStarted';
import { GroupInfo } from './GroupInfo';
import { leavingOf, returnToList } from './leaving';
import { MemberBox, PersonBox, type SelectContacts } from './MemberBox';

interface Routes {
  routesChatDetailContactSelect?: Open<'chatDetailContactSelect'>;
  routesFriendDetail?: Open<'friendDetail'>;
  /** The conversation has been left. */
  goBack?: () => void;
}

interface Props extends Routes {
  conversationType: IMConversationType;
  peer: IMNr;
}

type ViewProps = Routes & { conversation: IMConversation };

const Switches = observer(({ conversation }: ViewProps) => {
  // Title, present state and the method that changes it. The methods are called without `imClient`
  // before them, so they must not depend on being called on it.
  const switches = [
    ['置顶聊天', conversation.isSticky, imClient.updateConversationIsSticky],
    ['消息免打扰', conversation.isBlock, imClient.updateConversationIsBlock],
  ] as const;
  // The switches keep no state: they show what the conversation says, and a tap merely asks the
  // client for the change.
  return (
    <ImKitList>
      {switches.map(([title, isOn, change]) => (
        <ImKitListItem
          key={title}
          title={title}
          isSwitch
          switchColor={ACCENT}
          switchIsCheck={isOn}
          onSwitchChange={({ detail }) => void change(conversation, detail.value)}
        />
      ))}
    </ImKitList>
  );
});

function LeaveButton({ conversation, isOwner, goBack }: ViewProps & { isOwner: boolean }) {
  const { conversationType, peer } = conversation;
  // The wording and the action come together from the type and the ownership, so the button, the
  // question and what is done agree.
  const { name, question, leave } = leavingOf(conversationType, isOwner);
  const submit = useSubmit(name);
  // Nothing is left before the user confirms. The host's `goBack` takes precedence over
  // `returnToList` as the way out.
  const ask = () =>
    pageFramework.showModal({
      content: question,
      onConfirm: () => void submit(() => leave(peer), goBack ?? returnToList),
    });
  return <FooterButton text={name} onClick={ask} />;
}

const Settings = observer(({ conversation, ...routes }: ViewProps) => {
  const { conversationType, peer, targetGroup, targetUser } = conversation;
  const isGroup = conversationType !== 'C2C';
  // Both numbers pass through `nrOf` so that they are compared in one form. In a chat with one
  // person this is always false.
  const isOwner = isGroup && nrOf(targetGroup.Owner) === nrOf(imClient.currentUser.IMNr);
  const onOpen = (nr: IMNr) => go(routes.routesFriendDetail, 'friendDetail', nr);
  const onSelect: SelectContacts = (action) =>
    go(
      routes.routesChatDetailContactSelect,
      'chatDetailContactSelect',
      action,
      conversationType,
      peer,
    );
  // Taken out so that the check below narrows its type; the spread then puts the checked number
  // back into the user. Without a number, or for a built-in account, the person's box is left out
  // and the switches remain.
  const { IMNr } = targetUser;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {isGroup && (
          <>
            <MemberBox group={targetGroup} isOwner={isOwner} onOpen={onOpen} onSelect={onSelect} />
            <GroupInfo group={targetGroup} isOwner={isOwner} />
            <View style={styles.gap} />
          </>
        )}
        {!isGroup && IMNr && !imClient.isBuildin(IMNr) && (
          <PersonBox user={{ ...targetUser, IMNr }} onOpen={onOpen} onSelect={onSelect} />
        )}
        <Switches conversation={conversation} />
      </ScrollView>
      {isGroup && <LeaveButton conversation={conversation} isOwner={isOwner} {...routes} />}
    </View>
  );
});

/** Stays as it was found: a group that has just been left shows until the page goes. */
function Found({ conversationType, peer, ...routes }: Props) {
  // The initialiser runs once, so another `peer` is not followed while this stays mounted.
  const [conversation] = useState(() => imClient.findConversation(conversationType, peer));
  // A chat with one person needs no more than its conversation, whereas a group must also have its
  // record, recognised by its number. A group conversation whose `targetGroup` has no `IMNr`
  // therefore ends at the empty notice.
  const isKnown = conversationType === 'C2C' || conversation?.targetGroup.IMNr;
  if (!conversation || !isKnown) return <AntResult noData />;
  return <Settings conversation={conversation} {...routes} />;
}

/** The settings of a conversation; of a group also who is in it and what it is called. */
export const ChatDetail = (props: Props) => (
  <WhenStarted>
    <Found {...props} />
  </WhenStarted>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 20 },
  gap: { height: 10 },
});
