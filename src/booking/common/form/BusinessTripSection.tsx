import { observer } from 'mobx-react-lite';
import { useOpen, usePage } from '@/navigation';
import type { BookingForm } from '../order/BookingForm';
import { BusinessTripCard } from '../show/BusinessTripCard';

interface Props {
  form: BookingForm;
  /** Else a flight or a train breaks the travel policy, if anything does. */
  isHotel?: boolean;
  readOnly?: boolean;
}

/** What a company wants to know; nothing on private trips. */
export const BusinessTripSection = observer(({ form, ...card }: Props) => {
  const open = useOpen(usePage()!.navigator);
  const { business, param } = form;
  if (param.isPrivate) return null;
  const chooseCostCenter = () =>
    open('CostCenterPickerPage', {
      costCenterID: business.info.CostCenterID,
      confirm: (cost) =>
        cost && business.edit({ CostCenterID: cost.CostID, CostCenterInfo: cost.CostName }),
    });
  return <BusinessTripCard {...card} terms={business} onCostCenter={chooseCostCenter} />;
});
