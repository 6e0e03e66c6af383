/*
 * Draws one list in two states, switched by the search text. While it is empty, the list holds the
 * user's contacts under their letters, below the entrances to the other pages, and a tap opens a
 * profile. Once something is typed, contacts and groups that match take their place, and a tap
 * opens the chat. Both states use the same kind of row, so `EntryList` and `ContactItem` serve
 * them alike.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { imClient } from '@/messaging/core';
import { isStaff } from '@/messaging/core/contacts';
import { go, type Open } from '@/messaging/routes';
import { AntResult } from '../..';
import { WhenStarted } from '../WhenStarted';
import { withLetters } from './contactGroups';
import { ContactItem } from './ContactItem';
import { contactPictures } from './contactPictures';
import { rowOfUser, search, type ContactRow } from './contactRows';
import { EntryList } from '@/components/list/EntryList';
import { ContactSearch } from './ContactSearch';
import { useInNameOrder } from './useInNameOrder';

export interface FriendListProps {
  routesContactFriend?: Open<'contactFriend'>;
  routesContactGroup?: Open<'contactGroup'>;
  routesContactCustomer?: Open<'contactCustomer'>;
  routesContactOrganization?: Open<'contactOrganization'>;
  routesContactLabel?: Open<'contactLabel'>;
  routesChat?: Open<'chat'>;
  routesFriendDetail?: Open<'friendDetail'>;
}

/**
 * The title is also the React key of its row, so no two entrances may share one.
 */
type Entrance = [title: string, picture: ImageSourcePropType, open: () => void];

/** Where the adviser finds people by what they are to him. */
const Entrances = observer(function Entrances(routes: FriendListProps) {
  const { newFriend, group, customer, organization, tag } = contactPictures;
  const forStaff: Entrance[] = [
    ['我的客户', customer, () => go(routes.routesContactCustomer, 'contactCustomer')],
    ['组织架构', organization, () => go(routes.routesContactOrganization, 'contactOrganization')],
  ];
  // Staff get their two extra entrances between the groups and the labels. The current user is
  // read while drawing, inside an observer, so the rows follow when he changes.
  const entrances: Entrance[] = [
    ['新的朋友', newFriend, () => go(routes.routesContactFriend, 'contactFriend')],
    ['我的群组', group, () => go(routes.routesContactGroup, 'contactGroup')],
    ...(isStaff(imClient.currentUser) ? forStaff : []),
    ['标签联系人', tag, () => go(routes.routesContactLabel, 'contactLabel')],
  ];
  return entrances.map(([title, picture, open]) => (
    <ContactItem key={title} arrow title={title} thumb={picture} onClick={open} />
  ));
});

/**
 * The type belongs in the key because a search mixes people and groups: the number '1001' gives
 * 'C2C1001' for a person and 'Group1001' for a group.
 */
const keyOf = ({ conversationType, peer }: ContactRow) => conversationType + peer;

/** The home of the contacts: ways to all kinds of people, the user's own by letter, and a search. */
export const FriendList = observer(function FriendList(routes: FriendListProps) {
  const { routesChat, routesFriendDetail } = routes;
  const [filter, setFilter] = useState('');
  const users = useInNameOrder(imClient.contantUsers);
  // Texts among the entries are the letter headings and pass through as they are; users become
  // rows. It is worked out again only for another `users`, not for each letter typed into the
  // search.
  const contacts = useMemo(
    () => withLetters(users).map((entry) => (typeof entry === 'string' ? entry : rowOfUser(entry))),
    [users],
  );
  // `contacts` holds headings between its rows, which is why the index is offered only without a
  // filter.
  const entries = filter ? search(users, imClient.contantGroups, filter) : contacts;

  // The search field stays first in both states, so it keeps its place while the entrances go and
  // come back.
  const header = (
    <>
      <ContactSearch value={filter} onChange={setFilter} />
      {!filter && <Entrances {...routes} />}
      {!entries.length && (
        <WhenStarted>
          <AntResult noData />
        </WhenStarted>
      )}
    </>
  );
  return (
    <EntryList
      entries={entries}
      header={header}
      hasIndex={!filter}
      search={filter}
      keyOf={keyOf}
      renderRow={({ peer, ...row }) => (
        <ContactItem
          {...row}
          onClick={() =>
            filter
              ? go(routesChat, 'chat', row.conversationType, peer)
              : go(routesFriendDetail, 'friendDetail', peer)
          }
        />
      )}
    />
  );
});
