/*
 * Lists paths of messaging's pages and opens the pressed one in PathPage, on the navigator of the
 * page around the list.
 */
import type { Example } from '@/components/dev/Examples';
import { useOpen, usePage } from '@/navigation';
import { ImKitList, ImKitListItem } from '../../components';
import { pagePaths } from '../../core';

/**
 * A path is also the React key of its item, so no two may be equal. The order here is the order
 * shown.
 */
const paths = [
  pagePaths.chatList(),
  pagePaths.chat('C2C', '10102'),
  pagePaths.chatDetail('Group', '300001'),
  pagePaths.chatDetailContactSelect('add', 'Group', '300001'),
  pagePaths.friendList(),
  pagePaths.friendDetail('10101'),
  pagePaths.contactFriend(),
  pagePaths.contactGroup(),
  pagePaths.contactCustomer(),
  pagePaths.contactOrganization(),
  pagePaths.contactLabel(),
  pagePaths.contactLabelEditor(),
  pagePaths.contactLabelEditorMembers(),
  pagePaths.myConsultant(),
  // Nothing leads to these.
  ...['friend-add', 'friend-validation', 'input-item', 'test', 'flexbox'].map(
    (name) => `/pages/demo/${name}`,
  ),
];

function Paths() {
  // Needs a page around it: without one, reading navigator throws as the example renders.
  const open = useOpen(usePage()!.navigator);
  // Titles drop the common start, so '/pages/demo/test' is listed as 'test'.
  return (
    <ImKitList>
      {paths.map((path) => (
        <ImKitListItem
          key={path}
          title={path.replace('/pages/demo/', '')}
          arrow="right"
          onClick={() => open('PathPage', { path })}
        />
      ))}
    </ImKitList>
  );
}

export const pathPages: Example[] = [{ title: '按路径打开', Example: Paths }];
