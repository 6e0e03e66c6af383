/*
 * Drives the edit stores against a test agency that can delay calls, drop them or lose their
 * answers. The tests type into a store, save, and then read the list afresh, since what counts is
 * the stored record and not what the store believes. They cover two dangers: adding somebody twice
 * when the outcome of a save is unknown, and undoing what another form has changed in the
 * meantime.
 */
import { renewAccount } from '@/biz';
import { EmployeeInfo, type EmployeeRecord } from '@/net/services/EmployeeInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import { clientManOf } from './employeeShape';
import { EmployeeTravellerEditStore } from './EmployeeTravellerEditStore';
import { PassengerEditStore } from './PassengerEditStore';
import { scanned } from './scanned';

const agency = agencyFor(settings);
jest.mock('@/biz', () => ({ renewAccount: jest.fn() }));
// The store takes its account from here, so it has to be the one whose list `passengers` reads.
jest.mock('@/net/bookingUser', () => ({
  bookingUser: () => ({ Account: '500001', EmpCode: '600001' }),
}));

const passengers = async () =>
  (await PassengerInfo.getList({ AccountCode: '500001' }))!.Result.Passengers;
const passport = { TypeCode: 'PP', Name: '护照', Invalid: 0 };

/** A new passenger with all that the form asks for. */
function filled(Name: string, No: string) {
  // Nobody is given, so there is no PersonCode and `save` takes the way that adds.
  const store = new PassengerEditStore({ passenger: null });
  store.edit({ Name, No, Phone: '13700000001', Birth: '1990-01-01' });
  return store;
}

test('a passenger whose answer was lost is there once, as he was typed last', async () => {
  const store = filled('王䶮', '110101199001010010');
  const before = (await passengers()).length;
  // The agency takes the passenger but its answer is lost, and with reading down too `save` can't
  // find out, so it has to fail.
  await agency.control.fault('CRM.MobilePassengerAdd', { kind: 'answerLost', times: 1 });
  await agency.control.fault('CRM.MobilePassengerGet', { kind: 'drop', times: 2 });
  await expect(store.save()).rejects.toThrow();

  // Typed after he was stored: `areIn` is false for the passenger that is found, and an update
  // brings these two in.
  store.edit({ Sex: 1, ExpiryDate: '2040-01-01' });
  const { person } = await store.save();
  // The newest comes first, so as many others as before means that exactly one was added.
  const [newest, ...others] = await passengers();
  expect(others).toHaveLength(before);
  expect(newest).toMatchObject({
    PersonCode: person.PersonCode,
    FullName: '王䶮',
    Sex: 1,
    Contacts: [{ Annt: '13700000001' }],
    Credentials: [{ ProofType: 'ID', EndDate: '2040-01-01' }],
  });
});

// The second form finds him by name and number before it adds, and only the other phone number is
// left to update.
test('a passenger whose form is filled in again is the same one, as he was typed last', async () => {
  await filled('古丽·热娜', '110101199001010029').save();
  const again = filled('古丽·热娜', '110101199001010029');
  again.edit({ Phone: '13700000002' });
  await again.save();
  const same = (await passengers()).filter(({ FullName }) => FullName === '古丽·热娜');
  expect(same).toMatchObject([{ Contacts: [{ Annt: '13700000002' }] }]);
});

// The delay keeps the first add under way while the second form saves. Both have the same account,
// name and number, hence the same key for `joined`.
test('a form that was left while it was saved, and filled in again, adds nobody twice', async () => {
  await agency.control.fault('CRM.MobilePassengerAdd', { delay: 100, times: 1 });
  const forms = [1, 2].map(() => filled('赵回头', '110101199001010037'));
  await Promise.all(forms.map((form) => form.save()));
  expect((await passengers()).filter(({ FullName }) => FullName === '赵回头')).toHaveLength(1);
});

// Both forms start from the same old record. Updates of one PersonCode take turns, and each reads
// the record again before adding its own changes; otherwise the later one would put back the old
// phone number or name.
test('what was changed of a passenger since his list came stays', async () => {
  const [passenger] = await passengers();
  const forms = [1, 2].map(() => new PassengerEditStore({ passenger: passenger! }));
  const [phone, name] = [{ Phone: '13700000009' }, { FirstName: 'NEW' }];
  forms[0]!.edit({ ...phone, No: '110101199001010045' });
  forms[1]!.edit({ ...name, No: '110101199001010045' });
  await Promise.all(forms.map((form) => form.save()));
  const [stored] = await passengers();
  expect(stored).toMatchObject({ FirstNameEn: 'NEW', Contacts: [{ Annt: phone.Phone }] });
});

