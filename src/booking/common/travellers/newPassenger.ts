import type { PassengerRecord } from '@/net/services/PassengerInfo';

/** Of whom nothing is known yet. */
export const newPassenger = (): PassengerRecord => ({
  PersonCode: '',
  AccountCode: '',
  FullName: '',
  LastNameEn: null,
  FirstNameEn: null,
  Nationality: 'CN',
  Sex: 0,
  PassengerAgeSection: 'ADT',
  IsSelf: true,
  BirthDay: null,
  Contacts: [],
  Credentials: [],
  Milescards: [],
});
