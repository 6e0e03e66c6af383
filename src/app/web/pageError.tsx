import { StyleSheet, View } from 'react-native';
import { LoadError } from '../../components/LoadError';
import { COLORS } from '../../components/theme';

/** Lies over a web page that cannot be had. */
export const pageError = (retry: () => void) => (
  <View style={styles.page}>
    <LoadError message="页面加载失败，请检查网络后重试" onRetry={retry} />
  </View>
);

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.containerBg },
});
