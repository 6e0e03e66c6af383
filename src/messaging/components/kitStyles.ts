import type { TextStyle } from 'react-native';
import { startWindow } from '@/platform/window';

/** The widgets are drawn for a window of this width and grow with it. */
const DRAWN_WIDTH = 375;

export const scaled = (length: number) => (length * startWindow.width) / DRAWN_WIDTH;

/** Class names in a text, in lists, or as the keys of what holds true. */
export type ClassList =
  string | Readonly<Record<string, unknown>> | readonly ClassList[] | false | null | undefined;

function namesIn(classes: ClassList): string[] {
  if (!classes) return [];
  if (typeof classes === 'string') return classes.split(/\s+/).filter(Boolean);
  if (isList(classes)) return classes.flatMap(namesIn);
  return Object.keys(classes)
    .filter((name) => classes[name])
    .flatMap(namesIn);
}

const isList = (classes: object): classes is readonly ClassList[] => Array.isArray(classes);

/** The styles behind class names, the strongest last. */
export const resolveClassStyles = (
  classes: ClassList,
  sheet: Readonly<Record<string, TextStyle>>,
) => namesIn(classes).map((name) => sheet[name]);
