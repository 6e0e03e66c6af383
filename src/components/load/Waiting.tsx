import { StateView } from '../StateView';

interface Props {
  /** Why there will be nothing to show, unless the user tries again. */
  failure?: string;
  onRetry: () => void;
}

/** Stands where something is still to come. */
export const Waiting = ({ failure, onRetry }: Props) =>
  failure ? (
    <StateView state="failed" text={failure} onAction={onRetry} />
  ) : (
    <StateView state="loading" />
  );
