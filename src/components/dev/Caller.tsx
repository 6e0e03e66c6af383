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

/** Asks as a booking page would, keeps what comes back and shows it. */
export function Caller<Choice>({ title, ask }: CallerProps<Choice>) {
  const open = useOpen(usePage()!.navigator);
  const [answer, setAnswer] = useState<Choice | null>();
  return (
    <View>
      <Button onClick={() => ask(open, setAnswer, answer ?? undefined)}>{title}</Button>
      {answer !== undefined && (
        <Text style={{ padding: SPACE.s }}>得到：{JSON.stringify(answer)}</Text>
      )}
    </View>
  );
}
