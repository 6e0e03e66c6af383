/*
 * Wraps an entry's fields in a card on the editor page and connects saving to its book. The entry
 * as rendered goes to the saver, what was saved goes to `refresh`, and a renewal calls `refresh`
 * with nothing.
 */
import { useState } from 'react';
import { FormCard } from '@/components/form/FormCard';
import { EditorPage, type EditorProps } from '../EditorPage';
import { EntrySaving, type EntryBook } from './EntryBook';
import type { EntryForm } from './EntryChoicePage';

interface Props<Entry extends object>
  extends
    Pick<EntryForm<Entry>, 'known' | 'refresh'>,
    Pick<EditorProps<Entry>, 'title' | 'loading' | 'failure' | 'children'> {
  book: EntryBook<Entry>;
  /** As the form has it now. */
  entry: Entry;
}

/** The form of one entry. */
export function EntryEditPage<Entry extends object>(props: Props<Entry>) {
  const { title, loading, failure, children, book, entry, known, refresh } = props;
  // Made on the first render and kept; a later `book` or `known` doesn't reach it.
  const [saving] = useState(() => new EntrySaving(book, known));
  return (
    <EditorPage
      title={title}
      loading={loading}
      failure={failure}
      save={() => saving.run(entry)}
      onSaved={(saved) => refresh?.(saved)}
      renew={() => refresh?.()}
    >
      <FormCard>{children}</FormCard>
    </EditorPage>
  );
}
