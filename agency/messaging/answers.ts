/*
 * Makes customers reply by themselves when an adviser writes to them. `letAnswer` decides whether
 * a reply is due, has `answerTo` pick one by message type, wording and turn, and sets a timer that
 * runs longer for longer replies. When it fires, the reply goes through `write` like other chats.
 * The state that changes here is the table of pending timers, one for each sender and customer in
 * a sandbox.
 */
import type { Sandbox } from '../sandbox';
import type { Chat } from './chats';
import { isConnected, write } from './connections';
import { textChat, type ChatMessage } from './content';
import { resource } from './resources';
import { findUser, isStaff } from './users';

/** What customers say to what they read; the first line that fits counts. */
const toTexts: [RegExp, string[]][] = [
  [
    /^[^\u4e00-\u9fff]*[a-z][^\u4e00-\u9fff]*$/i,
    [
      'Thank you! That sounds good to me.',
      'Great. Could you send me the details by e-mail?',
      'Perfect, please go ahead.',
    ],
  ],
  [/再见|晚安|回头聊|先这样/, ['好的，辛苦了，再见[再见]', '晚安，明天聊[月亮]']],
  [/谢谢|感谢|不客气/, ['您太客气了[玫瑰]', '应该我谢您才对！']],
  [/抱歉|对不起|不好意思|久等/, ['没关系，不着急[微笑]', '理解的，您慢慢来。']],
  [
    /价|元|费用|多少钱|报价/,
    ['价格可以接受，包含早餐吗？', '能再优惠一点吗？[可怜]', '好，就按这个价格订吧。'],
  ],
  [
    /护照|签证|身份证|证件/,
    ['证件都在有效期内，我晚点拍照发您。', '需要准备照片吗？白底的行不行？'],
  ],
  [
    /酒店|房|入住/,
    ['最好安静一点，离地铁站近的。', '可以安排两张床吗？', '这家看着不错，有停车场吗？'],
  ],
  [
    /航班|机票|飞|起飞|登机/,
    ['早班机就行，帮我选靠窗的座位。', '行李额是多少公斤？', '这个时间合适，帮我订吧[OK]'],
  ],
  [/火车|高铁|动车/, ['二等座就可以。', '高铁方便，就订这趟吧。']],
  [
    /什么时候|哪天|日期|几号|时间/,
    ['下个月中旬，前后两天都可以。', '周五晚上出发最好，不想请太多假[偷笑]'],
  ],
  [/几位|几个人|多少人/, ['两个大人一个孩子，孩子六岁。', '就我们俩。']],
  [/方案|行程|推荐|建议/, ['听起来很棒，第二天能轻松一点吗？', '喜欢这个安排！有没有当地美食？']],
  [/[?？吗呢]\s*$/, ['可以的，听您安排。', '我问下家里人，等会儿回复您。', '嗯，没问题。']],
  [/您好|你好|在吗|早上好|下午好|晚上好/, ['您好！正想找您呢[呲牙]', '在的，您说。']],
  [
    /./,
    [
      '好的，明白了。',
      '收到，我先看看，有问题再问您。',
      '行，那就这么定了[强]',
      '嗯嗯，麻烦您了！',
      '太好了，期待[太阳]',
    ],
  ],
];

/**
 * By `MessageType`. Types missing here, `Text` among them, are answered by their wording.
 */
const toOthers: Record<string, string[]> = {
  Image: ['哇，这张真好看！是在哪里拍的？', '图片收到了，看得很清楚。', '看得我都想马上出发了[色]'],
  Share: ['链接打开了，我仔细看看。', '这个不错，我转给家里人看看。'],
  Video: ['视频看完了，很心动！'],
  Voice: ['听到了，好的。'],
};

const sticker = (path: string): ChatMessage => ({
  MessageType: 'Emoji',
  EmojiContent: { Url: resource(`/emoji/${path}.png`) },
});
const stickers = ['travel/2', 'cat/2', 'travel/10', 'cat/7'].map(sticker);

/** The answer to a chat; the turn, counted up, brings variety. */
export function answerTo({ MessageType, ...content }: ChatMessage, turn: number): ChatMessage {
  if (MessageType === 'Emoji') return stickers[turn % stickers.length]!;
  const { Content = '' } = (content.TextContent ?? {}) as { Content?: string };
  // Order matters: a question for a hotel's price meets the price line before the hotel line.
  // Content that is empty or missing fits no pattern, not even the last, and gets the fallback.
  const answers = toOthers[MessageType] ??
    toTexts.find(([pattern]) => pattern.test(Content))?.[1] ?? ['好的。'];
  return textChat(answers[turn % answers.length]!);
}

const FIRST_MS = 1200;
const PER_LETTER_MS = 40;
/**
 * Reached at 45 letters: 1200 + 45 * 40 = 3000.
 */
const LONGEST_MS = 3000;

const thinking = new WeakMap<Sandbox, Map<string, NodeJS.Timeout>>();

/**
 * Lets a customer answer an adviser, once he has stopped writing for a moment. A customer in whose
 * name somebody is signed in speaks for himself.
 */
export function letAnswer(sandbox: Sandbox, { ConversationType, Sender, To, ChatMessage }: Chat) {
  const { data } = sandbox;
  if (!sandbox.hasAnswers || ConversationType === 'Group') return;
  const customer = findUser(data, To);
  if (!customer.UserCode || isStaff(customer) || !isStaff(findUser(data, Sender))) return;

  const thread = data.messaging.chats.thread('C2C', Sender, To);
  // Counts what the customer has said so far: after five chats of his, a list of three answers
  // gives its third, as 5 % 3 is 2.
  const turn = thread.filter((chat) => chat.Sender === To).length;
  const content = answerTo(ChatMessage, turn);
  // Taking off the empty chat's length leaves roughly the text: a reply of three letters waits
  // 1200 + 3 * 40 = 1320 ms.
  const length = JSON.stringify(content).length - JSON.stringify(textChat('')).length;
  const timers = thinking.get(sandbox) ?? new Map<string, NodeJS.Timeout>();
  thinking.set(sandbox, timers);
  const key = `${Sender}_${To}`;
  // A further chat within the delay replaces the pending reply, so several in quick succession get
  // one answer, to the last.
  clearTimeout(timers.get(key));
  const answer = () => {
    timers.delete(key);
    // Asked again when the time is up: the sandbox may have new data by then, or the customer may
    // have signed in.
    if (sandbox.data !== data || isConnected(sandbox, To)) return;
    write(sandbox, { sender: To, type: 'C2C', peer: Sender, content, source: '微信小程序' });
  };
  const delay = Math.min(FIRST_MS + Math.max(0, length) * PER_LETTER_MS, LONGEST_MS);
  // A pending reply does not keep the process running.
  timers.set(key, setTimeout(answer, delay).unref());
}
