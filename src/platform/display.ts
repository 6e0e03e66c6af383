import type { ReactNode } from 'react';

/**
 * What texts go through on their way to the screen. Nothing changes them until a display script is
 * chosen; what is typed, stored or sent never passes here.
 */
export const display = {
  /** The content of a text element: a text or a list that holds texts. */
  children: (content: ReactNode): ReactNode => content,
  placeholder: (text: string): string => text,
  /** Titles and messages of alerts, and pages given as HTML text. */
  notice: (text: string): string => text,
};
