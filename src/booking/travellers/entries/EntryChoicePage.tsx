import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { ChoiceRow } from '@/booking/common/show/ChoiceRow';
import { SingleChoice } from '@/components/choice/SingleChoice';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Waiting } from '@/components/load/Waiting';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage, type ScreenComponent } from '@/navigation';
import { RefreshControl } from '@/platform/RefreshControl';
import { EntryText, type EntryLook } from '../EntryText';
import type { EntryBook } from './EntryBook';

/** What the form of an entry is given by the list. */
export interface EntryForm<Entry> {
  /** The entry to change; none for a new one. */
  data?: Entry;
  /** Those that are there already. */
  known?: readonly Entry[];
  /** Told what the server has taken; nothing where that is not certain. */
  refresh?: (saved?: Entry) => void;
}

interface Props<Entry extends object> {
  title: string;
  book: EntryBook<Entry>;
  /** Ticked from the beginning. */
  chosen?: Entry | null;
  lookOf: (entry: Entry) => EntryLook;
  /** The screen with its form. */
  editor: ScreenComponent<HostProps & EntryForm<Entry>>;
  /** Takes the ticked entry, or null. */
  onConfirm: (entry: Entry | null) => void;
}

/** The list, and what becomes of it when an entry was saved in its form. */
function useEntries<Entry extends object>({ book, chosen, editor }: Props<Entry>) {
  const page = usePage()!;
  const [choice] = useState(() => {
    const { load, keyOf, textsOf } = book;
    const source = { load, keyOf, nameOf: (entry: Entry) => textsOf(entry).join() };
    // Without an earlier choice nothing is ticked: no entry has an empty key.
    return new SingleChoice(source, chosen ? keyOf(chosen) : '');
  });
  const { list, source } = choice;
  useEffect(() => {
    void list.reload();
    return list.clear;
  }, [list]);

  const refresh = (saved?: Entry) => {
    if (page.closed) return;
    const key = saved && source.keyOf(saved);
    // What was changed shows, and can be handed over, before the server has told it again. A list that
    // may lack what was added would have people add it twice.
    if (key)
      list.edit((entries) => entries.map((one) => (source.keyOf(one) === key ? saved : one)));
    else list.clear();
    void (page.onTop ? list.reload() : list.reloadBelow());
  };
  const edit = (data?: Entry) => {
    const passProps: EntryForm<Entry> = { data, known: choice.all, refresh };
    page.push({ type: 'Bottom', component: editor, passProps });
  };
  return { choice, edit };
}

/** Has one entry of an account's list chosen, which can be put right or added on the spot, and closes. */
export const EntryChoicePage = observer(<Entry extends object>(props: Props<Entry>) => {
  const { title, lookOf, onConfirm } = props;
  const page = usePage()!;
  const { choice, edit } = useEntries(props);
  const [isPulled, setIsPulled] = useState(false);
  const { list, all, chosen, source } = choice;
  const pull = () => {
    setIsPulled(true);
    void list.reload().finally(() => setIsPulled(false));
  };
  return (
    <HostScreen
      title={title}
      navigator={page.navigator}
      rightText={locale.booking_newly_added}
      onRightClick={() => edit()}
    >
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={isPulled} onRefresh={pull} />}
      >
        {!list.result && <Waiting failure={list.failure} onRetry={() => void list.reload()} />}
        {list.result?.length === 0 && (
          <StateView state="empty" action={locale.booking_newly_added} onAction={() => edit()} />
        )}
        {all.map((entry, place) => (
          <ChoiceRow
            key={source.keyOf(entry)}
            isOneOfMany
            checked={entry === chosen}
            isFirst={!place}
            isLast={place === all.length - 1}
            onPress={() => entry !== chosen && choice.tick(entry)}
            onEdit={() => edit(entry)}
          >
            <EntryText {...lookOf(entry)} />
          </ChoiceRow>
        ))}
      </ScrollView>
      <SubmitBar
        text={locale.booking_determine}
        onPress={() => page.answer(() => onConfirm(chosen))}
      />
    </HostScreen>
  );
});

const styles = StyleSheet.create({ content: { paddingBottom: SPACE.m } });
