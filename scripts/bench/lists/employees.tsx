/*
 * Draws employees to choose from, in the app's list with its chips for the chosen ones and in a
 * plain FlatList. The records come from one function: the plain list makes its own once when the
 * module loads, the app's list whenever it is mounted. The app's list comes in a long and a short
 * form, which differ only in their count.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';
import { EmployeeSelectedChips } from '../../../src/biz/staff/EmployeeSelectedChips';
import { EmployeeSelection } from '../../../src/biz/staff/EmployeeSelection';
import { EmployeeSelectList } from '../../../src/biz/staff/EmployeeSelectList';
import { PagedList } from '../../../src/components/load/PagedList';
import type { EmployeeRecord } from '../../../src/net/services/EmployeeInfo';
import { rowsOf } from './plain';

const HEIGHT = 68;
/**
 * The rows drawn first are 0 to 10, and the name in row 10 is the text the measuring waits for.
 * With fewer, that text would come only with a later batch.
 */
const SCREENFUL = 11;

/**
 * Each call makes new records, so lists don't share them. Codes count up from 600001 and serve as
 * keys, so they must stay distinct.
 */
const employees = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    PersonCode: `${600001 + index}`,
    PersonName: `员工${index}`,
    Sex: index % 2,
    DepartmentName: '华南销售组',
    PolicyID: 41,
    PolicyName: '员工差旅标准',
    PersonVips: [{ DisplayName: 'VIP' }],
    Proofs: [{ Name: 'ID', Value: `99010119900101${1000 + index}` }],
  })) as EmployeeRecord[];

const PlainEmployee = ({ employee }: { employee: EmployeeRecord }) => (
  <Pressable style={{ height: HEIGHT, flexDirection: 'row' }}>
    <Text>○</Text>
    <View style={{ flex: 1 }}>
      <View style={{ flexDirection: 'row' }}>
        <Text numberOfLines={1}>{employee.PersonName}</Text>
        <Text numberOfLines={1}>{employee.PersonVips[0]!.DisplayName}</Text>
        <Text>{employee.Sex ? '男' : '女'}</Text>
        <Text>{employee.Proofs[0]!.Value!.slice(-4)}</Text>
      </View>
      <Text numberOfLines={1}>{employee.DepartmentName}</Text>
    </View>
  </Pressable>
);

const plain = employees(2000);

export const PlainEmployees = () => (
  <FlatList
    data={plain}
    keyExtractor={({ PersonCode }) => PersonCode}
    renderItem={({ item }) => <PlainEmployee employee={item} />}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={SCREENFUL}
  />
);

/** Whatever it holds goes with it, as with the page of the app. */
function Chooser({ count }: { count: number }) {
  // List and selection live in state made on the first render: they last through later renders,
  // and a list drawn anew starts with nothing chosen.
  const [selection] = useState(() => new EmployeeSelection({ productType: 0 }));
  const [list] = useState(() => {
    // Nothing is to be loaded here. Should the list ask for a page all the same, the request fails
    // instead of quietly changing what is measured.
    const loaded = new PagedList<EmployeeRecord>(() => Promise.reject(new Error('All are there')));
    runInAction(() => Object.assign(loaded, { rows: employees(count), status: 'complete' }));
    return loaded;
  });
  return (
    <>
      <EmployeeSelectList list={list} selection={selection} onPolicy={() => undefined} />
      <EmployeeSelectedChips selection={selection} />
    </>
  );
}

export const Employees = () => <Chooser count={2000} />;
export const FewEmployees = () => <Chooser count={20} />;
