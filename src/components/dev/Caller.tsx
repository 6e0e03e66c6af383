import { useState } from 'react';
import { View } from 'react-native';
import { useOpen, usePage } from '@/navigation';
import { Text } from '@/platform/Text';
import { Button } from '../Button';
import { SPACE } from '../theme';

interface CallerProps<Choice> {
  title: string;
  /** What was chosen last goes with the next question, as booking pages do it. */
  ask: (
    open: ReturnType<typeof useOpen>,
    take: (answer: Choice | null) => void,
    last?: Choice,
  ) => void;
}

/** Asks as a booking page would, keeps what comes back and shows it; a second answer is a fault. */
export function Caller<Choice>({ title, ask }: CallerProps<Choice>) {
  const open = useOpen(usePage()!.navigator);
  const [given, setGiven] = useState<{ answer: Choice | null; times: number }>();
  const take = (answer: Choice | null) =>
    setGiven((before) => ({ answer, times: (before?.times ?? 0) + 1 }));
  const press = () => {
    setGiven((before) => before && { ...before, times: 0 });
    ask(open, take, given?.answer ?? undefined);
  };
  return (
    <View>
      <Button onClick={press}>{title}</Button>
      {given && (
        <Text style={{ padding: SPACE.s }}>
          {`得到${given.times > 1 ? `${given.times}次` : ''}：${JSON.stringify(given.answer)}`}
        </Text>
      )}
    </View>
  );
}
