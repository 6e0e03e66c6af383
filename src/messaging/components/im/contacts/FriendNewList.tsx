/*
 * Lists friend requests in two groups, the recent ones above the expired ones, and lets the user
 * accept those still open. `Requests` reads them from the observed client, and each `Row` derives
 * its label and button from the request itself. With no requests at all, `NoRequests` takes over
 * and asks for them once more; when some arrive in the client, the list replaces it.
 */
import { observer } from 'mobx-react-lite';
import { imClient, type IMFutureFriend } from '@/messaging/core';
import { loadFutureFriends } from '@/messaging/core/contacts';
import { go, type Open } from '@/messaging/routes';
import { AntResult } from '../..';
import { useSubmit } from '@/components/load/useSubmit';
import { Waiting } from '@/components/load/Waiting';
import { WhenStarted } from '../WhenStarted';
import { nameOf } from './contactGroups';
import { ContactItem } from './ContactItem';
import { EntryList } from '@/components/list/EntryList';
import { useLoading } from '@/components/load/Loading';

interface Props {
  routesFriendDetail?: Open<'friendDetail'>;
}

/**
 * Added counts before expired, so a request that is both reads '已添加'. No state means it is still
 * open, and only then does the row offer the accept button.
 */
function stateOf({ isAdded, isExpire }: IMFutureFriend) {
  if (isAdded) return '已添加';
  return isExpire ? '已过期' : undefined;
}

interface RowProps extends Props {
  request: IMFutureFriend;
  accept: (request: IMFutureFriend) => void;
}

const Row = observer(({ request, accept, routesFriendDetail }: RowProps) => {
  const { user, wording } = request;
  const state = stateOf(request);
  return (
    <ContactItem
      conversationType="C2C"
      faceUrlPath={user.FaceUrlPath}
      title={nameOf(user)}
      note={wording}
      extraText={state}
      buttonText={state ? undefined : '接受'}
      buttonClick={() => accept(request)}
      onClick={() => go(routesFriendDetail, 'friendDetail', user.IMNr)}
    />
  );
});

/** There are none, or they did not come when messaging started. */
const NoRequests = observer(() => {
  // The loaded value is not used here. The rows come from `imClient.futureFriends`, which the
  // parent observes, so this only has to tell an empty answer from a wait or a failure.
  const loading = useLoading(() => loadFutureFriends(imClient));
  if (loading.status === 'ready') return <AntResult noData />;
  return <Waiting failure={loading.failure} onRetry={() => void loading.reload()} />;
});

/**
 * Leaves out the heading of an empty group: no recent and two older requests give just '三天前' and
 * its two rows.
 */
const under = (heading: string, requests: IMFutureFriend[]) =>
  requests.length ? [heading, ...requests] : [];

const Requests = observer((props: Props) => {
  const submit = useSubmit('接受好友申请');
  const accept = (request: IMFutureFriend) =>
    void submit(
      () => imClient.friendResponse(request, 'Agree'),
      () => undefined,
    );
  const { futureFriends } = imClient;
  const older = futureFriends.filter((request) => request.isExpire);
  // Taken as the remainder of `older`, so each request stands in exactly one group and both keep
  // the client's order.
  const recent = futureFriends.filter((request) => !older.includes(request));
  if (!futureFriends.length) return <NoRequests />;
  return (
    <EntryList
      entries={[...under('三天内', recent), ...under('三天前', older)]}
      keyOf={({ user, createTime }) => user.IMNr + createTime}
      renderRow={(request) => <Row request={request} accept={accept} {...props} />}
    />
  );
});

/** Who asks to become a friend. */
export const FriendNewList = (props: Props) => (
  <WhenStarted>
    <Requests {...props} />
  </WhenStarted>
);
