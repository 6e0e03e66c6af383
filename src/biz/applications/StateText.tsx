/*
 * Shows the server's own wording for an application's state, in a colour chosen from its StatusID.
 */
import { observer } from 'mobx-react-lite';
import { ApplicationState } from '@/booking/common/order/applicationState';
import { COLORS, TEXT, theme } from '@/components/theme';
import type { BusinessTripApplication } from '@/net/services/BusinessTrip';
import { Text } from '@/platform/Text';
import { isPending } from './application';

function colourOf(application: BusinessTripApplication) {
  if (isPending(application)) return COLORS.textWaiting;
  // A StatusID that is neither pending nor approved ends in the secondary colour, so a number
  // unknown here needs no case of its own.
  return application.StatusID === ApplicationState.approved
    ? theme.color.brandTap
    : COLORS.textSecondary;
}

/** How far an application is: orange while it waits, green once it can be booked. */
export const StateText = observer(({ application }: { application: BusinessTripApplication }) => (
  <Text style={[TEXT.note, { color: colourOf(application) }]}>{application.StatusCName}</Text>
));
