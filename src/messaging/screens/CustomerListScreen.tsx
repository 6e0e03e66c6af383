/*
 * Lists the customers and leads to the details of one. For a booking, `booking` and `url` go on to
 * the list unchanged, together with the navigator; the screen itself does not act on them.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { CustomerList } from '../components/im';

interface Props extends HostProps {
  /** A tap books for the customer on the page at `url`. */
  booking?: boolean;
  url?: string;
}

export function CustomerListScreen({ navigator, booking, url }: Props) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="我的客人" navigator={navigator}>
      <CustomerList
        booking={booking}
        url={url}
        navigator={navigator}
        routesFriendDetail={(userNr) => open('FriendDetailScreen', { userNr })}
      />
    </HostScreen>
  );
}
