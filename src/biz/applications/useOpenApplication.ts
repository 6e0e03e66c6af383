import { useOpen, type Navigator } from '@/navigation';
import type { BusinessTripApplication } from '@/net/services/BusinessTrip';

/** Opens an application, and tells when it has got into another state there. */
export function useOpenApplication(
  navigator: Navigator,
  onChange: (ID: number) => void,
  /** 1 for those who approve it. */
  type?: 1,
) {
  const open = useOpen(navigator);
  return ({ ID, StatusID: known }: BusinessTripApplication) => {
    let state = known;
    open('BusinessTripApplicationDetailPage', {
      ID,
      type,
      RefreshEvent: (_, StatusID) => {
        if (StatusID !== state) onChange(ID);
        state = StatusID;
      },
    });
  };
}
