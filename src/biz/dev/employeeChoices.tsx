/*
 * Opens the employee selection with different wishes and shows the names that come back. Each
 * example gives Caller the properties that differ, and Caller adds the two that carry the choice:
 * what was chosen before goes in as staffData, and the new choice returns through checkedData into
 * its state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import type { Example } from '@/components/dev/Examples';
import { TEXT } from '@/components/theme';
import { screen, usePage, type Given, type ScreenProps } from '@/navigation';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { Text } from '@/platform/Text';

/**
 * The two properties left out are those Caller fills in itself, so an example can't set them.
 */
type Wish = Omit<Given<ScreenProps<'EmployeeSelectPage'>>, 'staffData' | 'checkedData'>;

/** Has employees chosen as a screen of the app does, again and again, and names those who came. */
function Caller({ wish, fromBelow }: { wish: Wish; fromBelow?: boolean }) {
  const page = usePage();
  // Undefined until the first answer, when no line is shown; an empty answer is an array, and
  // shows 无.
  const [chosen, setChosen] = useState<readonly EmployeeRecord[]>();
  const passProps = { ...wish, staffData: chosen ?? [], checkedData: setChosen };
  const type = fromBelow ? 'Bottom' : undefined;
  return (
    <View>
      <Button
        onClick={() => page?.push({ component: screen('EmployeeSelectPage'), passProps, type })}
      >
        选择员工
      </Button>
      {chosen && (
        <Text style={[TEXT.body, { padding: 10 }]}>
          已选：{chosen.map(({ PersonName }) => PersonName).join('、') || '无'}
        </Text>
      )}
    </View>
  );
}

/** They need an employee who is signed in. */
export const employeeChoices: Example[] = [
  { title: '机票', Example: () => <Caller fromBelow wish={{ productType: 0 }} /> },
  { title: '火车票', Example: () => <Caller fromBelow wish={{ productType: 3 }} /> },
  {
    title: '酒店，两间房各住一人',
    Example: () => <Caller fromBelow wish={{ productType: 2, limitNum: 2 }} />,
  },
  {
    title: '出差申请的同行人',
    Example: () => <Caller wish={{ productType: 0, type: 1, routetrip: {} }} />,
  },
];
