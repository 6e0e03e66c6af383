/*
 * Lays out a person, a caption, a text field and a button as a still page without state.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { Avatar } from '../Avatar';
import { FooterButton } from '../FooterButton';

/** Stands in for the form of a friend request; it sends nothing yet. */
export const FriendValidation = () => (
  <View style={styles.page}>
    <View style={styles.person}>
      <Avatar imgSize={60} />
      <Text style={styles.name}>好友</Text>
    </View>
    <Text style={styles.caption}>你需要发送验证申请，等对方通过</Text>
    <TextInput placeholder="请输入申请" style={styles.input} />
    <View style={styles.gap} />
    <FooterButton text="确定" onClick={() => undefined} />
  </View>
);

/**
 * `page` fills the height, and `gap` is the only direct child of it that grows. It takes up the
 * space the others leave, which holds the button at the bottom; without it the button would follow
 * right below the input.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 15,
    backgroundColor: '#fff',
  },
  name: { fontSize: 20, lineHeight: 28, color: COLORS.textBase },
  caption: { ...TEXT.note, padding: SPACE.m, paddingBottom: 8 },
  input: {
    height: 46,
    paddingHorizontal: 15,
    fontSize: 16,
    color: COLORS.textBase,
    backgroundColor: '#fff',
  },
  gap: { flex: 1 },
});
