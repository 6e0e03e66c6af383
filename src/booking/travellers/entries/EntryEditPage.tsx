import { useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { FormCard } from '@/booking/common/show/FormCard';
import { Form, useForm } from '@/components/form';
import { HostScreen } from '@/components/HostScreen';
import { useSubmit } from '@/components/load/useSubmit';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import { EntrySaving, type EntryBook } from './EntryBook';
import type { EntryForm } from './EntryChoicePage';

interface Props<Entry extends object> extends Pick<EntryForm<Entry>, 'known' | 'refresh'> {
  title: string;
  book: EntryBook<Entry>;
  /** As the form has it now. */
  entry: Entry;
  /** Shown while it is saved. */
  loading: string;
  /** Said when the server gives no reason, or no answer. */
  failure: string;
  /** The rows. */
  children: ReactNode;
}

/** The form of one entry. It closes when the server has taken what it says. */
export function EntryEditPage<Entry extends object>(props: Props<Entry>) {
  const { title, book, entry, known, refresh, loading, failure, children } = props;
  const page = usePage()!;
  const { rows, isComplete } = useForm();
  const [saving] = useState(() => new EntrySaving(book, known));
  const submit = useSubmit(title, {
    loading,
    failure,
    // Each step of it has a limit of its own.
    limitSeconds: Infinity,
    tell: (problem) => Alert.alert(problem),
  });
  const store = async () => {
    try {
      return await saving.run(entry);
    } catch (error) {
      refresh?.();
      throw error;
    }
  };
  const save = () => submit(store, (saved) => page.answer(() => refresh?.(saved)), refresh);
  return (
    <HostScreen title={title} navigator={page.navigator}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Form ref={rows}>
          <FormCard>{children}</FormCard>
        </Form>
      </ScrollView>
      <SubmitBar text={locale.booking_submit} onPress={() => isComplete() && void save()} />
    </HostScreen>
  );
}
