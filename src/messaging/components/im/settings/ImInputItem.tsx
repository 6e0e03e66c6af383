/*
 * Fills a page with one text box of several lines and a button below it. The text lives in the
 * component's own state, and pressing the button while it is empty brings up a short notice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/components/Toast';
import { COLORS } from '@/components/theme';
import { TextInput } from '@/platform/TextInput';
import { FooterButton } from '../FooterButton';

const NOTICE_SECONDS = 2;

/** A single text to fill in. */
export function ImInputItem() {
  // Blanks are not trimmed, so a single space already counts as text.
  const [text, setText] = useState('');
  return (
    <View style={styles.page}>
      <View style={styles.box}>
        <TextInput autoFocus multiline value={text} onChangeText={setText} style={styles.input} />
      </View>
      <FooterButton text="确定" onClick={() => text || Toast.success('内容为空', NOTICE_SECONDS)} />
    </View>
  );
}

/**
 * `space-between` keeps the box at the top and pushes the button to the bottom of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  box: {
    margin: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: COLORS.line,
    backgroundColor: '#fff',
  },
  input: {
    minHeight: 100,
    padding: 10,
    fontSize: 16,
    lineHeight: 24,
    color: COLORS.textBase,
    textAlignVertical: 'top',
  },
});
