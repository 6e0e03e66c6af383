/*
 * Offers the terms to agree to as links and opens the pressed one as a web page, the supplier's
 * own terms from the bottom and the booking notes as a plain push.
 */
import { Agreements } from '@/booking/common/show/Agreements';
import { domain } from '@/globals';
import { locale } from '@/i18n/locale';
import { screen, usePage } from '@/navigation';
import type { HotelOrderProps } from '../pages';

type Props = Pick<HotelOrderProps, 'data' | 'param'>;

/** This supplier has terms of its own. */
const WITH_TERMS = 'EAN';

/** What whoever goes on agrees to. */
export const AgreementSection = ({ data, param }: Props) => {
  const page = usePage()!;
  // Without a DistrictCode the English rules are read, as they are for 'JPTYO'.
  const language = param.DistrictCode?.startsWith('CN') ? 'Zh' : 'En';
  const terms = locale.hotels_supplierTerms;
  const readTerms = () =>
    page.push({
      type: 'Bottom',
      component: screen('CustomWebView'),
      passProps: { url: `${domain}booking/hotelRule${language}`, title: terms, showNavBar: true },
    });
  const readNotes = () =>
    page.push({
      component: screen('CustomWebView'),
      passProps: { url: `${domain}member/xieyi/?page=HotelRule` },
    });
  // Links are told apart by their text alone, so the two labels have to differ in each language.
  return (
    <Agreements
      links={[...(data.Vendor === WITH_TERMS ? [terms] : []), locale.hotels_bookingNotes]}
      onOpen={(link) => (link === terms ? readTerms() : readNotes())}
    />
  );
};
