/*
 * Hosts the choice of contacts for a conversation. The action and the conversation type together
 * decide the title, and the view gets both along with the peer.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { screen, useOpen } from '@/navigation';
import { ContactSelect } from '../components/im';
import { selectTitle } from '../components/im/contacts/selectOptions';
import type { IMConversationType, IMNr } from '../core';

interface Props extends HostProps {
  action: 'view' | 'add' | 'remove';
  conversationType: IMConversationType;
  peer: IMNr;
}

/**
 * A chat goes through replaceWithAnimation and not through `open`, so it takes the place of this
 * screen. That call wants the component itself, hence the lookup with `screen`.
 */
export function ContactSelectScreen({ navigator, action, conversationType, peer }: Props) {
  const open = useOpen(navigator);
  return (
    <HostScreen title={selectTitle(action, conversationType)} navigator={navigator}>
      <ContactSelect
        action={action}
        conversationType={conversationType}
        peer={peer}
        navigator={navigator}
        routesChat={(conversationType, peer) =>
          navigator.replaceWithAnimation({
            component: screen('ChatScreen'),
            passProps: { conversationType, peer },
          })
        }
        routesFriendDetail={(userNr) => open('FriendDetailScreen', { userNr })}
      />
    </HostScreen>
  );
}
