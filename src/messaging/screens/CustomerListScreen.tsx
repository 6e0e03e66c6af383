import { CustomerList } from '../components/im';
import { HostScreen, useOpen, type HostProps } from './HostScreen';
import type { ShareData } from './ShareData';

interface Props extends HostProps {
  /** A tap books for the customer on the page at `url`. */
  booking?: boolean;
  url?: string;
  /** A page to share with the customer who is chosen. */
  ShareData?: ShareData;
}

export function CustomerListScreen({ navigator, booking, url, ShareData }: Props) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="我的客人" navigator={navigator}>
      <CustomerList
        booking={booking}
        url={url}
        navigator={navigator}
        routesFriendDetail={(userNr) =>
          ShareData
            ? open('ChatScreen', { ShareData, conversationType: 'C2C', peer: userNr })
            : open('FriendDetailScreen', { userNr })
        }
      />
    </HostScreen>
  );
}
