import type { ReactNode } from 'react';

/**
 * What texts go through on their way to the screen. Nothing changes them until a display script is
 * chosen; what is typed, stored or sent never passes here.
 */
export const display = {
  /** The content of a text element: a text or a list that holds texts. */
  children: (content: ReactNode): ReactNode => content,
  /** A person's name within a longer text, where it keeps its characters. Alone it takes `isName`. */
  name: (text: string): string => text,
  placeholder: (text: string): string => text,
  /** Titles and messages of alerts. */
  notice: (text: string): string => text,
  /** The button of an alert that is only read. */
  confirm: '确定',
  /** A page that a web view is given as HTML text. */
  html: (page: string): string => page,
  /** What a picker offers, as copies made for drawing: what is chosen stays as it was. */
  options: <T extends { label: string }>(list: readonly T[]): readonly T[] => list,
};
