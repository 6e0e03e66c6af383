export { useTicketPages } from './useTicketPages';
