/*
 * Renders List and ListItem and checks what reaches the screen: which parts are left out, when a
 * press counts, and how `thumb` and `extra` are drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { List, ListItem } from '.';

/**
 * Style arrays are merged into one object, in which later entries win.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test('a list whose rows are all absent keeps only its header and footer', () => {
  render(
    <List renderHeader={() => '出行人'} renderFooter="暂无" style={{ margin: 1 }}>
      {undefined}
      {false}
    </List>,
  );
  expect(screen.getByText('出行人')).toBeVisible();
  expect(screen.getByText('暂无')).toBeVisible();
  // Just the header and the footer: the body with its bottom line must be gone, not merely empty.
  expect(screen.root.children).toHaveLength(2);
});

test('a row answers a press until it is disabled', () => {
  const onClick = jest.fn();
  const row = (disabled: boolean) => (
    <ListItem disabled={disabled} onClick={onClick}>
      证件
    </ListItem>
  );
  render(row(false));
  fireEvent.press(screen.getByRole('button'));
  screen.rerender(row(true));
  // Pressed through its text, because fireEvent looks for a handler from there upwards.
  fireEvent.press(screen.getByText('证件'));
  // The one call comes from the press before the row was disabled.
  expect(onClick).toHaveBeenCalledTimes(1);
});

test('a given tick takes the place of the thumbnail and is told to screen readers', () => {
  render(
    <ListItem check={false} thumb={<Text>头像</Text>} onClick={() => {}}>
      张三
    </ListItem>,
  );
  // `check` is false here, not absent: an empty tick also displaces the thumbnail.
  expect(screen.queryByText('头像')).toBeNull();
  expect(screen.getByRole('checkbox', { checked: false })).toBeVisible();
});

test('the parts of a plain view stand in the row, a text element stays whole', () => {
  const parts = (
    <View testID="holder">
      <Text>−</Text>
      {2}
      <Text>+</Text>
    </View>
  );
  render(<ListItem extra={parts}>房间</ListItem>);
  expect(screen.queryByTestId('holder')).toBeNull();
  // The bare 2 has no text element of its own in `parts`, so the row must have supplied one, with
  // its style.
  expect(styleOf('2').textAlign).toBe('right');

  screen.rerender(<ListItem extra={<Text>共{3}间</Text>}>房间</ListItem>);
  // Found as one string only if '共', 3 and '间' were not split up.
  expect(screen.getByText('共3间')).toBeVisible();
});
