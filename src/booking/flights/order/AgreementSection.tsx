/*
 * Turns the agreements that `getAgreenContent` finds for the order into a list of titles and opens
 * the one that is pressed. Those with `rules` come up from the bottom in a popup, the others open
 * as a page in the app's web view.
 */
import { observer } from 'mobx-react-lite';
import type { FlightOrderProps } from '@/booking/common/screenProps';
import { Agreements } from '@/booking/common/show/Agreements';
import { domain } from '@/globals';
import { screen, usePage } from '@/navigation';
import { getAgreenContent } from './agreements';
import { AirlineRulePopup } from './AirlineRulePopup';

/** What the user agrees to by going on. */
export const AgreementSection = observer(
  (order: Pick<FlightOrderProps, 'param' | 'selectedFlights'>) => {
    const page = usePage()!;
    const agreements = getAgreenContent(order);
    const read = (link: string) => {
      // The titles went out as links, so a title is also the key back to its agreement; of two
      // equal ones the first would open.
      const { title, rules, page: path } = agreements.find((one) => one.title === link)!;
      if (rules)
        page.push({
          type: 'Bottom',
          component: AirlineRulePopup,
          passProps: { path: rules, title },
        });
      else
        page.push({ component: screen('CustomWebView'), passProps: { url: `${domain}${path}` } });
    };
    return <Agreements links={agreements.map(({ title }) => title)} onOpen={read} />;
  },
);
