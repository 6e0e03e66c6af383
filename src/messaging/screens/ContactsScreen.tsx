/*
 * Shows the contacts and, when given ShareData, serves to choose who gets it. While sharing, the
 * bar drops its text for adding friends, and a friend leads to a chat instead of his details. The
 * list of groups receives ShareData too, so that the page reaches a group chat one screen later.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { FriendList } from '../components/im';
import type { IMConversationType, IMNr } from '../core';
import type { ShareData } from './ShareData';

interface Props extends HostProps {
  /** A page to share: whoever is chosen gets it. */
  ShareData?: ShareData;
}

export function ContactsScreen({ navigator, ShareData }: Props) {
  const open = useOpen(navigator);
  // Passes ShareData even when it is undefined, which gives an ordinary chat. While sharing,
  // friend 10001 becomes a chat of type 'C2C' with peer 10001.
  const openChat = (conversationType: IMConversationType, peer: IMNr) =>
    open('ChatScreen', { ShareData, conversationType, peer });
  return (
    <HostScreen
      title="联系人"
      navigator={navigator}
      rightText={ShareData ? undefined : '添加朋友'}
      onRightClick={() => open('AddFriendScreen')}
    >
      <FriendList
        routesContactFriend={() => open('NewFriendsScreen')}
        routesContactGroup={() => open('GroupListScreen', { ShareData })}
        routesContactCustomer={() => open('CustomerListScreen')}
        routesContactLabel={() => open('LabelListScreen')}
        routesContactOrganization={() => open('OrganizationScreen')}
        routesChat={openChat}
        routesFriendDetail={(userNr) =>
          ShareData ? openChat('C2C', userNr) : open('FriendDetailScreen', { userNr })
        }
      />
    </HostScreen>
  );
}
