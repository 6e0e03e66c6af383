import type { PassengerRecord } from '@/net/services/PassengerInfo';

/** Of whom nothing is known yet. */
export const newPassenger = (): PassengerRecord => ({
  PersonCode: '',
  AccountCode: '',
  FullName: '',
  LastNameEn: null,
  FirstNameEn: null,
  Nationality: 'CN',
  // A man would travel as a woman: it is asked for.
  Sex: null,
  PassengerAgeSection: 'ADT',
  IsSelf: true,
  BirthDay: null,
  Contacts: [],
  Credentials: [],
  Milescards: [],
});
