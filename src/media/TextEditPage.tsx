/*
 * Edits one text, with a board of colours if the caller asks for it, and hands the result to
 * `getDetail` on submit. One `TextEditStore` per page holds text and colour: the box and the board
 * write to it, and the observers redraw from it. Submitting passes the callback through
 * `page.answer`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { Press } from '@/components/Press';
import { COLORS, FLEXBOX, SPACE } from '@/components/theme';
import { usePage } from '@/navigation';
import { TextBox } from './TextBox';
import { colorArray, TextEditStore, withoutBlanks } from './TextEditStore';

interface Props {
  title?: string;
  /** Shown while the box is empty; `posterPlaceholder` goes before. */
  placeholder?: string;
  posterPlaceholder?: string;
  defaultValue?: string | null;
  isShowColorBoard?: boolean;
  /** Takes blanks and line breaks out of the text that the page begins with. */
  isNeedDeleteLine?: boolean;
  /** The colour comes with the board: 'Normal' when none was chosen. */
  getDetail?: (text: string, color?: string) => void;
}

/** One text to write or change. What is wrong with it, only the opener knows. */
export const TextEditPage = observer(({ title, getDetail, ...props }: Props) => {
  const { defaultValue, isNeedDeleteLine, isShowColorBoard } = props;
  // The initializer runs on the first render only, so a later `defaultValue` does not overwrite
  // what was typed. Null becomes an empty text; with `isNeedDeleteLine`, '三亚\n 五日' begins as
  // '三亚五日'.
  const [store] = useState(() => {
    const text = defaultValue ?? '';
    return new TextEditStore(isNeedDeleteLine ? withoutBlanks(text) : text);
  });
  // The page must be rendered inside a page context, since submitting and the navigation bar both
  // need it.
  const page = usePage()!;
  const submit = () =>
    page.answer(() => {
      if (isShowColorBoard) getDetail?.(store.defaultValue, store.chosenColor);
      else getDetail?.(store.defaultValue);
    });
  // `??` skips only null and undefined, so an empty `posterPlaceholder` still wins. Blanks go here
  // whatever `isNeedDeleteLine` says: '最多 5 个\n汉字' shows as '最多5个汉字'.
  const hint = withoutBlanks(props.posterPlaceholder ?? props.placeholder ?? '');
  return (
    <HostScreen
      title={title}
      leftIcon="0xe62c"
      rightText="提交"
      onRightClick={submit}
      navigator={page.navigator}
    >
      <TextBox
        label={title || hint || '文字'}
        hint={hint}
        value={store.defaultValue}
        onChange={store.edit}
        style={[
          { height: FLEXBOX.height / 2 - 80, color: store.selectColor },
          store.isLight && styles.dark,
        ]}
      />
      {isShowColorBoard && <ColorBoard store={store} />}
    </HostScreen>
  );
});

const ColorBoard = observer(({ store }: { store: TextEditStore }) => (
  <View role="radiogroup" aria-label="文字颜色" style={styles.board}>
    {colorArray.map(({ color, name }) => {
      // Compared with `chosenColor`, which is 'Normal' until a press, so black is not marked as
      // chosen merely because the text begins black.
      const isChosen = store.chosenColor === color;
      return (
        <Press
          key={color}
          role="radio"
          aria-label={name}
          aria-checked={isChosen}
          style={styles.choice}
          onPress={() => store.choose(color)}
        >
          <View style={[styles.ring, isChosen && styles.chosen]}>
            <View style={[styles.square, { backgroundColor: color }]} />
          </View>
        </Press>
      );
    })}
  </View>
));

/**
 * `ring` has its border from the start, only transparent, so choosing a colour shifts nothing.
 * `dark` goes behind the light text colours.
 */
const styles = StyleSheet.create({
  dark: { backgroundColor: '#4a4a4a' },
  board: { flexDirection: 'row', paddingHorizontal: SPACE.xs, paddingTop: SPACE.xs },
  choice: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  ring: { padding: 2, borderWidth: 2, borderRadius: 6, borderColor: COLORS.transparent },
  chosen: { borderColor: COLORS.primary },
  square: { width: 20, height: 20, borderRadius: 2, borderWidth: 1, borderColor: COLORS.line },
});
