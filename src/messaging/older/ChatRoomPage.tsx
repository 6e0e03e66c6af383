import { HostScreen, type HostProps } from '@/components/HostScreen';

export const ChatRoomPage = ({ navigator }: HostProps) => (
  <HostScreen title="聊天" navigator={navigator}>
    {null}
  </HostScreen>
);
