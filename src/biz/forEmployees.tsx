import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ComponentType } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { Toast } from '@/components/Toast';
import { usePage } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import type { BizAccountRecord } from '@/net/records';
import { session } from '@/net/session';

export interface EmployeeProps extends HostProps {
  /** Who is signed in for his company; always as it is now. */
  employee: BizAccountRecord;
}

/**
 * A page for the employee who is signed in. It goes on showing him while it slides away after his
 * exit. Without anybody it says so and closes.
 */
export const forEmployees = <Props extends object = object>(
  Screen: ComponentType<Props & EmployeeProps>,
) =>
  observer(function EmployeeScreen(props: Props & HostProps) {
    const page = usePage();
    const { employee } = session;
    const [known, setKnown] = useState(employee);
    if (employee && employee !== known && (known?.Account ?? employee.Account) === employee.Account)
      setKnown(employee);

    useEffect(() => {
      AccountInfo.getEmployee().catch(() => {
        Toast.info('请先登录差旅账号');
        page?.pop();
      });
    }, [page]);

    if (known) return <Screen {...props} employee={known} />;
    return (
      <HostScreen navigator={props.navigator}>
        <StateView state="loading" />
      </HostScreen>
    );
  });
