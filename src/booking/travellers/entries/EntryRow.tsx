import { ask } from '@/components/form/checkField';
import { TextRow } from '@/components/form/formRows';
import type { InputItemProps } from '@/components/input';
import { locale } from '@/i18n/locale';

interface Props extends InputItemProps {
  label: string;
}

/** A text of an entry; unless told otherwise, the empty row asks for what its label says. */
export const EntryRow = ({ label, ...row }: Props) => (
  <TextRow placeholder={ask(locale.form_enterHint, label)} {...row}>
    {label}
  </TextRow>
);
