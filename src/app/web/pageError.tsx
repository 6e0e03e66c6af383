import { StyleSheet, View } from 'react-native';
import { StateView } from '../../components/StateView';
import { COLORS } from '../../components/theme';

/** Lies over a web page that cannot be had. */
export const pageError = (retry: () => void) => (
  <View style={styles.page}>
    <StateView state="failed" text="页面加载失败，请检查网络后重试" onAction={retry} />
  </View>
);

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.containerBg },
});
