import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Toast } from '@/components/Toast';
import { usePlayer } from '@/platform/player';
import { Text } from '@/platform/Text';
import { useLatest } from '@/platform/useLatest';
import type { IMChat } from '@/messaging/core/IMChat';

export interface VoicePlayerProps {
  /** The message that is heard. */
  voiceMsgId?: string;
  data: Pick<IMChat, 'chatMessage'>;
  /** It has been heard to its end, or can't be. */
  onEndHandle: () => void;
}

/** Plays a voice for as long as it is there. It takes no room. */
export const VoicePlayer = observer(({ voiceMsgId = '', data, onEndHandle }: VoicePlayerProps) => {
  const { hasFailed } = usePlayer(data.chatMessage.VoiceContent?.Url ?? '', onEndHandle);
  const latestOnEnd = useLatest(onEndHandle);
  useEffect(() => {
    if (!hasFailed) return;
    Toast.fail('语音播放失败');
    latestOnEnd.current();
  }, [hasFailed, latestOnEnd]);
  return (
    <View style={{ height: 0, overflow: 'hidden' }}>
      <Text>{voiceMsgId ? '停止' : '播放'}</Text>
    </View>
  );
});
