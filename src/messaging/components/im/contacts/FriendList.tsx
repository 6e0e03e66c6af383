import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { imClient } from '../../../core';
import { go, type IMClientRoutes } from '../../../routes';
import { AntResult } from '../..';
import { WhenStarted } from '../Waiting';
import { withLetters } from './contactGroups';
import { ContactItem } from './ContactItem';
import { contactPictures } from './contactPictures';
import { rowOfUser, search, type ContactRow } from './contactRows';
import { EntryList } from './EntryList';
import { SearchField } from './SearchField';
import { useInNameOrder } from './useInNameOrder';

type Open<Name extends keyof IMClientRoutes> = (...args: Parameters<IMClientRoutes[Name]>) => void;

export interface FriendListProps {
  routesContactFriend?: Open<'contactFriend'>;
  routesContactGroup?: Open<'contactGroup'>;
  routesContactCustomer?: Open<'contactCustomer'>;
  routesContactOrganization?: Open<'contactOrganization'>;
  routesContactLabel?: Open<'contactLabel'>;
  routesChat?: Open<'chat'>;
  routesFriendDetail?: Open<'friendDetail'>;
}

/** Where the adviser finds people: by what they are to him, by letter, or by a search. */
const Entrances = observer(function Entrances(routes: FriendListProps) {
  const isStaff = imClient.currentUser.RoleType === 'INCU';
  return (
    <>
      <ContactItem
        arrow
        title="新的朋友"
        thumb={contactPictures.newFriend}
        onClick={() => go(routes.routesContactFriend, 'contactFriend')}
      />
      <ContactItem
        arrow
        title="我的群组"
        thumb={contactPictures.group}
        onClick={() => go(routes.routesContactGroup, 'contactGroup')}
      />
      {isStaff && (
        <>
          <ContactItem
            arrow
            title="我的客户"
            thumb={contactPictures.customer}
            onClick={() => go(routes.routesContactCustomer, 'contactCustomer')}
          />
          <ContactItem
            arrow
            title="组织架构"
            thumb={contactPictures.organization}
            onClick={() => go(routes.routesContactOrganization, 'contactOrganization')}
          />
        </>
      )}
      <ContactItem
        arrow
        title="标签联系人"
        thumb={contactPictures.tag}
        onClick={() => go(routes.routesContactLabel, 'contactLabel')}
      />
    </>
  );
});

const keyOf = ({ conversationType, peer }: ContactRow) => conversationType + peer;

/** The home of the contacts: ways to all kinds of people, the user's own by letter, and a search. */
export const FriendList = observer(function FriendList(routes: FriendListProps) {
  const { routesChat, routesFriendDetail } = routes;
  const [filter, setFilter] = useState('');
  const users = useInNameOrder(imClient.contantUsers);
  const contacts = useMemo(
    () => withLetters(users).map((entry) => (typeof entry === 'string' ? entry : rowOfUser(entry))),
    [users],
  );
  const entries = filter ? search(users, imClient.contantGroups, filter) : contacts;

  const header = (
    <>
      <SearchField value={filter} onChange={setFilter} />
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
