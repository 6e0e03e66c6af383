import { observer } from 'mobx-react-lite';
import { imClient, imDisplayFormat, IMUtils } from '../../../core';
import { nrOf, type IMGroup } from '../../../core/records';
import { go, type IMClientRoutes } from '../../../routes';
import { AntResult } from '../..';
import { WhenStarted } from '../Waiting';
import { ContactItem } from './ContactItem';
import { EntryList } from './EntryList';

interface Props {
  routesChat?: (...args: Parameters<IMClientRoutes['chat']>) => void;
}

const { getGroupName } = imDisplayFormat;
const byName = IMUtils.createCompare<IMGroup>(getGroupName);

const Row = observer(({ group, routesChat }: Props & { group: IMGroup }) => (
  <ContactItem
    conversationType="Group"
    groupFaceUrlPaths={group.Members?.slice(0, 4).map(({ FaceUrlPath = '' }) => FaceUrlPath)}
    title={getGroupName(group)}
    onClick={() => go(routesChat, 'chat', 'Group', group.IMNr)}
  />
));

const Groups = observer(({ routesChat }: Props) => {
  const groups = [...imClient.contantGroups].sort(byName);
  if (!groups.length) return <AntResult noData />;
  return (
    <EntryList
      entries={groups}
      keyOf={({ IMNr }) => nrOf(IMNr)}
      renderRow={(group) => <Row group={group} routesChat={routesChat} />}
    />
  );
});

/** The user's groups, by name. */
export const GroupList = (props: Props) => (
  <WhenStarted>
    <Groups {...props} />
  </WhenStarted>
);
