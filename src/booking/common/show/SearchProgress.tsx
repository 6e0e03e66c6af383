import { observer } from 'mobx-react-lite';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { StateView } from '@/components/StateView';
import { locale } from '@/i18n/locale';
import { StillSearching } from './StillSearching';

interface ProgressProps {
  /** Nothing more comes. */
  isFinish: boolean;
  hasRows: boolean;
}

/** Over a list that is being filled. As soon as there is something to choose from, nothing lies over it. */
export const SearchProgress = observer(({ isFinish, hasRows }: ProgressProps) => {
  if (isFinish) return null;
  return hasRows ? (
    <StillSearching text={locale.loading} />
  ) : (
    <ActivityIndicator toast text={locale.loading} />
  );
});

interface NothingProps {
  run: { failure: string; retry: () => void };
}

/** In place of a list. A filter may hide all that was found, also when the search has failed after that. */
export const NothingFound = observer(({ run }: NothingProps) =>
  run.failure ? (
    <StateView state="failed" text={run.failure} onAction={run.retry} />
  ) : (
    <StateView state="notFound" />
  ),
);
