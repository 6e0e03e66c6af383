/*
 * Renders MessageContent with messages as a server might send them, including malformed ones, and
 * checks what a reader would see or press. Most tests go through show, which passes the raw object
 * through ChatMessage and wraps it in an IMChat, so reading and drawing are tested together.
 * Filling a template is also tested directly. The tests share one mock for opened addresses,
 * emptied before each of them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { IMChat } from '@/messaging/core/IMChat';
import { ChatMessage } from '@/messaging/core/records';
import { MessageContent, previewable } from '.';
import { fillTemplate } from './fillTemplate';

// Jest lifts this call above the imports, so the emoji module already gets the mock; with an empty
// set no picture data has to be loaded.
jest.mock('@/im/emoji/loadPictures', () => ({
  loadPictures: () => Promise.resolve({ default: {} }),
}));

const open = jest.fn();
beforeEach(() => open.mockClear());

/** As it comes from the hub. */
const show = (chatMessage: unknown, isSelf = false) =>
  render(
    <MessageContent
      chat={new IMChat({ chatMessage: ChatMessage(chatMessage) ?? {}, isSelf })}
      onOpenUrl={open}
    />,
  );

const UNSUPPORTED = '不支持的消息';

// 'constructor' is a name that any plain object inherits, so a lookup that didn't ask for own keys
// would take it for a known type. The bare types have no content at all, and an empty list of
// articles has no first one.
test.each([
  undefined,
  null,
  {},
  { MessageType: 'constructor' },
  { MessageType: 'CustomText', TextContent: { Content: 'a' } },
  ...['Text', 'Html', 'Image', 'Emoji', 'News', 'Template', 'Voice', 'Video', 'Share'].map(
    (MessageType) => ({ MessageType }),
  ),
  { MessageType: 'Text', TextContent: null },
  { MessageType: 'Image', ImageContent: { Url: { a: 1 } } },
  { MessageType: 'News', NewsContent: { Articles: [] } },
  { MessageType: 'News', NewsContent: { Articles: 'a' } },
])('without content it says so: %j', (message) => {
  show(message);
  expect(screen.getByText(UNSUPPORTED)).toBeTruthy();
});

// Here the content is there and only its fields are of the wrong kind. The message must still be
// drawn as its own type and not fall back to the line for unsupported ones.
test.each([
  { MessageType: 'Text', TextContent: { Content: { a: 1 } } },
  { MessageType: 'Html', HtmlContent: { Content: 7 } },
  { MessageType: 'News', NewsContent: { Articles: [null, { Title: ['a'], PicUrl: 7 }] } },
  {
    MessageType: 'Template',
    TemplateContent: { Template: 1, DateTime: 'soon', Parameters: [null, { Name: {}, Value: [] }] },
  },
  { MessageType: 'Voice', VoiceContent: { Url: 'https://a.test', Duration: {} } },
  { MessageType: 'Share', ShareContent: { Title: {}, Desc: null } },
])('fields of any kind break nothing: %j', (message) => {
  show(message);
  expect(screen.queryByText(UNSUPPORTED)).toBeNull();
});

// The expected sizes are half the design lengths. 340 by 200 is brought to the width of 170, so
// 170 by 100, and drawn as 85 by 50. Sizes that are missing or not above zero count as 170 by 170.
// The last height is cut to 2000 and drawn as 1000.
test.each([
  [
    { Width: 100, Height: 400 },
    { width: 50, height: 200 },
  ],
  [
    { Width: 340, Height: 200 },
    { width: 85, height: 50 },
  ],
  [{}, { width: 85, height: 85 }],
  [
    { Width: '100%', Height: -1 },
    { width: 85, height: 85 },
  ],
  [
    { Width: 1, Height: 1e9 },
    { width: 0.5, height: 1000 },
  ],
])('a picture of %j is drawn as %j', (size, drawn) => {
  const chatMessage = { MessageType: 'Image', ImageContent: { Url: 'https://a.test/1', ...size } };
  show(chatMessage);
  const place = screen.getByLabelText('图片').props as { style: object };
  expect(StyleSheet.flatten(place.style)).toMatchObject(drawn);
  const picture = screen.UNSAFE_getByType(Image).props as { source: object };
  // The bubble loads the reduced form, while previewable has to give the address without the
  // suffix.
  expect(picture.source).toEqual({ uri: 'https://a.test/1!300w' });
  expect(previewable(new IMChat({ chatMessage: chatMessage as ChatMessage }))).toBe(
    'https://a.test/1',
  );
});

