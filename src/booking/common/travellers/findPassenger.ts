import { answerOf } from '@/net/answers';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import type { CertificateForm } from './certificateForm';

const passengersOf = async (AccountCode: string) =>
  (await answerOf(() => PassengerInfo.getList({ AccountCode }))).Result.Passengers;

/** The passenger with this name and a certificate of this number: after a lost answer he may be stored. */
export const findPassenger = async (AccountCode: string, { Name, No }: CertificateForm) =>
  (await passengersOf(AccountCode)).find(
    ({ FullName, Credentials }) =>
      FullName === Name && Credentials?.some(({ Number }) => (Number ?? '') === (No ?? '')),
  );

/** The one with this code, as the server has him now. */
export const readPassenger = async (AccountCode: string, code: string) =>
  (await passengersOf(AccountCode)).find(({ PersonCode }) => PersonCode === code);
