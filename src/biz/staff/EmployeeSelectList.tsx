/*
 * Shows the paged employees as rows to tick, keyed by PersonCode, with a notice when there are
 * none. It keeps no state: ticks live in the selection, and a wish to see a policy goes up through
 * onPolicy.
 */
import type { PagedList } from '@/components/load/PagedList';
import { PagedListView } from '@/components/load/PagedListView';
import { StateView } from '@/components/StateView';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { EmployeeSelection } from './EmployeeSelection';
import { EmployeeSelectRow } from './EmployeeSelectRow';

interface Props {
  list: PagedList<EmployeeRecord>;
  selection: EmployeeSelection;
  onPolicy: (employee: EmployeeRecord) => void;
}

/** The employees to tick. */
export const EmployeeSelectList = ({ list, selection, onPolicy }: Props) => (
  <PagedListView
    firstRows={11}
    list={list}
    empty={<StateView state="notFound" />}
    keyExtractor={({ PersonCode }) => PersonCode}
    renderItem={({ item }) => (
      <EmployeeSelectRow employee={item} selection={selection} onPolicy={onPolicy} />
    )}
  />
);
