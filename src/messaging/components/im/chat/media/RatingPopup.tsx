/*
 * Draws a form with a picture, five stars, the words for the chosen level, a field for a comment
 * and two buttons. The level and the comment are state of this component and are lost when it is
 * unmounted. A press on a star sets the level, from which the filled stars and the words below
 * them are worked out at each render. Either button only asks the parent to close the form.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, forText, theme } from '@/components/theme';
import { joinAddress } from '@/net/address';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { settings } from '@/settings';
import { ACCENT } from '@/messaging/components/colors';

/** By the number of stars. */
const levels = ['很差', '较差', '一般般，有待改进', '比较满意', '非常满意'];

/**
 * The form does not hide itself: the parent decides whether it is shown, and without this callback
 * the two buttons change nothing.
 */
export interface RatingPopupProps {
  /** Asks to close the form. */
  onPopupVisible?: (visible: boolean) => void;
}

/** Asks for an opinion of the service in a chat; the answers stay in the form. */
export function RatingPopup({ onPopupVisible }: RatingPopupProps) {
  // An index into levels, from 0 to 4, and undefined until a star is pressed. The worst level is
  // 0, so the code has to compare with undefined; a plain truth test would take one star for no
  // choice.
  const [level, setLevel] = useState<number>();
  // The field shows this value, so each change has to be stored here for the typed text to stay.
  const [comment, setComment] = useState('');
  const close = () => onPopupVisible?.(false);
  // With "handled", a press on a star or a button counts at once while the keyboard is up for the
  // comment. By default the first tap would only close the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <Image
        source={{ uri: joinAddress(settings.imUrl, 'Content/img/User.jpg') }}
        style={styles.face}
      />
      <View role="radiogroup" aria-label="评分" style={styles.stars}>
        {levels.map((text, index) => {
          // With level 2, the stars at 0, 1 and 2 are filled, yet only the one at 2 is marked as
          // checked, since a radio group has one choice.
          const isFilled = level !== undefined && index <= level;
          // The words serve as the key, so no two levels may have the same. Pressing the chosen
          // star again keeps it; there is no way back to no choice.
          return (
            <Press
              key={text}
              role="radio"
              aria-label={`${index + 1}星，${text}`}
              aria-checked={index === level}
              onPress={() => setLevel(index)}
            >
              <Icon
                icon={isFilled ? '0xe601' : '0xe746'}
                size={40}
                color={isFilled ? '#ffb400' : '#ccc'}
              />
            </Press>
          );
        })}
      </View>
      <Text style={styles.level}>{level === undefined ? '' : levels[level]}</Text>
      <TextInput
        multiline
        aria-label="评价"
        placeholder="请输入评价"
        value={comment}
        onChangeText={setComment}
        style={styles.comment}
      />
      <View style={styles.buttons}>
        <Press style={[styles.button, styles.plain]} onPress={close}>
          <Text style={styles.plainText}>直接结束</Text>
        </Press>
        <Press style={[styles.button, styles.main]} onPress={close}>
          <Text style={styles.mainText}>提交评价</Text>
        </Press>
      </View>
    </ScrollView>
  );
}

/**
 * The line for the level has a fixed height, so the field and buttons below do not jump when the
 * first star brings its words. A radius of 50 on a side of 100 makes the picture round.
 */
const styles = StyleSheet.create({
  form: { paddingVertical: 15, alignItems: 'center' },
  face: { width: 100, height: 100, borderRadius: 50, backgroundColor: '#ebebeb' },
  stars: { marginTop: 15, flexDirection: 'row', gap: 8 },
  level: {
    height: forText(30),
    marginTop: 5,
    fontSize: 18,
    lineHeight: 30,
    color: COLORS.textBase,
  },
  comment: {
    alignSelf: 'stretch',
    minHeight: 100,
    marginTop: 10,
    marginHorizontal: 30,
    padding: 10,
    borderWidth: 1,
    borderColor: COLORS.line,
    borderRadius: 6,
    fontSize: 15,
    textAlignVertical: 'top',
  },
  buttons: {
    alignSelf: 'stretch',
    marginTop: 20,
    marginHorizontal: 30,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
  },
  button: {
    width: 100,
    height: 40,
    borderRadius: theme.radius.button,
    alignItems: 'center',
    justifyContent: 'center',
  },
  plain: { borderWidth: 1, borderColor: COLORS.line, backgroundColor: '#fff' },
  plainText: { fontSize: 15, color: COLORS.textBase },
  main: { backgroundColor: ACCENT },
  mainText: { fontSize: 15, color: '#fff' },
});
