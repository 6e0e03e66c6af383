/*
 * Reads plain XML into a tree: a stack holds the elements still open, text goes to the innermost
 * one, and input that breaks the grammar ends in a refusal.
 */
import { refuse } from '../refusal';

export interface Element {
  name: string;
  text: string;
  children: Element[];
}

const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };

/**
 * One pass, so `&amp;lt;` becomes `&lt;` and stays so; numeric references such as `&#10;` are
 * refused.
 */
export const decodeXml = (text: string) =>
  text.replace(/&(?:(amp|lt|gt|quot|apos);)?/g, (_, name?: string) =>
    name ? entities[name]! : refuse('报文含有未转义的 & 字符'),
  );

/** Reads an element that has neither attributes nor comments, as programs write them to each other. */
export function readXml(source: string): Element {
  const malformed = () => refuse('报文不是格式正确的 XML');
  const top: Element = { name: '', text: '', children: [] };
  const open = [top];
  for (const [part] of source.matchAll(/<[^<>]*>|[^<>]+|[<>]/g)) {
    const inner = open.at(-1)!;
    const [, end, name = '', empty] = /^<(\/?)(\w+)(\/?)>$/.exec(part) ?? [];
    if (!name && /^[<>]/.test(part)) malformed();
    else if (!name) inner.text += decodeXml(part);
    else if (end) {
      // The outermost placeholder has an empty name, which no closing tag matches, so it is never
      // popped.
      if (inner.name !== name) malformed();
      open.pop();
    } else {
      const element = { name, text: '', children: [] };
      inner.children.push(element);
      if (!empty) open.push(element);
    }
  }
  return top.children.length === 1 && open.length === 1 ? top.children[0]! : malformed();
}
