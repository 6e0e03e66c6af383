/*
 * Draws a search row whose text lives in its own state, so the owner cannot set it and has three
 * ways to learn it. `textChange` hears each edit, `onBtnPress` gets the text when the button or
 * the keyboard's search key is pressed, and `getText` on the ref reads it at other times.
 */
import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { FieldContext } from '../form/useField';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { COLORS, FLEXBOX } from '../theme';

export interface SearchBarProps {
  leftView?: ReactNode;
  placeHolder?: string;
  btnTxt?: string;
  onBtnPress?: (text: string) => void;
  textChange?: (text: string) => void;
  ref?: Ref<{ getText: () => string }>;
}

export function SearchBar({
  leftView,
  placeHolder = '请输入员工姓名进行搜索',
  btnTxt = '搜索',
  onBtnPress,
  textChange,
  ref,
}: SearchBarProps) {
  const [text, setText] = useState('');
  // Rebuilt whenever the text changes, since `getText` closes over one render's text; with an
  // empty dependency list it would go on answering ''.
  useImperativeHandle(ref, () => ({ getText: () => text }), [text]);
  // Passes on the text as it stands, untrimmed and possibly empty.
  const search = () => onBtnPress?.(text);
  return (
    <View style={styles.bar}>
      {leftView}
      <View style={styles.box}>
        {/* A search is no field of the form that it may stand in. */}
        <FieldContext value={null}>
          <TextInput
            value={text}
            placeholder={placeHolder}
            placeholderTextColor={COLORS.textLight}
            aria-label={placeHolder}
            returnKeyType="search"
            onSubmitEditing={search}
            onChangeText={(typed) => {
              // The input is controlled: without this it would fall back to the old text.
              setText(typed);
              textChange?.(typed);
            }}
            style={styles.input}
          />
        </FieldContext>
        <Icon icon="0xe671" size={16} color="#a1a1a2" style={styles.glyph} />
      </View>
      <Press onPress={search} style={styles.button}>
        <Text style={styles.buttonText}>{btnTxt}</Text>
      </Press>
    </View>
  );
}

/**
 * The glyph lies over the input and ends at 5 + 16 = 21, just inside the input's left padding of
 * 22. It takes no touches, so a tap on it reaches the input.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 10,
    backgroundColor: '#fff',
  },
  box: { flexGrow: 1, flexShrink: 1, width: FLEXBOX.width * 0.6, marginRight: 10 },
  input: {
    height: 30,
    paddingLeft: 22,
    paddingRight: 5,
    paddingVertical: 0,
    fontSize: 14,
    backgroundColor: '#e6eaf2',
    borderRadius: 3,
    borderWidth: 1 / FLEXBOX.pixel,
    borderColor: '#cccccc',
  },
  glyph: { position: 'absolute', top: 6, left: 5, pointerEvents: 'none' },
  button: { height: 44, justifyContent: 'center' },
  buttonText: { color: '#333' },
});
