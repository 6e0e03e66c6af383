import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { Form, useForm } from '@/components/form';
import { HostScreen } from '@/components/HostScreen';
import { useSubmit } from '@/components/load/useSubmit';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';

export interface EditorProps<Result> {
  title: string;
  /** Shown while it is saved. */
  loading?: string;
  /** Said when the server gives no reason, or no answer; else whether network or server failed. */
  failure?: string;
  /** The rows to fill in. */
  children: ReactNode;
  /** Fails unless the server has it: then the form stays as it is. */
  save: () => Promise<Result>;
  onSaved: (result: Result) => void;
  /** Told when the server may have taken something that `onSaved` never tells: lists ask again. */
  renew?: () => void;
  /** For what is done in several steps. */
  limitSeconds?: number;
}

/** A form for something that the server keeps. It closes once that is saved. */
export function EditorPage<Result>(props: EditorProps<Result>) {
  const { title, loading = locale.booking_loading, failure } = props;
  const { children, save, onSaved, renew, limitSeconds } = props;
  const page = usePage()!;
  const { rows, isComplete } = useForm();
  const submit = useSubmit(title, {
    loading,
    failure,
    tell: (problem) => Alert.alert(problem),
    limitSeconds,
  });
  const saving = async (waiting: AbortSignal) => {
    let isTold = false;
    // Whoever leaves meanwhile sees something that may be old by now.
    const stay = renew && page.onClose(renew);
    try {
      const result = await save();
      isTold = !waiting.aborted;
      return result;
    } finally {
      stay?.();
      if (!isTold) renew?.();
    }
  };
  const press = () => {
    if (isComplete()) void submit(saving, (result) => page.answer(() => onSaved(result)), renew);
  };
  return (
    <HostScreen title={title} navigator={page.navigator}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.form}>
        <Form ref={rows}>{children}</Form>
        <View style={styles.end} />
      </ScrollView>
      <SubmitBar text={locale.booking_submit} onPress={press} />
    </HostScreen>
  );
}

const styles = StyleSheet.create({ form: { flex: 1 }, end: { height: SPACE.m } });
