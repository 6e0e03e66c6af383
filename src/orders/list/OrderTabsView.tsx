import type { ReactElement } from 'react';
import { PagedTabsView, type PagedTabsProps } from '../../components/load/PagedTabsView';
import { useReturn } from '../../navigation';

interface Props<Row> extends Omit<PagedTabsProps<Row>, 'renderRow' | 'keyOf'> {
  renderOrder: (order: Row) => ReactElement;
  /** Where an order may stand in several rows. */
  keyOf?: (row: Row) => string;
}

const orderNumber = ({ SOShortNr }: { SOShortNr: string }) => SOShortNr;

/** Lists of orders, or of what belongs to them; they are up to date whenever one comes back to them. */
export function OrderTabsView<Row extends { SOShortNr: string }>(props: Props<Row>) {
  const { renderOrder, keyOf = orderNumber, ...given } = props;
  useReturn(() => void given.tabs.renew());
  return <PagedTabsView {...given} keyOf={keyOf} renderRow={renderOrder} />;
}
