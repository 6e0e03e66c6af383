import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { HostScreen } from '../../components/HostScreen';
import { LetterIndex } from '../../components/LetterIndex';
import { useLoading } from '../../components/load/Loading';
import { Waiting } from '../../components/load/Waiting';
import { PressBox } from '../../components/PressBox';
import { COLORS, TEXT, theme } from '../../components/theme';
import { BaseComponent } from '../../i18n/BaseComponent';
import { usePage } from '../../navigation';
import { analytics } from '../../net/Analytics';
import { Text } from '../../platform/Text';
import {
  HEADER_HEIGHT,
  loadAreaRows,
  ROW_HEIGHT,
  type AreaCodeItem,
  type AreaRow,
} from './areaCodes';

const locale = BaseComponent.getLocale();

interface Props {
  confirm?: (item: AreaCodeItem) => void;
}

/** Answers where a telephone is registered. */
export const CountryAreaCodePicker = observer(({ confirm }: Props) => {
  const page = usePage()!;
  const { result: rows, failure, reload } = useLoading(loadAreaRows);
  useEffect(() => {
    analytics({ AccessURL: '选择国家或地区', PageTypeCode: 'I', PageFunctionCode: 'CX' });
  }, []);

  const choose = (item: AreaCodeItem) => {
    if (!page.onTop) return;
    confirm?.(item);
    page.pop();
  };
  return (
    <HostScreen title="选择国家或地区" navigator={page.navigator}>
      {rows ? (
        <AreaList rows={rows} onChoose={choose} />
      ) : (
        <Waiting failure={failure && locale.loadingFail} onRetry={() => void reload()} />
      )}
    </HostScreen>
  );
});

interface ListProps {
  rows: AreaRow[];
  onChoose: (item: AreaCodeItem) => void;
}

function AreaList({ rows, onChoose }: ListProps) {
  const list = useRef<FlatList<AreaRow>>(null);
  const titles = useMemo(() => rows.filter(({ title }) => title), [rows]);
  const letters = useMemo(() => titles.map(({ title }) => title!), [titles]);
  const jumpTo = (place: number) =>
    list.current?.scrollToOffset({ offset: titles[place]!.offset, animated: false });
  return (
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
            <AreaLine item={row.item} onPress={onChoose} />
          ) : (
            <Text style={styles.title}>{row.title}</Text>
          )
        }
      />
      <LetterIndex letters={letters} onReach={jumpTo} />
    </View>
  );
}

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
    ...TEXT.note,
    paddingTop: 6,
    paddingLeft: 14,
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
  name: TEXT.heading,
  code: { marginLeft: 10, fontSize: 14, lineHeight: 24, color: COLORS.textSecondary },
});
