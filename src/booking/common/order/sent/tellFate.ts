import { globals } from '@/globals';
import { locale } from '@/i18n/locale';
import { screen } from '@/navigation';
import { Alert } from '@/platform/Alert';
import type { Submission } from '../submission';
import { signText, type OrderSign } from './orderSign';

/** The order's own page, wherever its booker is. */
const openOrder = (OrderId: string, BookerID: string) =>
  globals.navigatorInstance?.push({
    component: screen('OrderDetailPage'),
    passProps: { OrderId, BookerID },
  });

/**
 * Tells what became of an order to somebody who doesn't look at its form any more. `isUnexpected`: he has read
 * that there is none.
 */
export function tellFate(
  submission: Submission,
  record?: { sign: OrderSign; BookerID: string },
  isUnexpected = false,
) {
  const { status } = submission;
  if (status === 'asked again') return undefined;
  const lines = (...texts: string[]) =>
    [record && signText(record.sign), ...texts].filter(Boolean).join('\n');
  const close = { text: locale.booking_determine, style: 'cancel' } as const;
  if (status === 'placed') {
    const { SOShortNr } = submission.order;
    return Alert.alert(
      isUnexpected ? locale.booking_placedAfterAll : locale.booking_submit_order_successfully,
      lines(`${locale.orderNum}: ${SOShortNr}`),
      [
        close,
        {
          text: locale.booking_seeOrder,
          onPress: () => openOrder(SOShortNr, record?.BookerID ?? ''),
        },
      ],
    );
  }
  if (status === 'unknown')
    return Alert.alert(locale.booking_fateUnknown, lines(locale.booking_fateWillBeTold), [close]);
  const { title, message } = submission;
  return Alert.alert(title || locale.booking_notSubmitted, lines(message), [close]);
}
