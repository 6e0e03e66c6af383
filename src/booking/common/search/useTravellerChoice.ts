import { screen, usePage } from '@/navigation';
import type { PolicyKind } from '@/net/services/PolicyInfo';
import type { SearchTravellers } from './SearchTravellers';

interface Choice {
  /** Only those are offered who may book this. */
  productType: PolicyKind;
  /** So many have to be chosen; else as many as somebody likes. */
  limitNum?: number;
}

/** Lets somebody choose who travels on business. */
export function useTravellerChoice({ employees, choose }: SearchTravellers) {
  const page = usePage();
  return (choice: Choice) =>
    page?.push({
      type: 'Bottom',
      component: screen('EmployeeSelectPage'),
      passProps: { staffData: [...employees], checkedData: choose, ...choice },
    });
}
