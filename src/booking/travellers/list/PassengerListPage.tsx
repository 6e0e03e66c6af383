import { useEffect, useState } from 'react';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import type { Passenger } from '@/booking/common/travellers/travellers';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { screen, usePage, useReturn } from '@/navigation';
import { analytics } from '@/net/Analytics';
import type { PassengerRecord } from '@/net/services/PassengerInfo';
import { PassengerList } from './PassengerList';
import { PassengerListStore, type PassengerChoice } from './PassengerListStore';

interface Props extends HostProps, PassengerChoice {
  /** Takes those who travel, each with the certificate for this journey. */
  addPassengers: (passengers: readonly Passenger[]) => void;
}

/** Answers which of his own travellers the booker takes onto an order. */
export function PassengerListPage({ navigator, addPassengers, ...choice }: Props) {
  const page = usePage()!;
  const [store] = useState(() => new PassengerListStore(choice));
  useEffect(() => {
    void store.list.reload();
    analytics({ AccessURL: '旅客列表', PageTypeCode: 'I', PageFunctionCode: 'OT' });
  }, [store]);
  // While a form lies above there is time until its reader returns; it may also tell later.
  const renew = () => void (page.onTop && store.renew());
  useReturn(renew);

  const edit = (passenger: PassengerRecord | null) =>
    page.push({
      type: 'Bottom',
      component: screen('PassengerEditPage'),
      passProps: {
        passenger,
        selectedCertificate: passenger && store.certificateToEdit(passenger),
        ProductCategoryID: choice.ProductCategoryID,
        lastDay: store.lastDay,
        refresh: store.update,
        renew,
      },
    });
  return (
    <HostScreen
      title={locale.booking_take_advantage_of_the_opportunity}
      navigator={navigator}
      rightText={locale.booking_newly_added}
      onRightClick={() => edit(null)}
    >
      <PassengerList store={store} onEdit={edit} />
      <SubmitBar
        text={locale.booking_determine}
        onPress={() => page.answer(() => addPassengers(store.passengers))}
      />
    </HostScreen>
  );
}
