/*
 * Shows the rows of loadTeam as cards, one level below the other, each row scrolling sideways by
 * itself. Until there is a result, Waiting shows the loading text or the failure with a retry. A
 * tap on a card opens the chat with that colleague.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { useOpen } from '@/navigation';
import { ColleagueCard } from './ColleagueCard';
import { loadTeam, type Colleague } from './loadTeam';

interface RowsProps {
  /**
   * From the highest level down. loadTeam leaves out empty rows, so an index is a place on the
   * page and not a Lev.
   */
  rows: Colleague[][];
  onWrite: (peer: string) => void;
}

/** A row for each level; it scrolls sideways. */
const Rows = ({ rows, onWrite }: RowsProps) => (
  <ScrollView contentContainerStyle={styles.rows}>
    {rows.map((row, level) => (
      <ScrollView
        key={level}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, row.length > 3 && styles.longRow]}
      >
        {row.map((colleague, place) => {
          const { IMNr, isSelf } = colleague;
          // Oneself and colleagues without an IMNr get no handler, and ColleagueCard then disables
          // the press.
          const write = IMNr && !isSelf ? () => onWrite(IMNr) : undefined;
          return <ColleagueCard key={place} colleague={colleague} onPress={write} />;
        })}
      </ScrollView>
    ))}
  </ScrollView>
);

/** What the adviser's team has sold this month. */
export const TurnoverPage = observer(({ navigator }: HostProps) => {
  const open = useOpen(navigator);
  // An empty list is truthy, so !rows means "no result yet", while a team without anybody reaches
  // the empty state.
  const {
    result: rows,
    failure,
    reload,
  } = useLoading(loadTeam, undefined, '数据获取失败，请稍后再试!');
  return (
    <HostScreen title="团队毛利和提成" navigator={navigator}>
      {!rows ? (
        <Waiting
          failure={failure}
          onRetry={() => void reload()}
          texts={{ loading: '获取数据中...' }}
        />
      ) : rows.length ? (
        <Rows
          rows={rows}
          onWrite={(peer) => open('ChatScreen', { conversationType: 'C2C', peer })}
        />
      ) : (
        <StateView state="empty" />
      )}
    </HostScreen>
  );
});

/**
 * With flexGrow a short row fills the width and is centred, while a longer one can still outgrow
 * it and scroll.
 */
const styles = StyleSheet.create({
  rows: { paddingVertical: SPACE.m, gap: SPACE.m },
  row: { flexGrow: 1, justifyContent: 'center' },
  // The third card runs over the edge, which tells that more follow.
  longRow: { paddingHorizontal: SPACE.s },
});
