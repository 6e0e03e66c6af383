import { joined, sure } from '@/components/load/Change';
import { answerOf } from '@/net/answers';
import { BusinessTrip } from '@/net/services/BusinessTrip';

/** States of a travel application on which something depends; their names come with it. */
export const ApplicationState = { approved: 4, used: 5, closed: 6 } as const;

/** Marks an application as used, or closes it. A lost answer is looked up in it. */
export const changeState = (ID: number, StatusID: number) =>
  joined(`application ${ID} ${StatusID}`, () =>
    sure(
      () => BusinessTrip.BTAUpdateStatus({ ID, StatusID }),
      async () => {
        const { Detail } = await answerOf(() => BusinessTrip.BusinessTripApplicationByID({ ID }));
        return Detail?.StatusID === StatusID ? {} : undefined;
      },
    ),
  );
