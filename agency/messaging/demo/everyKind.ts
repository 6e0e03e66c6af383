/*
 * Supplies ready contents for the demo conversations, above all those that are not plain text.
 * Small builders wrap pictures, notices and articles in the shape of a chat message, and
 * `everyKind` collects the results under short names. A line such as "#beach" in a conversation
 * makes `talk` look up the piece of that name. The settings are read once when the module loads,
 * whereas `everyKind` reckons its dates anew at each call.
 */
import { moment } from '../../dates';
import { demoSettings } from '../../settings';
import type { ChatMessage } from '../content';
import { resource } from '../resources';

/**
 * The paths below are joined to `domain` without a slash, so it has to end with one; `tourUrl` is
 * followed by a slash and has to do without.
 */
const { domain, tourUrl } = demoSettings();
const photo = (name: string) => resource(`/photos/${name}.jpg`);

/**
 * The size is what the caller says and is not read from the picture, so both have to change
 * together.
 */
const image = (name: string, Width: number, Height: number): ChatMessage => ({
  MessageType: 'Image',
  ImageContent: { Url: photo(name), Width, Height },
});

/**
 * The path holds folder and name without the ending: "cat/3" becomes "/emoji/cat/3.png".
 */
const emoji = (path: string): ChatMessage => ({
  MessageType: 'Emoji',
  EmojiContent: { Url: resource(`/emoji/${path}.png`) },
});

/**
 * Gives one article and not yet a message; `news` has to wrap it. The id 9007 leads to
 * "travelproducts/TP9007".
 */
const product = (id: number, Title: string, picture: string) => ({
  Title,
  PicUrl: photo(picture),
  Url: `${domain}travelproducts/TP${id}`,
});

/** A notice about a journey, with the words that matter in colour. */
export const ticketNotice = (
  Title: string,
  DateTime: string,
  words: Record<string, string>,
): ChatMessage => ({
  MessageType: 'Template',
  TemplateContent: {
    Title,
    DateTime,
    Template: '{{first}}\n行程：{{route}}\n出发：{{start}}\n旅客：{{who}}\n{{remark}}',
    Parameters: Object.entries(words).map(([Name, Value]) => ({
      Name,
      Value,
      Color: Name === 'start' ? '#f44848' : '#333333',
    })),
    Url: `${tourUrl}/ticket/mobile/detail?id=T800123`,
  },
});

/**
 * One article or several make the same type of message; only the length of the list differs.
 */
export const news = (...Articles: object[]): ChatMessage => ({
  MessageType: 'News',
  NewsContent: { Articles },
});
/**
 * Made once and shared: the same object stands in several messages here and in the notices of
 * index.ts, so changing one in place would show in all of them.
 */
export const articles = {
  fuji: product(9007, '富士山下赏花，本周开放预订', 'mountain'),
  kyoto: product(9008, '京都奈良一日游：鸟居、竹林与小鹿', 'gate'),
  sanya: product(9005, '海岛日落季，亲子酒店低至七折', 'beach'),
};

/** One of each type that a chat can have, by the names that conversations use. */
export const everyKind = (): Record<string, ChatMessage> => ({
  beach: image('beach', 900, 600),
  gate: image('gate', 600, 900),
  room: image('room', 900, 600),
  plan: image('plan', 600, 1300),
  departure: emoji('travel/1'),
  thanks: emoji('travel/11'),
  received: emoji('travel/10'),
  cat: emoji('cat/3'),
  html: {
    MessageType: 'Html',
    HtmlContent: {
      Content: `<div><b>入住须知</b><br>酒店 15:00 后可办理入住，退房时间 12:00。<br>详情请看<a href="${domain}hotels/index">酒店页面</a>，或致电 <a href="tel:020-88880001">020-88880001</a>。</div>`,
    },
  },
  article: news(articles.sanya),
  articles: news(articles.fuji, articles.kyoto, articles.sanya),
  ticket: ticketNotice('出票成功', moment(-10, '18:20'), {
    first: '您的机票已出票，请核对信息。',
    route: '广州 → 三亚',
    start: moment(10, '09:25').replace('T', ' ').slice(0, 16),
    who: '李静怡、李小宝',
    remark: '请提前两小时到达机场。',
  }),
  voice: {
    MessageType: 'Voice',
    VoiceContent: { Url: resource('/voice.m4a'), Duration: 6 },
  },
  film: {
    MessageType: 'Video',
    VideoContent: { Url: resource('/film.mp4'), PicUrl: resource('/film.jpg') },
  },
  share: {
    MessageType: 'Share',
    ShareContent: {
      Title: '三亚亲子五日行程单',
      Desc: '票单详情页面分享',
      PicUrl: resource('/share.png'),
      Url: `${tourUrl}/ticket/mobile/detail?id=T800123`,
    },
  },
  file: {
    MessageType: 'File',
    FileContent: { Name: '三亚行程确认书.pdf', Url: resource('/plan.pdf'), Size: 182044 },
  },
  place: {
    MessageType: 'Location',
    LocationContent: { Title: '三亚凤凰国际机场', Latitude: 18.303, Longitude: 109.412 },
  },
  joined: { MessageType: 'Notify', NotifyContent: { Notify: '李静怡通过扫一扫添加了您' } },
});
