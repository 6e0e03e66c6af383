/*
 * Draws the same thousand travellers with one passport each in the app's CertificateList and in a
 * plain FlatList. Both read one array made when the module loads, so making the records is no part
 * of the time either list takes to draw.
 */
import { runInAction } from 'mobx';
import { FlatList, Pressable, Text } from 'react-native';
import { PagedList } from '../../../src/components/load/PagedList';
import { CertificateList } from '../../../src/customers/certificates/CertificateList';
import type { PassengerRecord } from '../../../src/net/services/PassengerInfo';
import { rowsOf } from './plain';

const HEIGHT = 50;

/**
 * The number is padded to eight digits, so index 12 gives E00000012. The measuring waits for that
 * text in both lists; it stands in the thirteenth row, just within the 14 that the plain list
 * draws first.
 */
const travellers = Array.from({ length: 1000 }, (_, index) => ({
  PersonCode: String(index),
  FullName: `旅客${index}`,
  OperateDate: '2027-03-04T10:30:00',
  Credentials: [{ ProofID: index, ProofType: 'PP', Number: `E${String(index).padStart(8, '0')}` }],
})) as unknown as PassengerRecord[];

const PlainCertificate = ({ traveller }: { traveller: PassengerRecord }) => (
  <Pressable style={{ height: HEIGHT, flexDirection: 'row' }}>
    <Text numberOfLines={2} style={{ flex: 1 }}>
      {traveller.FullName}
    </Text>
    <Text style={{ width: 150 }}>{traveller.Credentials[0]!.Number}</Text>
    <Text>{traveller.OperateDate!.slice(0, 10)}</Text>
  </Pressable>
);

export const PlainCertificates = () => (
  <FlatList
    data={travellers}
    keyExtractor={({ PersonCode }) => PersonCode}
    renderItem={({ item }) => <PlainCertificate traveller={item} />}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={14}
  />
);

const list = new PagedList<PassengerRecord>(() => Promise.resolve({ rows: [], complete: true }));
// The rows are put in by hand before anything is drawn, and the status says that no more will
// come. The loader given above would only bring an empty page.
runInAction(() => Object.assign(list, { rows: travellers, status: 'complete' }));

export const Certificates = () => <CertificateList list={list} onPress={() => undefined} />;