test('all certificates that he holds are saved as they were left, but no half a number', async () => {
  const passenger = (await passengers()).find(({ Credentials }) => Credentials.length > 1)!;
  const [card] = passenger.Credentials;
  const store = new PassengerEditStore({ passenger, selectedCertificate: card });
  store.edit({ No: '1' });
  store.chooseType(passport);
  expect(store.form.No).toBe(passenger.Credentials[1]!.Number);
  expect(store.numberOf('ID')).toBe('1');
  store.edit({ No: 'E99' });
  // He doesn't hold this type before, and it isn't in the form when he is saved, so H1 is dropped.
  // J1 is in the form then, and is added.
  store.chooseType({ TypeCode: '11', Name: '回乡证', Invalid: 0 });
  store.edit({ No: 'H1', ExpiryDate: '2040-01-01' });
  store.chooseType({ TypeCode: '10', Name: '军人证', Invalid: 0 });
  store.edit({ No: 'J1' });
  await agency.control.fault('CRM.MobilePassengerUpdate', { kind: 'answerLost', times: 1 });
  await store.save();

  const stored = (await passengers()).find(({ PersonCode }) => PersonCode === passenger.PersonCode);
  // The ID keeps its old number because 1 is not a valid one; E99 is valid and is stored, although
  // its type had left the form.
  expect(stored!.Credentials).toMatchObject([
    { Number: card!.Number, ProofID: card!.ProofID },
    { ProofType: 'PP', Number: 'E99', EndDate: passenger.Credentials[1]!.EndDate },
    { ProofType: '10', Number: 'J1' },
  ]);
});

test('whoever is saved unchanged travels on the number that was saved meanwhile', async () => {
  const passenger = (await passengers()).find(({ Credentials }) => Credentials.length > 1)!;
  const [, selectedCertificate] = passenger.Credentials;
  const [first, second] = [1, 2].map(
    () => new PassengerEditStore({ passenger, selectedCertificate }),
  );
  // The first save has to be started first: the second waits its turn, reads the record with E77
  // and answers with that certificate, though its own form still shows the old number.
  first!.edit({ No: 'E77' });
  const [, { certificate }] = await Promise.all([first!.save(), second!.save()]);
  expect(certificate).toMatchObject({ ProofType: 'PP', Number: 'E77' });
});

const employee = async (PersonCode: string) =>
  (await EmployeeInfo.getList({ PersonCode, PageSize: 1, PageCount: 1 }))!.Result.EmployeeInfos[0]!;
const change = (record: EmployeeRecord) =>
  EmployeeInfo.updateClientManInfo(clientManOf(record, '500001'));

test('what a company has changed of an employee since stays', async () => {
  const passenger = await employee('600001');
  const [card] = passenger.Proofs;
  const store = new EmployeeTravellerEditStore({ passenger, selectedCertificate: card });
  const gold = { Name: '明珠会员', Issuer: '南航', Value: '7' };
  // Sent past the store, which still holds the record from before, as if somebody else had saved
  // it.
  await change({
    ...passenger,
    PersonFirstNameEN: 'NEW',
    PolicyID: 42,
    Milescards: [...passenger.Milescards, gold],
  });

  store.edit({ Phone: '13900000099', CountryAreaCode: '0086' });
  store.editCard(0, { Value: 'SF1' });
  await agency.control.fault('Base.UpdateClientManInfo', { kind: 'answerLost', times: 1 });
  const { person } = await store.save();
  const stored = await employee('600001');
  expect(stored).toMatchObject({
    PersonFirstNameEN: 'NEW',
    PolicyID: 42,
    Sex: passenger.Sex,
    Annts: [{ Value: '13900000099' }, passenger.Annts[1]],
    Proofs: passenger.Proofs,
    Milescards: [{ Name: '金卡会员', Value: 'SF1' }, gold],
  });
  expect(person).toMatchObject({ PolicyID: 42, PersonFirstNameEN: 'NEW' });
  expect(renewAccount).toHaveBeenCalledTimes(1);
});

test('an identity card leaves the names in Latin letters, which it does not tell', () => {
  const store = filled('旧名', '1');
  store.edit({ FamilyName: 'LI', FirstName: 'LEI' });
  // Sex and birth date are missing from the scan too, so the form keeps its own. The expiry date
  // is always taken over: this text is no day and empties the field.
  store.edit(scanned({ Name: '李雷', No: '110101199001010010', ExpiryDate: '长期' }));
  expect(store.form).toMatchObject({
    Name: '李雷',
    FamilyName: 'LI',
    FirstName: 'LEI',
    Birth: '1990-01-01',
    ExpiryDate: '',
  });
});
