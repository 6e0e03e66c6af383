import { HostScreen, type HostProps } from '@/components/HostScreen';

export const ConversationListPage = ({ navigator }: HostProps) => (
  <HostScreen title="消息" navigator={navigator}>
    {null}
  </HostScreen>
);
