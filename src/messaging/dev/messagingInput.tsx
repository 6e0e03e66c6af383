/*
 * Two examples of the chat input bar, one with emoji packs and one with a long draft. `Bar` wraps
 * InputView and turns its callbacks into a line of text above it, so what the bar reports can be
 * read without a chat around it. That line holds only the latest report.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { Example } from '@/components/dev/Examples';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { InputView, type InputViewProps } from '../components/im/chat/input';
import { imClient } from '../core';

const LONG =
  '您好，九月二十八日出发的机票已经出好，行程单和发票随后寄到公司。酒店订在会场旁边，可以免费取消到前一天下午六点。' +
  '接机的师傅姓李，电话会在出发前一天发给您。还有什么需要，随时告诉我[微笑]祝您旅途愉快！';

/**
 * Pictures are numbered from 1: pack('cat', 8) runs from /emoji/cat/1.png to /emoji/cat/8.png, and
 * the first also stands for the pack. `length` must be at least 1, as the first entry is read
 * without a check.
 */
const pack = (name: string, length: number) => {
  const Emojis = Array.from({ length }, (_, index) => ({
    ImgPath: `/emoji/${name}/${index + 1}.png`,
  }));
  return { ImgPath: Emojis[0]!.ImgPath, Emojis };
};
const packs = [pack('travel', 12), pack('cat', 8)];

/** The bar with what it tells the view around it. */
function Bar(props: InputViewProps) {
  const [told, setTold] = useState('');
  // Runs after mounting and not on later renders; a config that is already set stays.
  useEffect(() => {
    const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;
    imClient.config ??= { imUrl, xserverUrl, imResUrl, faceUrl };
  }, []);
  // `props` are spread last, so an example can replace a handler as well as add to the bar.
  return (
    <View>
      <Text style={{ padding: 15, color: COLORS.textLight }}>{told}</Text>
      <InputView
        onSendText={(text) => setTold(`发送：${text}`)}
        onSendImage={() => setTold('相册')}
        onSendCamera={() => setTold('拍摄')}
        onReportClick={() => setTold('举报')}
        onCustomEmojiClick={({ ImgPath }) => setTold(`表情：${ImgPath}`)}
        onInputViewSizeChanged={(height) => setTold(`高度：${height}`)}
        {...props}
      />
    </View>
  );
}

export const messagingInput: Example[] = [
  { title: '聊天输入栏，带表情包', Example: () => <Bar emojiPacks={packs} /> },
  { title: '没有表情包，写到一半的长文字', Example: () => <Bar draft={LONG} /> },
];
