/*
 * Shows a list that can be searched and has one row ticked, then hands that row to the caller.
 * Rows, search and tick all live in the SingleChoice; the page starts its loading and draws what
 * it holds. Until there is a result it shows the waiting or the failure with another try,
 * afterwards the rows or the reason why there are none.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { CheckboxItem } from '@/components/choice';
import type { SingleChoice } from '@/components/choice/SingleChoice';
import { HostScreen } from '@/components/HostScreen';
import { SearchField } from '@/components/input/SearchField';
import { Waiting } from '@/components/load/Waiting';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { LongList } from '@/platform/LongList';

interface RowProps<Row extends object> {
  choice: SingleChoice<Row>;
  row: Row;
  label: string;
}

/**
 * Each row watches the tick itself, so it is drawn anew even when the list leaves its rows alone.
 * The comparison is by identity: `chosen` has to be the very object from the list, not an equal
 * one.
 */
const ChoiceRow = observer(<Row extends object>({ choice, row, label }: RowProps<Row>) => (
  <CheckboxItem checked={choice.chosen === row} onChange={() => choice.tick(row)}>
    {label}
  </CheckboxItem>
));

interface Props<Row extends object> {
  title: string;
  placeholder: string;
  choice: SingleChoice<Row>;
  /**
   * What a row shows, which need not be the name its source gives: departments show their path
   * here, while nameOf gives the bare name.
   */
  labelOf: (row: Row) => string;
  /** Takes the ticked row, or null. */
  onConfirm: (row: Row | null) => void;
  /** Between the search and the rows, once these are there or have failed. */
  children?: ReactElement;
}

/** Has one row of a list chosen, and closes. */
export const SingleChoicePage = observer(<Row extends object>(props: Props<Row>) => {
  const { title, placeholder, choice, labelOf, onConfirm, children } = props;
  // `all` tells why `shown` is empty: with rows in it the search found none, without them there
  // was nothing to choose from.
  const { list, shown, all } = choice;
  const page = usePage()!;
  // Loads on appearing, and again should another list be passed. `void` drops the promise, as an
  // effect may return nothing but a cleanup function.
  useEffect(() => void list.reload(), [list]);
  return (
    <HostScreen title={title} navigator={page.navigator}>
      <SearchField placeholder={placeholder} onType={choice.search} style={styles.search} />
      {(list.result || list.failure) && children}
      {!list.result ? (
        <Waiting failure={list.failure} onRetry={() => void list.reload()} />
      ) : (
        <>
          {shown.length ? (
            <LongList
              data={shown}
              search={choice.view}
              keyExtractor={(row) => String(choice.source.keyOf(row))}
              renderItem={({ item }) => (
                <ChoiceRow choice={choice} row={item} label={labelOf(item)} />
              )}
            />
          ) : (
            <View style={styles.empty}>
              <StateView state={all.length ? 'notFound' : 'empty'} />
            </View>
          )}
          <SubmitBar
            text={locale.confirm}
            onPress={() => page.answer(() => onConfirm(choice.chosen))}
          />
        </>
      )}
    </HostScreen>
  );
});

const styles = StyleSheet.create({ search: { margin: SPACE.s }, empty: { flex: 1 } });
