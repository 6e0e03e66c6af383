/*
 * Shows the guests of one room of the order, as plain facts or as a form. The room is looked up in
 * the store by `index`, and changes go back through `editRoom` for the whole room or `editGuest`
 * for one place in it. The functions from `guests` work out the new room, so nothing is altered in
 * place here. Choosing travellers and editing one happen on other pages, which answer later
 * through the callbacks given to them.
 */
import { observer } from 'mobx-react-lite';
import { AddLink } from '@/booking/common/show/AddLink';
import { LIKELY_AGE } from '@/booking/common/travellers/ages';
import type { Employee } from '@/booking/common/travellers/travellers';
import { Fact, FormCard, Inside } from '@/components/form/FormCard';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { ProductCategory } from '@/net/services/ProductCategory';
import { Text } from '@/platform/Text';
import { ageText, GuestRow } from './GuestRow';
import {
  recordOfEmployee,
  takesAnyLetters,
  withMaster,
  withNewest,
  withPassengers,
  withRecord,
  type HotelGuest,
  type Room,
} from './guests';
import type { HotelOrderStore } from './HotelOrderStore';

interface Props {
  store: HotelOrderStore;
  /** From 0. */
  index: number;
  readOnly?: boolean;
}

/**
 * Counts from 1 for people: index 0 is room 1.
 */
const titleOf = (index: number) => `${locale.hotels_room}${index + 1}`;
const guestName = (place: number) => `${locale.hotels_guest}${place + 1}`;

/** Who sleeps in a room. */
export const RoomOccupantsBlock = observer(({ store, index, readOnly }: Props) => {
  // `index` must be that of a room in the store; past the end the guests could not be listed.
  const room = store.occupants[index]!;
  return readOnly ? (
    <FormCard title={titleOf(index)}>
      <Guests room={room} />
    </FormCard>
  ) : (
    <RoomForm store={store} index={index} />
  );
});

/**
 * Places serve as keys, since guests typed in by hand have no code and the order within a room is
 * fixed.
 */
const Guests = ({ room }: { room: Room }) => (
  <Inside>
    {room.map((guest, place) => (
      <Fact key={place} label={guestName(place)}>
        {[
          <Text isName key="name">{`${guest.FirstNameEn}/${guest.LastNameEn}`}</Text>,
          ` ${ageText(guest)}${guest.Master ? ` ${locale.hotels_mainGuest}` : ''}`,
        ]}
      </Fact>
    ))}
  </Inside>
);

const RoomForm = observer(({ store, index }: Omit<Props, 'readOnly'>) => {
  const open = useOpen(usePage()!.navigator);
  const { occupants, occupantsQty: qty, chosen } = store;
  const room = occupants[index]!;
  // Only guests with a code can be shown as already chosen. Those typed in are not passed on, yet
  // `withPassengers` keeps them while there is space. For 2 adults and 1 child up to 3 may be
  // chosen.
  const choose = () =>
    open('PassengerListPage', {
      passengers: room.filter(({ PersonCode }) => PersonCode),
      maxQty: qty.Adult + qty.Children,
      // Works on the guests that `editRoom` hands over, not on `room` of this render, which may be
      // old by the time the page answers.
      addPassengers: (passengers) =>
        store.editRoom(index, (guests) => withPassengers(guests, passengers)),
    });
  const editEmployee = (employee: Employee) => {
    // The store gets the employee in his own form, the room the same person as a passenger record.
    // `withNewest` finds him by his code, so his place is not needed.
    const take = (now: Employee) => {
      store.updateTraveller(now);
      store.editRoom(index, (guests) => withNewest(guests, recordOfEmployee(now)));
    };
    open('EmployeeTravellerEditPage', {
      passenger: employee,
      selectedCertificate: employee.Proofs[0],
      refresh: take,
      renew: () => store.renewal.add(employee, take),
    });
  };
  const edit = (place: number, guest: HotelGuest) => {
    // His company keeps his record: among the booker's own travellers the server would not find him.
    const employee = store.employeeList.find(({ PersonCode }) => PersonCode === guest.PersonCode);
    if (employee) return editEmployee(employee);
    return open('PassengerEditPage', {
      passenger: guest,
      ProductCategoryID: ProductCategory.Domestic_Ticket,
      selectedCertificate: guest.Credentials[0],
      // Goes by place, as somebody typed in by hand has no code to be found by.
      refresh: (passenger) => store.editGuest(index, place, (one) => withRecord(one, passenger)),
      renew: () =>
        store.renewal.add(guest, (now) =>
          store.editRoom(index, (guests) => withNewest(guests, now)),
        ),
    });
  };
  // Ages of the search belong to the places after the adults. With 2 adults and ages 5 and 9,
  // places 2 and 3 get 5 and 9; places 0 and 1 look at -2 and -1, find nothing and fall back to
  // `LIKELY_AGE`.
  return (
    <FormCard
      title={titleOf(index)}
      aside={<AddLink text={locale.hotels_chooseGuests} onPress={choose} />}
    >
      {room.map((guest, place) => (
        <GuestRow
          key={place}
          guest={guest}
          name={guestName(place)}
          likelyAge={chosen.param.ChildrenAge[place - qty.Adult] ?? LIKELY_AGE}
          anyLetters={takesAnyLetters(chosen.data.Vendor)}
          onChange={(change) => store.editGuest(index, place, (one) => ({ ...one, ...change }))}
          onMaster={() => store.editRoom(index, (guests) => withMaster(guests, place))}
          onOpen={() => edit(place, guest)}
        />
      ))}
    </FormCard>
  );
});
