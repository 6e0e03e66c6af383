/*
 * Lets the user tick contacts for the tag that the client holds as being edited. Ticks go straight
 * to `imClient` through `checkMembers`, so this component has no state of its own for them. The
 * button hands `ask` two steps, taking over the ticked members and going back.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Navigator } from '@/navigation';
import { imClient } from '@/messaging/core';
import { checkMembers, takeCheckedMembers } from '@/messaging/core/tagEditing';
import { FooterButton } from '../FooterButton';
import { WhenStarted } from '../WhenStarted';
import { useAsk } from '@/components/load/useSubmit';
import { goBack } from './goBack';
import { SearchableContacts } from './SearchableContacts';

interface Props {
  /**
   * Without it `goBack` turns to the page framework instead.
   */
  navigator?: Pick<Navigator, 'pop'>;
}

const Members = observer(({ navigator }: Props) => {
  const ask = useAsk();
  const confirm = () =>
    ask(
      () => takeCheckedMembers(imClient),
      () => goBack(navigator),
    );
  // The ticked members are passed as a function, because `SearchableContacts` reads them
  // untracked; reading them here would make this observer watch them.
  return (
    <View style={styles.page}>
      <SearchableContacts
        multiSelect
        data={imClient.contantUsers}
        getChecked={() => imClient.currentEditingUserTagChekedMembers}
        onContactUsersCheckedChanged={(nrs) => checkMembers(imClient, nrs)}
      />
      <FooterButton text="确定" onClick={() => void confirm()} />
    </View>
  );
});

/** Chooses the members of the tag that is being edited on the page below. */
export const LabelMembers = (props: Props) => (
  <WhenStarted>
    <Members {...props} />
  </WhenStarted>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
