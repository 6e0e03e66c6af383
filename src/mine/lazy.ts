/** The screens that load with the first of them. */
export { MinePage } from './MinePage';
