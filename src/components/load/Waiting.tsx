import { StateView } from '../StateView';

interface Props {
  /** Why there will be nothing to show, unless the user tries again. */
  failure?: string;
  onRetry: () => void;
  /** In place of the usual texts. */
  texts?: { loading?: string; retry?: string };
}

/** Stands where something is still to come. */
export const Waiting = ({ failure, onRetry, texts }: Props) =>
  failure ? (
    <StateView state="failed" text={failure} action={texts?.retry} onAction={onRetry} />
  ) : (
    <StateView state="loading" text={texts?.loading} />
  );
