import { readFileSync, writeFileSync } from 'node:fs';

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
export function withStartInParts(folder: string, html: string) {
  const [tag, address = ''] = /<script src="([^"]*\/index-[^"]*)" defer><\/script>/.exec(html)!;
  const script = readFileSync(folder + address, 'utf8');
  const moduleBefore = (place: number) => script.lastIndexOf('\n__d(', place) + 1;
  const { length } = script;
  const cuts = [
    moduleBefore(length / 3),
    moduleBefore((length * 2) / 3),
    script.indexOf('\n__r(') + 1,
  ];
  const tags = [0, ...cuts].map((start, part) => {
    const name = part ? address.replace('index-', `index-${part + 1}-`) : address;
    writeFileSync(folder + name, compiledAtOnce(script.slice(start, cuts[part])));
    return tag.replace(address, name);
  });
  return html.replace(tag, tags.join(''));
}
