import { EmptyScreen, Navigator, screen } from '@/navigation';
import { backToLeg } from './backToLeg';

const list = screen('DomesticFlightListPage');
const leg = (sequence: number) => ({ component: list, passProps: { sequence } });

test.each([0, 1])(
  'from the third leg one comes back to leg %d, whatever lies below',
  (sequence) => {
    const navigator = new Navigator({ component: EmptyScreen });
    // An earlier search may still be open: it led to another page, which began this one.
    const routes = [leg(0), leg(1), { component: EmptyScreen }, leg(0), leg(1), leg(2)];
    navigator.immediatelyResetRouteStack(routes);
    backToLeg(navigator, 'DomesticFlightListPage', sequence);
    expect(navigator.routes).toEqual(routes.slice(0, 4 + sequence));
    expect(navigator.top).toBe(routes[3 + sequence]);
  },
);
