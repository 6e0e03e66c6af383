/*
 * Drives InputView as a user would, by presses and changes of the text, and compares what its
 * callbacks hear. The callbacks write into one shared list, so the order between different
 * callbacks is checked as well as their values.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { InputView } from '.';

// The loader gives an empty set of pictures, so the tests find an emoji by its label and need no
// picture files.
jest.mock('@/im/emoji/loadPictures', () => ({
  loadPictures: async () => ({ default: {} }),
}));

const heard: [string, unknown][] = [];
/**
 * Makes a callback that notes its own name beside the value it was given.
 */
const hear = (name: string) => (value?: unknown) => heard.push([name, value]);
const field = () => screen.getByLabelText('消息');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// The list is emptied in place, because the callbacks hold on to this same array.
beforeEach(() => heard.splice(0));

test('a text goes as it was typed, blanks too, and leaves the field empty', () => {
  render(<InputView draft="你好" onSendText={hear('send')} onDraft={hear('draft')} />);
  press('发送');
  expect(screen.queryByText('发送')).toBeNull();
  // Sending has emptied the text, so this button now stands where the send button was. The press
  // follows at once and counts as the other half of a double tap, which opens nothing.
  press('更多'); // the second press of a double tap
  expect(screen.queryByText('相册')).toBeNull();
  fireEvent.changeText(field(), ' ');
  press('发送');
  expect(heard).toEqual([
    ['send', '你好'],
    ['draft', ''],
    ['draft', ' '],
    ['send', ' '],
    ['draft', ''],
  ]);
});

test('a full field takes no more emoji', () => {
  render(<InputView draft={'a'.repeat(9999)} />);
  press('表情');
  // This code has four characters, and 9999 + 4 is over the limit of 10,000. The bar leaves out
  // the whole code and does not write a part of it.
  press('[微笑]');
  expect(field().props.value).toHaveLength(9999);
});

test('a text that the host does not take stays in the field', () => {
  // The error leaves send() before the line that empties the text, so the value stays and no draft
  // is told.
  const refuse = () => {
    throw new Error('not connected');
  };
  render(<InputView draft="你好" onSendText={refuse} onDraft={hear('draft')} />);
  expect(() => press('发送')).toThrow('not connected');
  expect(field().props.value).toBe('你好');
  expect(heard).toEqual([]);
});

test('panels take turns and tell the height that the bar is about to have', () => {
  const bar = createRef<{ hidenFeatureView: () => void }>();
  render(<InputView ref={bar} onInputViewSizeChanged={hear('height')} />);
  press('更多');
  expect(screen.getByText('相册')).toBeTruthy();
  press('表情');
  expect(screen.queryByText('相册')).toBeNull();
  press('[微笑]');
  press('[玫瑰]');
  expect(field().props.value).toBe('[微笑][玫瑰]');
  act(() => bar.current?.hidenFeatureView());
  expect(screen.queryByLabelText('[微笑]')).toBeNull();
  // These are 430, 580 and 100 from the bar's design, halved. Going straight from one panel to the
  // other tells one height, with no 50 between them.
  expect(heard.map(([, height]) => height)).toEqual([215, 290, 50]);
});

test('a picture of a pack closes the panel first; the panel opens with the same pack again', () => {
  const cat = { ImgPath: '/cat.png', Emojis: [{ ImgPath: '/cat/1.png' }] };
  render(
    <InputView
      emojiPacks={[cat]}
      onInputViewSizeChanged={hear('height')}
      onCustomEmojiClick={hear('picture')}
    />,
  );
  press('表情');
  fireEvent.press(screen.getByRole('tab', { name: '表情包1' }));
  press('表情1');
  expect(heard).toEqual([
    ['height', 290],
    ['height', 50],
    ['picture', { ImgPath: '/cat/1.png' }],
  ]);
  // Closing clears only which panel is open; the chosen tab stays in the bar.
  press('表情');
  expect(screen.getByLabelText('表情1')).toBeTruthy();
});
