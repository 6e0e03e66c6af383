import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { Form, useForm } from '@/components/form';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useSubmit } from '@/components/load/useSubmit';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';

interface Props<Result> extends HostProps {
  title: string;
  /** The rows to fill in. */
  children: ReactNode;
  /** Fails unless the server has it: then the form stays as it is. */
  save: () => Promise<Result>;
  onSaved: (result: Result) => void;
  renew?: () => void;
}

/** The form of a traveller. It closes once he is saved. */
export function EditorPage<Result>(props: Props<Result>) {
  const { title, navigator, children, save, onSaved, renew } = props;
  const page = usePage();
  const { rows, isComplete } = useForm();
  const submit = useSubmit(title, {
    loading: locale.booking_loading,
    tell: (problem) => Alert.alert(problem),
    // Each step has a limit of its own.
    limitSeconds: Infinity,
  });
  const press = () => {
    if (!isComplete()) return;
    const saving = () => save().finally(() => page?.closed && renew?.());
    void submit(saving, (result) => page?.answer(() => onSaved(result)));
  };
  return (
    <HostScreen title={title} navigator={navigator}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.form}>
        <Form ref={rows}>{children}</Form>
        <View style={styles.end} />
      </ScrollView>
      <SubmitBar text={locale.booking_submit} onPress={press} />
    </HostScreen>
  );
}

const styles = StyleSheet.create({ form: { flex: 1 }, end: { height: SPACE.m } });
