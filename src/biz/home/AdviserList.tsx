/*
 * Looks up each adviser by his code and shows those found as cards, with a way to write to them.
 * Every code has a Loading of its own, so a slow or failed one doesn't hold back the others. The
 * component observes them all and derives the cards, the spinner and the retry line from their
 * states.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AdviserCard } from '@/booking/common/order/AdviserCard';
import { ratedAdviser } from '@/booking/common/order/adviser';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import type { HostProps } from '@/components/HostScreen';
import { Loading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { RetryLine } from '@/components/RetryLine';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { useOpen } from '@/navigation';
import { messagingUser } from '@/net/services/messagingUser';
import { session } from '@/net/session';

interface Props extends HostProps {
  codes: string[];
}

/** Each adviser shows as soon as he is found. Those who have left the messaging service don't. */
export const AdviserList = observer(({ codes, navigator }: Props) => {
  // Made once, on the first render: codes that change later are not looked up, so the list must be
  // complete when this mounts.
  const [lookups] = useState(() => codes.map((code) => new Loading(() => messagingUser(code))));
  useEffect(() => {
    for (const { reload } of lookups) void reload();
    return () => {
      for (const { clear } of lookups) clear();
    };
  }, [lookups]);
  const open = useOpen(navigator);

  // A lookup without a result, or whose result has no User, adds nothing here.
  const found = lookups.flatMap(({ result }) => result?.User ?? []);
  const failed = lookups.filter(({ status }) => status === 'failed');
  const isWaiting = lookups.some(({ status }) => status === 'loading');
  // A failure is held back while any lookup still runs. Of five codes with three found, one
  // without a User and one failed, the end is three cards and one retry line.
  const failure = isWaiting ? undefined : failed[0]?.failure;
  const retry = () => {
    // Only the failed ones are asked again; the cards already there stay.
    for (const { reload } of failed) void reload();
  };

  // The whole page waits or reports a failure only while there is no card to show.
  if (!found.length && (isWaiting || failure)) return <Waiting failure={failure} onRetry={retry} />;
  if (!found.length) return <StateView state="empty" />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {found.map((adviser) => (
        <AdviserCard
          key={adviser.UserCode}
          adviser={ratedAdviser({
            ...adviser,
            ...adviser.CustomerService,
            score: adviser.CustomerService.UserCommentScore.AVGScore,
          })}
          onWrite={
            // Nobody writes to himself.
            adviser.UserCode === session.userCode
              ? undefined
              : () => open('ChatScreen', { conversationType: 'C2C', peer: adviser.IMNr })
          }
        />
      ))}
      {isWaiting && <ActivityIndicator />}
      {failure && <RetryLine message={failure} onRetry={retry} />}
    </ScrollView>
  );
});

const styles = StyleSheet.create({ list: { paddingBottom: SPACE.xl } });
