/*
 * Shows earlier searches in a sheet as a row that scrolls sideways, or a short text when there are
 * none. It keeps no state: the owner holds the texts and decides when the sheet is visible.
 * Choosing and clearing are only reported, and neither closes the sheet from here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavBar } from '@/components/NavBar';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/sheet/Sheet';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import { SHADES } from './surfaces';

interface Props {
  visible: boolean;
  /** 往返 广州-北京 1.21-1.26: the newest last, as they are kept. */
  texts: readonly string[];
  /**
   * Gets the place in `texts` as they are kept, not as they are seen: of two searches, the one
   * drawn first reports 1.
   */
  onChoose: (index: number) => void;
  /**
   * Called only after the question has been answered with OK.
   */
  onClear: () => void;
  onClose: () => void;
}

const TITLE = '搜索历史';

/** The last searches, the newest first, for forms that have no room for them. */
export const HistorySheet = ({ visible, texts, onChoose, onClear, onClose }: Props) => {
  const askToClear = () =>
    Alert.alert('', '确认清空查询历史?', [
      { text: locale.cancel, style: 'cancel' },
      { text: locale.ok, onPress: onClear },
    ]);
  return (
    <Sheet visible={visible} title={TITLE} onClose={onClose}>
      <NavBar
        onlyBar
        title={TITLE}
        leftText={texts.length ? '清空' : ' '}
        rightText="关闭"
        onLeftClick={askToClear}
        onRightClick={onClose}
      />
      <View style={styles.body}>
        {texts.length ? (
          <Searches texts={texts} onChoose={onChoose} />
        ) : (
          <Text style={styles.none}>暂无搜索记录</Text>
        )}
      </View>
    </Sheet>
  );
};

/**
 * The order is turned after `map`, so each press keeps the index of its text in `texts`. `reverse`
 * works in place, but on the new array from `map`, so the owner's list stays as it was.
 */
const Searches = ({ texts, onChoose }: Pick<Props, 'texts' | 'onChoose'>) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {texts
      .map((text, index) => (
        <Press key={index} style={styles.search} onPress={() => onChoose(index)}>
          <Text numberOfLines={4} style={TEXT.body}>
            {text}
          </Text>
        </Press>
      ))
      .reverse()}
  </ScrollView>
);

/**
 * The body has a fixed height, so the sheet is as tall without searches as with them.
 */
const styles = StyleSheet.create({
  body: { height: 156, justifyContent: 'center' },
  none: { ...TEXT.body, color: COLORS.textSecondary, textAlign: 'center' },
  row: { padding: SPACE.m, gap: SPACE.s },
  search: {
    width: 160,
    padding: SPACE.s,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: SHADES.settled,
  },
});
