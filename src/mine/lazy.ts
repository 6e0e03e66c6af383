/** The screens that load with the first of them. */
export { MinePage } from './MinePage';
export { PersonPage as Person } from './PersonPage';
export { TurnoverPage as Turnover } from './turnover/TurnoverPage';
