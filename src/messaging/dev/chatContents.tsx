/*
 * Lists sample chats for the development examples, covering ordinary contents and awkward ones
 * such as very long texts, missing pictures and missing content. Small makers like `textOf`,
 * `image` and `news` build the messages, and `both` turns a message into an example. `Bubble`
 * wraps it in an `IMChat` and leaves the drawing to `MessageContent`, so the samples show what
 * that component makes of them.
 */
import { StyleSheet, View } from 'react-native';
import type { Example } from '@/components/dev/Examples';
import { TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { MessageContent } from '../components/im/chat/contents';
import { IMChat } from '../core';
import type { Article, ChatMessage } from '../core/records';

interface BubbleProps {
  chatMessage: ChatMessage;
  isSelf: boolean;
  isPlaying: boolean;
}

/**
 * Emoji get no white ground. A tapped address is only shown in a toast, so trying a link does not
 * leave the examples.
 */
const Bubble = ({ chatMessage, isSelf, isPlaying }: BubbleProps) => (
  <View style={[styles.row, isSelf && styles.own]}>
    <View style={[styles.bubble, chatMessage.MessageType === 'Emoji' && styles.clear]}>
      <MessageContent
        chat={new IMChat({ chatMessage, isSelf })}
        isPlaying={isPlaying}
        onOpenUrl={(address) => Toast.info(address)}
      />
    </View>
  </View>
);

/** A content as others and as the user have sent it. */
const both = (title: string, chatMessage: ChatMessage, isPlaying = false): Example => ({
  title,
  Example: () => (
    <View style={styles.ground}>
      {[false, true].map((isSelf) => (
        <Bubble key={String(isSelf)} {...{ chatMessage, isSelf, isPlaying }} />
      ))}
    </View>
  ),
});

/**
 * Joins the two as they are, so `path` must bring its own leading slash, as in "/voice.m4a".
 */
const file = (path: string) => `${settings.imResUrl}${path}`;

const textOf = (Content: string): ChatMessage => ({
  MessageType: 'Text',
  TextContent: { Content },
});
const html = (Content: string): ChatMessage => ({ MessageType: 'Html', HtmlContent: { Content } });
/**
 * Without sizes both fields stay undefined, which is how the example of an image that cannot load
 * is made.
 */
const image = (Url: string, Width?: number, Height?: number): ChatMessage => ({
  MessageType: 'Image',
  ImageContent: { Url: file(Url), Width, Height },
});
const news = (...Articles: Article[]): ChatMessage => ({
  MessageType: 'News',
  NewsContent: { Articles },
});
/**
 * `photo` is the bare file name: "beach" becomes "/photos/beach.jpg" on the resource host.
 */
const article = (Title: string, photo: string): Article => ({
  Title,
  PicUrl: file(`/photos/${photo}.jpg`),
  Url: settings.domain,
});
const voice = (Duration: number): ChatMessage => ({
  MessageType: 'Voice',
  VoiceContent: { Url: file('/voice.m4a'), Duration },
});
/**
 * An empty `PicUrl` stays empty. Passed through `file` it would become the host's address, and the
 * example without a cover would have one after all.
 */
const video = (PicUrl: string): ChatMessage => ({
  MessageType: 'Video',
  VideoContent: { Url: file('/film.mp4'), PicUrl: PicUrl && file(PicUrl) },
});
const share = (Title: string, Desc: string, PicUrl: string): ChatMessage => ({
  MessageType: 'Share',
  ShareContent: { Title, Desc, PicUrl: PicUrl && file(PicUrl), Url: settings.domain },
});

/**
 * Has a bracketed emoticon, Latin words among Chinese ones, a line break and a long address
 * without spaces, so that wrapping can be judged.
 */
const LONG =
  '您好[微笑]，九月二十八日 CA1385 的机票已经出好，Alexandria Featherstone 女士的行程单和发票随后寄到公司。' +
  `\n酒店：${settings.domain}hotels/detail?hotelCode=H000123456789&checkIn=2026-09-28&checkOut=2026-10-02`;
/**
 * Fifty numbered paragraphs, made only when `parts` is called. They are drawn as plain text,
 * without `MessageContent` and its bubble.
 */
export const longText = {
  parts: () => Array.from({ length: 50 }, (_, index) => `第${index + 1}段：${LONG}`),
  draw: (part: string) => <Text style={TEXT.body}>{part}</Text>,
};
/**
 * Mixes formatting, a web link, a telephone link and a script element, to show what becomes of
 * each.
 */
const HTML =
  '<div><b>入住须知</b><br>酒店 15:00 后可办理入住。<p>详情请看<a href="https://example.com/hotel">酒店页面</a>，' +
  '或致电 <a href="tel:020-88880001">020-88880001</a>。</p><script>alert(1)</script></div>';
/**
 * `start` has a parameter with a colour of its own, while `unknown` has none, which shows how a
 * name without a value is treated. `Url` is left out here; the example with a link adds it.
 */
const TEMPLATE = {
  Title: '出票成功',
  DateTime: '2026-09-18T08:05:00',
  Template: '您的机票已出票。\n出发：{{start}}\n{{unknown}}',
  Parameters: [{ Name: 'start', Value: '9月28日 09:25', Color: '#f44848' }],
};

/**
 * The images differ in shape on purpose: 900 by 600 is wide, 600 by 1300 tall, and 60 by 60
 * smaller than a bubble may be. The last two have a type but no content: `ChatMessage` has no
 * field for "File", and the "Text" one comes without its `TextContent`.
 */
export const chatContents: Example[] = [
  both('文字', textOf('好的[OK][玫瑰]')),
  both('长文字', textOf(LONG)),
  both('很长的文字', textOf(LONG.repeat(20))),
  both('HTML', html(HTML)),
  both('图片：横', image('/photos/beach.jpg', 900, 600)),
  both('图片：竖', image('/photos/plan.jpg', 600, 1300)),
  both('图片：小', image('/emoji/cat/1.png', 60, 60)),
  both('图片：没有尺寸，无法加载', image('/missing.jpg')),
  both('动画表情', { MessageType: 'Emoji', EmojiContent: { Url: file('/emoji/travel/1.png') } }),
  both('图文：一篇', news(article('海岛日落季，亲子酒店低至七折，含早餐和接机', 'beach'))),
  both(
    '图文：多篇',
    news(
      article('富士山下赏花', 'mountain'),
      article('京都奈良一日游：鸟居、竹林与小鹿，全程中文导游', 'gate'),
      { Title: '没有图片' },
    ),
  ),
  both('通知', {
    MessageType: 'Template',
    TemplateContent: { ...TEMPLATE, Url: settings.domain },
  }),
  both('通知：没有链接', { MessageType: 'Template', TemplateContent: TEMPLATE }),
  both('语音', voice(6)),
  both('正在播放的语音', voice(58), true),
  both('视频', video('/film.jpg')),
  both('视频：竖', video('/photos/gate.jpg')),
  both('视频：没有封面', video('')),
  both('分享', share('三亚亲子五日行程单', '票单详情页面分享', '/share.png')),
  both('分享：没有图片', share('三亚亲子五日行程单', '', '')),
  both('文件', { MessageType: 'File' }),
  both('不支持的类型、没有内容', { MessageType: 'Text' }),
];

/**
 * `own` swaps the side margins of `row`, 46 and 60, and moves the bubble to the right, so the
 * user's chats mirror those of others. `flexShrink` lets a long text wrap within the row instead
 * of running out of it. `clear` must follow `bubble` in the style list for its background to win.
 */
const styles = StyleSheet.create({
  ground: { paddingVertical: 6, gap: 12, backgroundColor: '#f3f3f3' },
  row: { marginLeft: 46, marginRight: 60, flexDirection: 'row' },
  own: { marginLeft: 60, marginRight: 46, justifyContent: 'flex-end' },
  bubble: { flexShrink: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: '#fff' },
  clear: { backgroundColor: 'transparent' },
});
