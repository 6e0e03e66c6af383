import { StyleSheet, View } from 'react-native';
import { NavBar } from './NavBar';
import { StateView } from './StateView';
import { COLORS } from './theme';

/** Lies over a web page that cannot be had. `leave` is the way back where the page has no bar. */
export const pageError = (retry: () => void, leave?: () => void) => (
  <View style={styles.page}>
    {leave && <NavBar onlyBar onLeftClick={leave} />}
    <StateView state="failed" text="页面加载失败，请检查网络后重试" onAction={retry} />
  </View>
);

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.containerBg },
});
