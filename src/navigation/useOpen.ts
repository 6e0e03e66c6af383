import type { Navigator } from './Navigator';
import { usePage } from './Page';
import type { Given, RouteTo } from './routes';
import { screen, type ScreenName, type ScreenProps } from './screens';

type Properties<Props> = object extends Given<Props> ? [passProps?: Given<Props>] : [Given<Props>];

/**
 * Opens another screen by its name. Some ask for it after a server has answered; by then the user
 * may have gone elsewhere and is left there.
 */
export function useOpen(navigator: Navigator) {
  const page = usePage();
  return <Name extends ScreenName>(name: Name, ...given: Properties<ScreenProps<Name>>) => {
    const route = { component: screen(name), passProps: given[0] };
    (page ?? navigator).push(route as RouteTo<unknown>);
  };
}
