import { useState } from 'react';
import { dial } from '../../components/openLink';
import { Alert } from '../../platform/Alert';
import { FriendDetail } from '../components/im';
import type { IMNr } from '../core';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { useOpen } from '../../navigation';

interface Props extends HostProps {
  userNr: IMNr;
}

const askToCall = (phone: string) =>
  Alert.alert('拨打电话', phone, [
    { text: '确定', onPress: () => void dial(phone) },
    { text: '取消', style: 'cancel' },
  ]);

export function FriendDetailScreen({ navigator, userNr }: Props) {
  const open = useOpen(navigator);
  const [title, setTitle] = useState('联系人');
  return (
    <HostScreen title={title} navigator={navigator}>
      <FriendDetail
        userNr={userNr}
        navigator={navigator}
        onGetContactUser={({ Name, IMNr }) => setTitle(Name || String(IMNr))}
        onPhoneCall={askToCall}
        routesChat={(conversationType, peer) => open('ChatScreen', { conversationType, peer })}
      />
    </HostScreen>
  );
}
