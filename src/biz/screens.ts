import { areaScreens } from '../navigation';

/** A traveller's own account. */
export const bizScreens = areaScreens(
  () => import('./lazy'),
  ['TravellerLoginPage', 'Register', 'ForgetPassword', 'NewPassword', 'BindPhone'],
);
