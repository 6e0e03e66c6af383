import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PagedTabs } from '@/components/load/PagedTabs';
import { Text } from '@/platform/Text';
import { ApprovalTabs } from './ApprovalTabs';

test('whoever presses while the next card moves up has decided nothing on it', async () => {
  const page = () => Promise.resolve({ rows: ['广州', '北京', '上海'], complete: true });
  const tabs = new PagedTabs([page, page]);
  const decided: string[] = [];
  render(
    <ApprovalTabs
      tabs={tabs}
      keyOf={(row) => row}
      onDecide={(row) => decided.push(row)}
      renderCard={(row, onDecide) => <Text onPress={() => onDecide?.(true)}>{row}</Text>}
    />,
  );
  fireEvent.press(await screen.findByText('广州'));
  act(() => tabs.lists[0]!.edit((rows) => rows.slice(1)));
  fireEvent.press(screen.getByText('北京'));
  expect(decided).toEqual(['广州']);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 600);
  fireEvent.press(screen.getByText('北京'));
  expect(decided).toEqual(['广州', '北京']);
});
