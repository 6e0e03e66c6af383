/** The screens that load with the first of them. */
export { WorkbenchTab } from './WorkbenchTab';
