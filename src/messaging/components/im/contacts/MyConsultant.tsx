import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';

/** Stands in for the list of a traveller's consultants. */
export const MyConsultant = () => (
  <ScrollView>
    <Text style={styles.text}>我的旅行顾问列表</Text>
  </ScrollView>
);

const styles = StyleSheet.create({ text: { padding: 15, fontSize: 16 } });
