import { Button } from '@/components/Button';
import { useAsk } from '@/components/load/useSubmit';
import { screen, usePage, type Navigator } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { answerOf } from '@/net/answers';
import { EmployeeInfo, type EmployeeRecord } from '@/net/services/EmployeeInfo';

interface Props {
  title: string;
  /** Opens what a colleague is booked on. */
  open: (navigator: Navigator, employee: EmployeeRecord[]) => void;
}

/** Only above his home the employee acts: with his rights, and under the rules of his company. */
export function OnBusiness({ title, open }: Props) {
  const { navigator } = usePage()!;
  const ask = useAsk();
  const book = () =>
    void ask(
      async () => {
        await AccountInfo.getEmployee();
        const request = { PersonCode: '600001', PageSize: 1, PageCount: 1 };
        return (await answerOf(() => EmployeeInfo.getList(request))).Result;
      },
      ({ EmployeeInfos }) => {
        navigator.push({ component: screen('BizTravelHome') });
        open(navigator, EmployeeInfos);
      },
    );
  return <Button onClick={book}>{title}</Button>;
}
