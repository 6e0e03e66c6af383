/*
 * Checks that saving one certificate from an old list doesn't undo what another save has changed
 * since.
 */
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { settings } from '@/settings';
import { agencyFor } from '../../../agency/testing';
import { passportInfoOf } from './records';
import { Saving } from './Saving';

agencyFor(settings);
jest.mock('@/net/staffInfo', () => ({ loadUserCode: async () => '200001' }));

async function traveller() {
  const { Result } = (await PassengerInfo.getList({ AccountCode: '200001' }))!;
  return Result.Passengers.find(({ Credentials }) => Credentials.length > 1)!;
}

test('what was changed of a traveller since the list came stays', async () => {
  const listed = await traveller();
  const [card, passport] = listed.Credentials.map((one) => passportInfoOf(listed, one));
  await new Saving(passport!).run({ ...passport!, No: 'E99', FirstName: 'NEW' });
  // This form still holds the old FirstName. Only ExpiryDate differs from what `card` was listed
  // with, so only that is laid over the newest record, and 'NEW' and 'E99' remain.
  await new Saving(card!).run({ ...card!, ExpiryDate: '2040-01-01' });
  expect(await traveller()).toMatchObject({
    FirstNameEn: 'NEW',
    Credentials: [{ Number: card!.No, EndDate: '2040-01-01' }, { Number: 'E99' }],
  });
});
