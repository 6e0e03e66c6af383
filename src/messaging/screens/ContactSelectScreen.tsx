import { HostScreen, type HostProps } from '@/components/HostScreen';
import { screen, useOpen } from '@/navigation';
import { ContactSelect } from '../components/im';
import type { IMConversationType, IMNr } from '../core';

interface Props extends HostProps {
  action: 'view' | 'add' | 'remove';
  conversationType: IMConversationType;
  peer: IMNr;
}

const titles: Partial<Record<string, string>> = {
  'Group view': '群成员',
  'Group add': '添加成员',
  'Group remove': '删除成员',
  'C2C add': '发起群聊',
};

export function ContactSelectScreen({ navigator, action, conversationType, peer }: Props) {
  const open = useOpen(navigator);
  return (
    <HostScreen
      title={titles[`${conversationType} ${action}`] ?? '选择联系人'}
      navigator={navigator}
    >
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
