/*
 * Lets the user choose at most one visa for an order's flights. The search joins the journey's
 * days and cities with the first landing abroad, the shared choice page shows what was found, and
 * the choice goes back through `refresh` as a selection built from the flights and the number of
 * passengers.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { AirSummary } from '@/booking/common/flights';
import type { VisaSelection } from '@/booking/common/order/addOns';
import type { HostProps } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import { firstPlaceAbroad, journeyRequest, type SearchedJourney } from './journey';
import { ProductChoicePage } from './ProductChoicePage';
import { fetchVisas, isVisaOf, visaSelection } from './visas';

interface Props extends HostProps {
  param: SearchedJourney;
  /** Everybody on the order: only their number counts. */
  passengers: readonly object[];
  selectedFlights: readonly AirSummary[];
  /** What the order has so far. */
  productVisa?: VisaSelection | null;
  /** The list is always empty; without a selection the order shall have no visa. */
  refresh: (travellers: readonly never[], selection?: VisaSelection) => void;
}

/** Adds a visa to an order of flights abroad. */
export const VisaProductListPage = observer((props: Props) => {
  const { param, passengers, selectedFlights: flights, productVisa, refresh } = props;
  // The empty dependency list reports one visit per mount, however often the observer renders
  // again.
  useEffect(() => {
    analytics({ AccessURL: '签证列表', PageTypeCode: 'I', PageFunctionCode: 'OT' });
  }, []);
  // Confirming before the list has arrived hands the earlier visa back, so the order keeps it.
  return (
    <ProductChoicePage
      title={locale.booking_visa_products}
      load={async (signal) => {
        // The destination has to be known before the search starts. When nothing lies abroad it is
        // undefined, and the search goes out all the same.
        const journey = {
          ...journeyRequest(param, flights),
          OfficeID: bookingUser()?.CorpCode,
          DestinationIataCode: await firstPlaceAbroad(param, flights),
        };
        return fetchVisas(journey, signal);
      }}
      look={({ VisaName, MinPrice }) => ({
        name: VisaName,
        prices: [[MinPrice, locale.booking_people, locale.booking_share]],
      })}
      earlier={productVisa}
      isEarlier={isVisaOf}
      selectionOf={(visa) => visaSelection(visa, flights, passengers.length)}
      onConfirm={(selection) => refresh([], selection)}
    />
  );
});
