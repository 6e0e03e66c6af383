/** The screens that load with the first of them, and the ways into the sign-in. */
export { BindPhone } from './traveller/BindPhone';
export { ForgetPassword } from './traveller/ForgetPassword';
export { NewPassword } from './traveller/NewPassword';
export { Register } from './traveller/Register';
export { bindPhone, login } from './traveller/signIn';
export { TravellerLoginPage } from './traveller/TravellerLoginPage';
export { TravellerLoginStore } from './traveller/TravellerLoginStore';
