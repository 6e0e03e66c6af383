import { sure } from '@/components/load/Change';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import type { Navigator } from '@/navigation';
import { changeOrFail } from '@/net/answers';
import type { StaffInfo } from '@/net/records';
import { session } from '@/net/session';
import { Alert } from '@/platform/Alert';
import { batchUpdateEmployeeState } from './requests';
import { signOutForGood } from './signOut';

const AGREEMENT = [
  '亲爱的Corvix用户：',
  '在您注销您的账户之前，请充分阅读、理解并同意下列事项：',
  '在此善意地提醒您，您注销Corvix账户的行为，将导致我们终止对您提供本服务，也会给您的售后维权带来诸多不便。注销成功后，我们将删除或匿名化您的个人信息。您知晓并理解，根据相关法律规定，相关交易记录须在Corvix后台保存3年甚至更长的时间。当您按照注销流程填写或提供信息、阅读并同意《Corvix账户注销协议》及相关条款与条件，并完成注销流程后，即表示您已充分阅读、理解并接受本《Corvix账户注销协议》的全部内容。阅读本《Corvix账户注销协议》的过程中，如果您不同意相关任何条款和条件约定，请您立即停止账户注销程序。',
].join('\n');

async function closeAccount({ PersonCode, OUSubTypeCode }: StaffInfo, navigator: Navigator) {
  const { number: askedIn } = session;
  const request = {
    Employees: [PersonCode],
    State: 1,
    OrganizaType: OUSubTypeCode,
  } as const;
  const close = () => batchUpdateEmployeeState(request);
  // After a lost answer it may be closed. To close it again does no harm, and tells.
  await changeOrFail(() => sure(close, () => changeOrFail(close)));
  // Wherever the adviser is by now: the account is gone.
  if (session.number === askedIn) {
    Toast.info('账号注销成功！');
    await signOutForGood(navigator);
  }
  return {};
}

/** Has the adviser read what it means, and closes the account only after another yes. */
export function useCloseAccount(navigator: Navigator) {
  const submit = useSubmit('注销账户', {
    loading: '账户注销中...',
    failure: '账户注销中失败，请稍后再试!',
  });
  return (staff: StaffInfo) =>
    Alert.alert(
      '《Corvix账户注销协议》',
      AGREEMENT,
      [
        {
          text: '确定注销',
          style: 'destructive',
          onPress: () => void submit(() => closeAccount(staff, navigator)),
        },
        { text: '我再想想' },
      ],
      { cancelable: false },
    );
}
