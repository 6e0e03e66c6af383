import { screen, type Navigator } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { session } from '@/net/session';

/** Signs the employee out. The adviser's tabs stay below the sign-in, which offers him again. */
export function exitLoginClick({ navigator }: { navigator: Navigator }) {
  const { employee } = session;
  if (!employee) return;
  const { Account, Information } = employee.MyInfo.Result;
  AccountInfo.removeEmployee();
  void AccountInfo.setBizLogin({
    Account: Account.UserName || employee.Tel,
    Password: '',
    AccountNo: Account.AccountNo,
    Name: Information.FullName ?? '',
    PersonCode: Account.PersonCode,
  });
  const tabs = navigator.getCurrentRoutes().filter(({ name }) => name === 'Index');
  // No slide: whoever went back during it would be in the account that he has left.
  const signIn = { name: 'Login', component: screen('BizLoginPage') };
  navigator.immediatelyResetRouteStack([...tabs, signIn]);
}
