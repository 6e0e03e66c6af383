/*
 * Decides where a web address leads: one with a ticket id goes to the ticket page, another to the
 * web view.
 */
import { useOpen, type Navigator } from '@/navigation';
import { ticketIdOf, ticketPath } from '@/net/tourPages';
import { useTicketPages } from '@/workbench';

/** Opens the web pages that chats lead to. */
export function useWebLinks(navigator: Navigator) {
  const open = useOpen(navigator);
  const openTicketPage = useTicketPages(navigator);
  return (url: string) => {
    const ticket = ticketIdOf(url);
    // The path is built from the id alone.
    if (ticket) openTicketPage(ticketPath(ticket));
    else open('CustomWebView', { url });
  };
}
