import { useState } from 'react';
import type { IMNr, IMOrganization } from '../core';
import { HostScreen, useOpen, type HostProps } from './HostScreen';
import { OrganizationList } from './views';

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
        navigator={navigator}
        onGetOrganization={(unit?: IMOrganization) => unit && setTitle(unit.Name)}
        routesFriendDetail={(userNr: IMNr) => open('FriendDetailScreen', { userNr })}
        routesContactOrganization={(_scopeTypeID?: string, code?: string) =>
          open('OrganizationScreen', { parentCode: code })
        }
      />
    </HostScreen>
  );
}
