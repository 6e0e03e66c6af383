/*
 * Draws a voice message as its duration beside a mark, mirrored by the side of the chat. While it
 * plays, the mark is replaced by Waves, which runs its own timer, so being mounted is what starts
 * the movement and being unmounted what ends it.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { pageFramework } from '@/messaging/pageFramework';
import type { ContentOf } from './readContent';

const still = require('../../assert/voice_stop.png') as ImageSourcePropType;
/**
 * The resting picture is also the last of the three, so one round takes 3 * 350 = 1050 ms.
 */
const waves = [
  require('../../assert/voice_play_1.png') as ImageSourcePropType,
  require('../../assert/voice_play_2.png') as ImageSourcePropType,
  still,
];
const WAVE_MS = 350;

interface Props {
  data: ContentOf<'Voice'>;
  isOutgoing: boolean;
  isPlaying?: boolean;
}

/** How long a voice is, towards the middle of the screen, and a mark that moves while it is heard. */
export const VoiceMessage = ({ data, isOutgoing, isPlaying }: Props) => (
  <View
    role="img"
    aria-label={`语音 ${data.Duration}秒`}
    style={[styles.box, isOutgoing && styles.outgoing]}
  >
    <View style={!isOutgoing && styles.turned}>
      {isPlaying ? <Waves /> : <Image source={still} style={styles.mark} />}
    </View>
    <Text numberOfLines={1} style={[styles.duration, isOutgoing ? styles.left : styles.right]}>
      {data.Duration && `${data.Duration}”`}
    </Text>
  </View>
);

function Waves() {
  const [wave, setWave] = useState(0);
  useEffect(() => {
    // The effect runs once, so the next index must come from the last state and not from the
    // variable, which would stay 0 here. After 2 comes (2 + 1) % 3 = 0.
    const timer = setInterval(() => setWave((last) => (last + 1) % waves.length), WAVE_MS);
    return () => clearInterval(timer);
  }, []);
  // Android fades a new picture in by default, which would take up most of the 350 ms.
  return <Image source={waves[wave]} fadeDuration={0} style={styles.mark} />;
}

const clear = pageFramework.pxTransform(30);
const styles = StyleSheet.create({
  box: { padding: 8, flexDirection: 'row', alignItems: 'center' },
  outgoing: { flexDirection: 'row-reverse' },
  turned: { transform: [{ rotate: '180deg' }] },
  mark: { width: 20, height: 20 },
  duration: { fontSize: 14, color: COLORS.textBase },
  left: { marginLeft: clear, marginRight: 5 },
  right: { marginLeft: 5, marginRight: clear },
});
