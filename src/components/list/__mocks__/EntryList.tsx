import { Fragment, type ReactElement } from 'react';

interface Props<Row> {
  entries: readonly (string | Row)[];
  renderRow: (row: Row) => ReactElement;
}

/** In tests nothing is laid out, and the real list draws no rows while it has no height. */
export const EntryList = <Row extends object>({ entries, renderRow }: Props<Row>) =>
  entries.map((entry, index) => (
    <Fragment key={index}>{typeof entry !== 'string' && renderRow(entry)}</Fragment>
  ));
