import { useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { OrganizationList } from '../components/im';

interface Props extends HostProps {
  /** The unit to show; none stands for the top. */
  parentCode?: string;
}

/** One level of the organisation. Each unit that is tapped opens one more of these. */
export function OrganizationScreen({ navigator, parentCode }: Props) {
  const open = useOpen(navigator);
  const [title, setTitle] = useState('组织架构');
  return (
    <HostScreen title={title} navigator={navigator}>
      <OrganizationList
        parentCode={parentCode}
        onGetOrganization={(unit) => unit && setTitle(unit.Name)}
        routesFriendDetail={(userNr) => open('FriendDetailScreen', { userNr })}
        routesContactOrganization={(_scopeTypeID, code) =>
          open('OrganizationScreen', { parentCode: code })
        }
      />
    </HostScreen>
  );
}
