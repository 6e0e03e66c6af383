import { StateView } from '../StateView';

interface Props {
  /** Why there will be nothing to show, unless the user tries again. */
  failure?: string;
  onRetry: () => void;
  /** What trying again is called here. */
  action?: string;
}

/** Stands where something is still to come. */
export const Waiting = ({ failure, onRetry, action }: Props) =>
  failure ? (
    <StateView state="failed" text={failure} action={action} onAction={onRetry} />
  ) : (
    <StateView state="loading" />
  );
