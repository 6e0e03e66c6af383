/** The classic emoji as they stand in a text. Their order is that of the panels and the pictures. */
export const emojiCodes = (
  '微笑 撇嘴 色 发呆 得意 流泪 害羞 闭嘴 睡 大哭 尴尬 发怒 调皮 呲牙 惊讶 难过 酷 冷汗 抓狂 吐 ' +
  '偷笑 可爱 白眼 傲慢 饥饿 困 惊恐 流汗 憨笑 大兵 奋斗 咒骂 疑问 嘘 晕 折磨 衰 骷髅 敲打 再见 ' +
  '擦汗 抠鼻 鼓掌 糗大了 坏笑 左哼哼 右哼哼 哈欠 鄙视 委屈 快哭了 阴险 亲亲 吓 可怜 菜刀 西瓜 啤酒 ' +
  '篮球 乒乓 咖啡 饭 猪头 玫瑰 凋谢 示爱 爱心 心碎 蛋糕 闪电 炸弹 刀 足球 瓢虫 便便 月亮 太阳 礼物 ' +
  '拥抱 强 弱 握手 胜利 抱拳 勾引 拳头 差劲 爱你 NO OK'
)
  .split(' ')
  .map((name) => `[${name}]`);

const known = new Set(emojiCodes);

export const isEmojiCode = (text: string) => known.has(text);

/** The codes in pages of this many. */
export function EmojiKeys(pageSize: number) {
  const keys = emojiCodes.map((emoji) => ({ emoji }));
  const pages = Math.ceil(keys.length / pageSize);
  return Array.from({ length: pages }, (_, page) =>
    keys.slice(page * pageSize, (page + 1) * pageSize),
  );
}

/** A text in pieces: each code by itself, and what stands between them. */
export function splitAtCodes(text: string): string[] {
  const pieces: string[] = [];
  let start = 0;
  for (const { 0: word, index } of text.matchAll(/\[[^[\]]+\]/g)) {
    if (!isEmojiCode(word)) continue;
    if (index > start) pieces.push(text.slice(start, index));
    pieces.push(word);
    start = index + word.length;
  }
  if (start < text.length) pieces.push(text.slice(start));
  return pieces;
}

/** A text without its last character, or without the whole code at its end. */
export function withoutLast(text: string) {
  const start = text.lastIndexOf('[');
  if (start >= 0 && isEmojiCode(text.slice(start))) return text.slice(0, start);
  return text.replace(/.$/su, '');
}

/** What an input holds after a change: the delete key takes a whole code from its end. */
export const afterTyping = (before: string, after: string) =>
  before && after === before.slice(0, -1) ? withoutLast(before) : after;
