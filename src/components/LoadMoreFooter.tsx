import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '../platform/Text';

export const LoadMoreFooter = () => (
  <View role="status" style={styles.row}>
    <ActivityIndicator color="gray" />
    <Text style={styles.text}>正在加载更多......</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { marginLeft: 10, fontSize: 15, color: 'gray' },
});
