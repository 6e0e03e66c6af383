/*
 * Turns the table of service examples into developer pages, one for each facade, where touching an
 * operation runs it and prints the time taken and the answer. Keys of the table are split once at
 * loading into facade and operation; calls are made on touch.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Example } from '@/components/dev/Examples';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { serviceExamples } from './serviceExamples';
import type { ServiceExample } from './serviceExamples/ServiceExample';

/**
 * In characters; keeps a long list from filling the screen with text.
 */
const LONGEST_ANSWER = 4000;

async function answerOf([call]: ServiceExample) {
  const start = Date.now();
  // Starting from a resolved promise lets plain values, promises and thrown errors take one path.
  // A failure becomes text, such as "Error: no".
  const answer = await Promise.resolve().then(call).catch(String);
  // `JSON.stringify` gives undefined, not a string, for an undefined answer, and `slice` would
  // then throw.
  const text = JSON.stringify(answer, null, 2) ?? 'undefined';
  return `${Date.now() - start} ms\n${text.slice(0, LONGEST_ANSWER)}`;
}

/** Calls its operation when it is touched, and shows the answer. */
function Operation({ name, example }: { name: string; example: ServiceExample }) {
  // Empty until the first touch, which keeps the answer's text hidden.
  const [answer, setAnswer] = useState('');
  const run = () => {
    // Replaces an earlier answer at once, so it is not taken for the new one.
    setAnswer('…');
    // `answerOf` catches a failing call, so the error is shown as the answer. After two quick
    // touches, the call that finishes last is the one shown.
    void answerOf(example).then(setAnswer);
  };
  return (
    <View style={styles.operation}>
      <Press style={styles.row} onPress={run}>
        <Text style={styles.name}>{name}</Text>
      </Press>
      {!!answer && (
        <Text style={styles.answer} selectable>
          {answer}
        </Text>
      )}
    </View>
  );
}

const operations = Object.entries(serviceExamples).map(([path, example]) => {
  // `IM.getToken` gives the facade `IM` and the name `getToken`.
  const [facade = '', name = ''] = path.split('.');
  return { facade, name, example };
});

/** Every operation of the service facades, with example arguments for the local agency. */
export const services: Example[] = [...new Set(operations.map(({ facade }) => facade))].map(
  (title) => ({
    title,
    // Filters by facade again, since the set above holds just the distinct titles, in the table's
    // order.
    Example: () =>
      operations
        .filter(({ facade }) => facade === title)
        .map(({ name, example }) => <Operation key={name} name={name} example={example} />),
  }),
);

const styles = StyleSheet.create({
  operation: {
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  row: { minHeight: 44, paddingHorizontal: 15, justifyContent: 'center' },
  name: { fontSize: 15, color: COLORS.link },
  answer: { padding: 15, paddingTop: 0, fontSize: 12, color: COLORS.textBase },
});
