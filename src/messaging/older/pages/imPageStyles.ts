import { StyleSheet } from 'react-native';
import { scaled } from '../../components/kitStyles';

/** What the pages share. */
export const imPageStyles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1, flexBasis: 0, overflow: 'hidden' },
  flexbox1: { flexGrow: 1, flexShrink: 1, flexBasis: 0, backgroundColor: 'red' },
  flexbox2: { flexGrow: 0, flexBasis: 0, minHeight: scaled(50), backgroundColor: 'blue' },
  ScrollView: { flexGrow: 1, height: '100%', backgroundColor: 'orange' },
});
