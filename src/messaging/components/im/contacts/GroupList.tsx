/*
 * Turns the client's groups into rows, each of which opens its group chat, or shows the no-data
 * page when there are none.
 */
import { observer } from 'mobx-react-lite';
import { imClient } from '@/messaging/core';
import { go, type Open } from '@/messaging/routes';
import { AntResult } from '../..';
import { WhenStarted } from '../WhenStarted';
import { ContactItem } from './ContactItem';
import { rowsOfGroups } from './contactRows';
import { EntryList } from '@/components/list/EntryList';

interface Props {
  routesChat?: Open<'chat'>;
}

const Groups = observer(({ routesChat }: Props) => {
  // Read inside the observer, so the list follows the client's groups. A group's number alone will
  // do as the key here, as no people are mixed in.
  const groups = rowsOfGroups(imClient.contantGroups);
  if (!groups.length) return <AntResult noData />;
  return (
    <EntryList
      entries={groups}
      keyOf={({ peer }) => peer}
      renderRow={({ peer, ...row }) => (
        <ContactItem {...row} onClick={() => go(routesChat, 'chat', 'Group', peer)} />
      )}
    />
  );
});

/** The user's groups, by name. */
export const GroupList = (props: Props) => (
  <WhenStarted>
    <Groups {...props} />
  </WhenStarted>
);
