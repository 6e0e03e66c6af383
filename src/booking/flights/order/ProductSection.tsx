/*
 * Shows a card of the products offered with each chosen flight, and opens the recommendation page
 * for the one that is tapped. A choice confirmed there goes to the order's store by leg and
 * product ID, and comes back to the card as one line of text. The page's own store is kept between
 * visits in a ref.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import type { BundleOffer } from '@/booking/common/products/bundleOffers';
import { ProductsCard } from '@/booking/common/show/AddOnCards';
import { locale } from '@/i18n/locale';
import { showTime } from '@/i18n/times';
import { useOpen, usePage } from '@/navigation';
import type { RecommendStore } from '../products/ProductRecommendationStore';
import type { SectionProps } from './AddOnSection';

/** 已选：标准套餐 | 成人 | 01月19日使用 | 份数2 */
function choiceOf({ RecommendSelected: chosen }: BundleOffer) {
  // No choice at all and a Qty of 0 both count as nothing chosen.
  if (!chosen?.Qty) return undefined;
  const parts = [
    chosen.DisplayName,
    chosen.PassengerTypeDisplayName,
    showTime(chosen.TravelDate, locale.booking_packageDay),
    locale.booking_packageCount.replace('#', String(chosen.Qty)),
  ];
  // Empty parts are dropped first, so a missing name leaves no stray separator.
  return locale.booking_packageChosen.replace('#', parts.filter(Boolean).join(' | '));
}

/** Things to do where the flights lead; once nothing can be changed, only those that were chosen. */
export const ProductSection = observer(({ store, readOnly }: Omit<SectionProps, 'param'>) => {
  const open = useOpen(usePage()!.navigator);
  /** What each page has shown: on another leg the same product is for other days. */
  const visits = useRef(new Map<string, RecommendStore>());
  const choose = (leg: number, travelProduct: BundleOffer) => {
    // Product 7 on the first two legs gives "0/7" and "1/7", so their visits stay apart.
    const key = `${leg}/${travelProduct.ID}`;
    open('ProductRecommendationPage', {
      travelProduct,
      store: visits.current.get(key),
      confirm: (selected, visit) => {
        // Kept only on confirming; until then the page is opened with an undefined store. Writing
        // to the ref draws nothing, the change in the order's store does.
        visits.current.set(key, visit);
        store.choosePackage(leg, travelProduct.ID, selected);
      },
    });
  };
  return store.selectedFlights.map(({ Products }, leg) => {
    const shown = Products.filter((one) => !readOnly || one.RecommendSelected?.Qty);
    if (!shown.length) return null;
    return (
      <ProductsCard
        key={leg}
        readOnly={readOnly}
        products={shown.map((one) => ({ ...one, chosen: choiceOf(one) }))}
        onOpen={({ ID }) =>
          choose(
            leg,
            shown.find((one) => one.ID === ID)!,
          )
        }
      />
    );
  });
});
