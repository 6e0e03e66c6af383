import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RetryLine } from '@/components/RetryLine';
import { COLORS } from '@/components/theme';
import type { PosterCanvas } from './PosterCanvas';

/** Over a poster: says that pictures on it did not come, and has them asked for again. */
export const MissingPictures = observer(({ canvas }: { canvas: PosterCanvas }) =>
  canvas.status === 'failed' ? (
    <View style={styles.failure}>
      <RetryLine message="图片加载失败" onRetry={canvas.retry} />
    </View>
  ) : null,
);

const styles = StyleSheet.create({
  failure: { marginBottom: 10, backgroundColor: COLORS.containerBg },
});
