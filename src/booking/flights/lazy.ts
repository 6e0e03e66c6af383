/** The screens that are built. */
export { DomesticFlightListPage } from './list/DomesticFlightListPage';
export { FlightSearchPage } from './search/FlightSearchPage';