test('codes of a text are pictures, other words in brackets are text', () => {
  // [hello] is no code and stays text. Of [[OK]] only the inner brackets make a code, so the outer
  // ones remain as letters around the picture.
  show({ MessageType: 'Text', TextContent: { Content: '好[微笑]的[hello][[OK]]' } });
  const pictures = screen.UNSAFE_getAllByType(Image);
  expect(pictures.map(({ props }) => (props as { alt: string }).alt)).toEqual(['[微笑]', '[OK]']);
  expect(screen.getByText(/好.*的\[hello\]\[.*\]/)).toBeTruthy();
});

test('each article leads to its own page, and no article to anything but a page', () => {
  const Articles = [
    { Title: 'first', Url: 'https://a.test/1' },
    { Title: 'second', Url: 'https://a.test/2' },
    { Title: 'third', Url: 'javascript:alert(1)' },
  ];
  show({ MessageType: 'News', NewsContent: { Articles } });
  for (const { Title } of Articles) fireEvent.press(screen.getByText(Title));
  // All three were pressed. Comparing the whole list of calls shows that the third address never
  // reached the handler, and that the others did so once and in order.
  expect(open.mock.calls).toEqual([['https://a.test/1'], ['https://a.test/2']]);
});

test('a notice has a way to its page only where there is one', () => {
  const TemplateContent = { Title: '出票成功', Template: 'a', Url: 'https://a.test' };
  const { unmount } = show({ MessageType: 'Template', TemplateContent });
  fireEvent.press(screen.getByText('详情'));
  expect(open).toHaveBeenCalledWith('https://a.test');
  unmount();
  show({ MessageType: 'Template', TemplateContent: { ...TemplateContent, Url: '' } });
  expect(screen.queryByText('详情')).toBeNull();
});

test('a template is filled once, with the last parameter of a name', () => {
  const parameter = (Name: string, Value: string, Color = '') => ({ Name, Value, Color });
  // The later a wins over 'old'. Its value looks like a place but must stay as it is, since the
  // template is split before anything is filled in.
  const parameters = [parameter('a', 'old'), parameter('a', '{{b}}', 'red'), parameter('b', 'B')];
  // {{c}} has no parameter and {{ b }} has blanks inside, so both stay text. The empty string
  // between {{a}} and {{c}} is dropped.
  expect(fillTemplate('x {{a}}{{c}} {{ b }}{{b}}', parameters)).toEqual([
    { text: 'x ' },
    { text: '{{b}}', color: 'red' },
    { text: '{{c}}' },
    { text: ' {{ b }}' },
    { text: 'B', color: '' },
  ]);
});

// Each text is well over the 2000 letters of a part, and its last word stands only at the very
// end. In the template a pair of pieces costs (10 + 5) + (10 + 2) = 27, so the first part ends
// after about 75 of the 2000 pairs.
test.each([
  { MessageType: 'Text', TextContent: { Content: `${'好的 '.repeat(2000)}末尾` } },
  { MessageType: 'Html', HtmlContent: { Content: `${'<p>好的</p>'.repeat(2000)}末尾` } },
  {
    MessageType: 'Template',
    TemplateContent: { Title: '好'.repeat(9000), Template: `${'{{a}}好的'.repeat(2000)}末尾` },
  },
])('of a long text the beginning shows, and a way to the rest: $MessageType', (message) => {
  show(message);
  expect(screen.getAllByText(/^好/)).not.toHaveLength(0);
  expect(screen.queryByText(/末尾$/)).toBeNull();
  expect(screen.getByText('查看全文')).toBeTruthy();
});
