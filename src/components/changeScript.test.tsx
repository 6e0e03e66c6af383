/*
 * Runs `changeScript` on a rendered page, with fake timers and a loader of tables whose delay can
 * be set. It checks which texts change, how long the toast stays and that the last of two
 * overlapping changes wins. The chosen script outlives a test, so the first one ends by going back
 * to 'ZH'.
 */
import { act, render, screen } from '@testing-library/react-native';
import { events, storage } from '@/globals';
import { OverlayHost } from '@/platform/Overlay';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { changeScript } from './changeScript';

/** Tests know no import at run time, and this one can be told to take long. */
let mockLoadingMs = 0;
// Jest hoists this call and lets its factory use outer variables only if their names begin with
// `mock`. The delay is read at each load, so a test can set it later.
jest.mock('@/i18n/script/loadTables', () => ({
  loadTables: async () => {
    await new Promise((resolve) => setTimeout(resolve, mockLoadingMs));
    return jest.requireActual<object>('@/i18n/script/toTraditional');
  },
}));

jest.useFakeTimers();

const Page = () => (
  <>
    <Text>
      设置{3}
      <Text>后台</Text>
    </Text>
    <Text isName>范于余</Text>
    <TextInput placeholder="请输入" value="张三发" />
    <OverlayHost />
  </>
);

test('texts and placeholders change script as often as asked; names and typed values never do', async () => {
  let rebuilds = 0;
  events.on('ReRender', () => rebuilds++);
  const page = render(<Page />);
  const change = async (code: string, toast: string) => {
    let changed: Promise<void> | undefined;
    await act(async () => {
      changed = changeScript(code);
      // One millisecond short of the toast's 1000, so it must still be there; the next step takes
      // it away.
      await jest.advanceTimersByTimeAsync(999);
    });
    screen.getByText(toast);
    await act(() => jest.advanceTimersByTimeAsync(1));
    await changed;
    expect(screen.queryByText(toast)).toBeNull();
    page.rerender(<Page />);
  };

  // The second round starts in 'TW' already and must give the same texts, with one more rebuild.
  for (const time of [1, 2]) {
    await change('TW', '正在設置語言...');
    screen.getByText('設置3後臺');
    screen.getByText('范于余');
    screen.getByPlaceholderText('請輸入');
    screen.getByDisplayValue('张三发');
    expect(rebuilds).toBe(time);
  }
  expect(await storage.load({ key: 'Traditional' })).toBe('TW');

  await change('ZH', '正在设置语言...');
  screen.getByText('设置3后台');
  screen.getByPlaceholderText('请输入');
});

test('the script chosen last holds, though the tables of the one before come later', async () => {
  mockLoadingMs = 3000;
  const changes = [changeScript('TW'), changeScript('ZH')];
  // Up to 3000 ms of loading and 1000 ms of toast: enough for both changes to end.
  await jest.advanceTimersByTimeAsync(4000);
  await Promise.all(changes);
  render(<Text>设置</Text>);
  screen.getByText('设置');
});
