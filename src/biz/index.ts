export { renewAccount } from './account/update';
export type { TravellerAccountRecord } from './traveller/record';
export { bindPhone, login } from './traveller/signIn';
export { TravellerLoginStore } from './traveller/TravellerLoginStore';
export { BusinessTripApplicationStore } from './applications/BusinessTripApplicationStore';
