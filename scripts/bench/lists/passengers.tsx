/*
 * Compares the app's list for choosing passengers with a plain list of the same 1000 people, and
 * with itself at 20. The app's list gets a store that is filled by hand and marked complete, so no
 * request has to bring the rows. The plain list draws similar texts and two pressable areas per
 * row, without a store.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';
import { PassengerList } from '../../../src/booking/travellers/list/PassengerList';
import { PassengerListStore } from '../../../src/booking/travellers/list/PassengerListStore';
import type { PassengerRecord } from '../../../src/net/services/PassengerInfo';
import { rowsOf } from './plain';

const HEIGHT = 68;
/**
 * Eleven rows of 68 make 748 points, drawn at once by the plain list.
 */
const SCREENFUL = 11;

/**
 * Codes count up from 700001 and serve as keys. The four digits at the end of the ID number start
 * at 1000, which keeps it at 18 digits for up to 9000 people.
 */
const passengers = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    PersonCode: `${700001 + index}`,
    FullName: `旅客${index}`,
    LastNameEn: 'LYU',
    FirstNameEn: 'KE',
    BirthDay: '1990-01-01',
    Credentials: [
      { ProofType: 'ID', CertificateName: '身份证', Number: `99010119900101${1000 + index}` },
    ],
  })) as PassengerRecord[];

const PlainPassenger = ({ passenger }: { passenger: PassengerRecord }) => (
  <View style={{ height: HEIGHT, flexDirection: 'row' }}>
    <Pressable style={{ flex: 1, flexDirection: 'row' }}>
      <Text>○</Text>
      <View>
        <Text>
          {passenger.FullName}
          <Text>{`${passenger.LastNameEn}/${passenger.FirstNameEn}`}</Text>
        </Text>
        <Text>{`身份证：${passenger.Credentials[0]!.Number}`}</Text>
      </View>
    </Pressable>
    <Pressable>
      <Text>✎</Text>
    </Pressable>
  </View>
);

const plain = passengers(1000);

export const PlainPassengers = () => (
  <FlatList
    data={plain}
    keyExtractor={({ PersonCode }) => PersonCode}
    renderItem={({ item }) => <PlainPassenger passenger={item} />}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={SCREENFUL}
  />
);

function Chooser({ count }: { count: number }) {
  // The store is made on the first drawing only; another count given later would not change its
  // rows.
  const [store] = useState(() => {
    const loaded = new PassengerListStore({ passengers: [], param: { ticketType: 0 } });
    runInAction(() => {
      // The one allowed document type has the code ID, the same as the ProofType of the
      // credentials made above.
      Object.assign(loaded, { allowed: [{ TypeCode: 'ID', Name: '身份证', Invalid: 0 }] });
      // Rows and status change in one action, so no observer sees the rows while the status is
      // still the old one.
      Object.assign(loaded.list, { rows: passengers(count), status: 'complete' });
    });
    return loaded;
  });
  return <PassengerList store={store} onEdit={() => undefined} />;
}

export const Passengers = () => <Chooser count={1000} />;
export const FewPassengers = () => <Chooser count={20} />;
