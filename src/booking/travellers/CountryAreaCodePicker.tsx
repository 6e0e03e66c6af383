import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import { LoadError } from '../../components/LoadError';
import { NavBar } from '../../components/NavBar';
import { PressBox } from '../../components/PressBox';
import { COLORS, theme } from '../../components/theme';
import { BaseComponent } from '../../i18n/BaseComponent';
import { usePage } from '../../navigation';
import { analytics } from '../../net/Analytics';
import { Text } from '../../platform/Text';
import {
  AreaCodeStore,
  HEADER_HEIGHT,
  ROW_HEIGHT,
  type AreaCodeItem,
  type AreaRow,
} from './AreaCodeStore';
import { LetterIndexBar } from './LetterIndexBar';

const locale = BaseComponent.getLocale();

/** Answers where a telephone is registered. */
export const CountryAreaCodePicker = observer(
  ({ confirm }: { confirm?: (item: AreaCodeItem) => void }) => {
    const page = usePage()!;
    const [store] = useState(() => new AreaCodeStore(page));
    const list = useRef<FlatList<AreaRow>>(null);
    const { rows, status, areaList } = store;
    useEffect(() => {
      analytics({ AccessURL: '选择国家或地区', PageTypeCode: 'I', PageFunctionCode: 'CX' });
      void store.getDistrictAreaCode();
    }, [store]);

    const choose = (item: AreaCodeItem) => {
      if (!page.onTop) return;
      confirm?.(item);
      page.pop();
    };
    const jumpTo = (letter: string) => {
      const offset = rows.find(({ title }) => title === letter)?.offset ?? 0;
      list.current?.scrollToOffset({ offset, animated: false });
    };
    return (
      <View style={styles.page}>
        <NavBar title="选择国家或地区" navigator={page.navigator} />
        {status === 'failed' ? (
          <LoadError message={locale.loadingFail} onRetry={store.getDistrictAreaCode} />
        ) : (
          <View style={styles.page}>
            <FlatList
              ref={list}
              data={rows}
              initialNumToRender={20}
              keyExtractor={({ offset }) => String(offset)}
              getItemLayout={(data, index) => {
                const { offset, height } = data![index]!;
                return { index, offset, length: height };
              }}
              renderItem={({ item: row }) =>
                row.item ? (
                  <AreaLine item={row.item} onPress={choose} />
                ) : (
                  <Text style={styles.title}>{row.title}</Text>
                )
              }
            />
            <LetterIndexBar letters={Object.keys(areaList)} onLetterPress={jumpTo} />
          </View>
        )}
        <ActivityIndicator toast text={locale.loading} animating={status === 'loading'} />
      </View>
    );
  },
);

interface LineProps {
  item: AreaCodeItem;
  onPress: (item: AreaCodeItem) => void;
}

const AreaLine = ({ item, onPress }: LineProps) => (
  <PressBox
    onPress={() => onPress(item)}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={styles.name}>{item.Name.trim()}</Text>
    <Text style={styles.code}>{item.AreaCode.replaceAll('+', '')}</Text>
  </PressBox>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  title: {
    height: HEADER_HEIGHT,
    paddingTop: 6,
    paddingLeft: 14,
    fontSize: 13,
    lineHeight: 18,
    color: COLORS.textLight,
    backgroundColor: COLORS.containerBg,
  },
  row: {
    height: ROW_HEIGHT,
    marginRight: 45, // for the letters
    paddingLeft: 14,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  pressed: { backgroundColor: theme.color.fillTap },
  name: { fontSize: 16, lineHeight: 24, color: COLORS.textBase },
  code: { marginLeft: 10, fontSize: 14, lineHeight: 24, color: COLORS.textLighter },
});
