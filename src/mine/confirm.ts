import { Alert } from '@/platform/Alert';

/** Has the adviser say whether he means it. */
export const confirm = (question: string, onPress: () => void) =>
  Alert.alert('提示', question, [
    { text: '取消', style: 'cancel' },
    { text: '确定', onPress },
  ]);
