import { readFileSync } from 'node:fs';
import { scriptOfPage, type Cut } from './cutPage';

/**
 * Chromium then compiles a script as a whole, beside the page, instead of function by function when
 * the first screens need them: a tenth of the start.
 */
export const compiledAtOnce = (script: string) => `//# allFunctionsCalledOnLoad\n${script}`;

/**
 * Cuts the script that the page starts with between its modules, of which each has a line. Browsers
 * compile the parts side by side. The last one only runs what the others hold: to tell where something
 * failed, as style rules for other browsers do at every start, Chromium reads the whole script again
 * that is running.
 */
export function startInParts(folder: string, html: string): Cut {
  const { tag, address } = scriptOfPage(html, 'index-');
  const script = readFileSync(folder + address, 'utf8');
  const moduleBefore = (place: number) => script.lastIndexOf('\n__d(', place) + 1;
  const { length } = script;
  const [second, third, last] = [
    moduleBefore(length / 3),
    moduleBefore((length * 2) / 3),
    script.indexOf('\n__r(') + 1,
  ] as const;
  if (second === 0 || last <= third)
    throw new Error(`The script ${address} no longer has lines of modules and, after them, runs.`);
  const cuts = [second, third, last];
  const scripts = [0, ...cuts].map((start, part): [string, string] => [
    part ? address.replace('index-', `index-${part + 1}-`) : address,
    compiledAtOnce(script.slice(start, cuts[part])),
  ]);
  const tags = scripts.map(([name]) => tag.replace(address, name));
  return { html: html.replace(tag, tags.join('')), scripts };
}
