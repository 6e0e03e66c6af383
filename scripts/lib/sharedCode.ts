import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { compiledAtOnce } from './startInParts';

/** What an adviser waits for when he opens the app: the bar with the tabs, and the first of them. */
const FIRST_SCREENS = ['Index', 'WorkbenchTab'];

/** How a finished script ends each of its modules: with its number, and those of the modules it needs. */
const END_OF_MODULE = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\})?[^{}]*\})\);\s*$/;

interface Needs {
  [place: string]: unknown;
  /** Which scripts bring those that load on demand. */
  paths?: Record<string, string>;
}

function readModule(text: string) {
  const [, id, list] = END_OF_MODULE.exec(text) ?? [];
  if (!id || !list)
    throw new Error(`This is no module of a finished script: ${text.slice(0, 200)}`);
  const { paths = {}, ...needs } = JSON.parse(list) as Needs;
  const atOnce = Object.values(needs).filter((one) => !(String(one) in paths));
  return { id: Number(id), text, needs: atOnce as number[] };
}

const readModules = (script: string) =>
  script
    .split(/\n(?=__d\()/)
    .filter((text) => text.startsWith('__d('))
    .map(readModule);

/**
 * The bundler has the page load at its start what several later screens share. Here it leaves the start,
 * in two parts: what the first screens need of it, and the much larger rest. The page keeps their
 * addresses, and those of the scripts for which the first part is enough; `src/platform/start.web.ts`
 * loads them with the screens.
 */
export function withSharedCodeLater(folder: string, html: string) {
  const [tag, address = ''] = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/.exec(html)!;
  const place = dirname(address);
  const read = (name: string) => readFileSync(join(folder, place, name), 'utf8');
  const scripts = readdirSync(join(folder, place)).filter((name) => name.endsWith('.js'));
  const first = FIRST_SCREENS.map((screen) => {
    const script = scripts.find((name) => read(name).includes(`"${screen}",{enumerable`));
    if (!script) throw new Error(`No script has the screen "${screen}".`);
    return script;
  });

  const shared = readModules(read(basename(address)));
  const needed = new Set(first.flatMap((name) => readModules(read(name))));
  // What is added on the way has its turn, too.
  for (const { needs } of needed)
    for (const one of shared) if (needs.includes(one.id)) needed.add(one);

  const scriptOf = (isEarly: boolean) => {
    const modules = shared.filter((one) => needed.has(one) === isEarly);
    return modules.map(({ text }) => text).join('\n');
  };
  const early = write(join(folder, place), compiledAtOnce(scriptOf(true)));
  const late = write(join(folder, place), scriptOf(false));
  for (const name of first) writeFileSync(join(folder, place, name), compiledAtOnce(read(name)));
  rmSync(folder + address);
  const addresses = [early, late, ...first].map((name) => `${place}/${name}`);
  return html.replace(tag, `<meta name="shared-code" content="${addresses.join(' ')}">`);
}

/** Browsers keep a script for good, so that its name changes with it. */
function write(folder: string, script: string) {
  const name = `shared-${createHash('md5').update(script).digest('hex')}.js`;
  writeFileSync(join(folder, name), script);
  return name;
}
