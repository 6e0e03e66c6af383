import { answerOf } from '@/net/answers';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import type { CertificateForm } from './certificateForm';

const passengersOf = async (AccountCode: string) =>
  (await answerOf(() => PassengerInfo.getList({ AccountCode }))).Result.Passengers;

/**
 * The passenger with this name and a certificate of this number: after a lost answer he may have been
 * stored all the same.
 */
export async function findPassenger(AccountCode: string, { Name, No }: CertificateForm) {
  for (const passenger of await passengersOf(AccountCode)) {
    const certificate = passenger.Credentials.find(({ Number }) => (Number ?? '') === (No ?? ''));
    if (certificate && passenger.FullName === Name) return { passenger, certificate };
  }
  return undefined;
}

/** The one with this code, as the server has him now. */
export const readPassenger = async (AccountCode: string, code: string) =>
  (await passengersOf(AccountCode)).find(({ PersonCode }) => PersonCode === code);
