import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import type { Example } from '@/components/dev/Examples';
import { SPACE } from '@/components/theme';
import { useOpen, usePage } from '@/navigation';
import type { CostDetail } from '@/net/services/CostInfo';
import type { Department } from '@/net/services/DepartmentInfo';
import type { NationalityItem } from '@/net/services/NationalityInfo';
import { Text } from '@/platform/Text';

interface CallerProps<Choice> {
  title: string;
  /** What was chosen last goes with the next question, as booking pages do it. */
  ask: (
    open: ReturnType<typeof useOpen>,
    take: (answer: Choice | null) => void,
    last?: Choice,
  ) => void;
}

/** Asks as a booking page would, keeps what comes back and shows it. */
function Caller<Choice>({ title, ask }: CallerProps<Choice>) {
  const open = useOpen(usePage()!.navigator);
  const [last, setLast] = useState<Choice>();
  const [answer, setAnswer] = useState<Choice | null>();
  const take = (choice: Choice | null) => {
    setAnswer(choice);
    if (choice) setLast(choice);
  };
  return (
    <View>
      <Button onClick={() => ask(open, take, last)}>{title}</Button>
      {answer !== undefined && (
        <Text style={{ padding: SPACE.s }}>得到：{JSON.stringify(answer)}</Text>
      )}
    </View>
  );
}

/** For an employee who has signed in. */
export const staffPickers: Example[] = [
  {
    title: '成本中心',
    Example: () => (
      <Caller<CostDetail>
        title="选择成本中心"
        ask={(open, confirm, last) =>
          open('CostCenterPickerPage', { costCenterID: last?.CostID, confirm })
        }
      />
    ),
  },
  {
    title: '所属组织',
    Example: () => (
      <Caller<Department>
        title="选择所属组织"
        ask={(open, confirm, last) =>
          open('OrganizationPickerPage', { departmentCode: last?.DepartmentCode, confirm })
        }
      />
    ),
  },
  {
    title: '国籍',
    Example: () => (
      <Caller<NationalityItem>
        title="选择国籍"
        ask={(open, callback) => open('NationalityPicker', { callback })}
      />
    ),
  },
  {
    title: '新增员工',
    Example: () => (
      <Caller<string>
        title="添加一位同事"
        ask={(open, take) => open('EmployeeAddWizard', { refresh: () => take('刷新员工列表') })}
      />
    ),
  },
];
