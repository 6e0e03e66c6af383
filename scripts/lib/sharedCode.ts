import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { scriptOfPage, type Cut } from './cutPage';
import { compiledAtOnce } from './startInParts';

/** What an adviser waits for when he opens the app: the bar with the tabs, and the first of them. */
const FIRST_SCREENS = ['Index', 'WorkbenchTab'];

/** The Messages tab, and the older pages over the same messages, which hardly anybody opens. */
const MESSAGING = ['MessagesTab', 'ChatRoomPage'];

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
    throw new Error(
      `A finished script has a module with another end: "${text.trimEnd().slice(-80)}".`,
    );
  const { paths = {}, ...needs } = JSON.parse(list) as Needs;
  const atOnce = Object.values(needs).filter((one) => !(String(one) in paths));
  return { id: Number(id), text, needs: atOnce as number[] };
}

const readModules = (script: string) =>
  script
    .split(/\n(?=__d\()/)
    .filter((text) => text.startsWith('__d('))
    .map(readModule);

type Module = ReturnType<typeof readModule>;

/** These modules, and all that they need of the shared ones. */
function withNeeds(modules: Module[], shared: Module[]) {
  const needed = new Set(modules);
  // What is added on the way has its turn, too.
  for (const { needs } of needed)
    for (const one of shared) if (needs.includes(one.id)) needed.add(one);
  return needed;
}

/**
 * The bundler has the page load at its start what several later screens share. Here it leaves the start,
 * in three parts: what the first screens need of it, what only messaging does, and the much larger rest.
 * The page keeps their addresses with those of the scripts that need the first part alone, or the
 * second one, too; `src/platform/start.web.ts` loads them with the screens.
 */
export function sharedCodeLater(folder: string, html: string): Cut {
  const { tag, address } = scriptOfPage(html, '__common-');
  const place = dirname(address);
  const read = (name: string) => readFileSync(join(folder, place, name), 'utf8');
  const scripts = readdirSync(join(folder, place)).filter((name) => name.endsWith('.js'));
  const scriptOf = (screen: string) => {
    const script = scripts.find((name) => read(name).includes(`"${screen}",{enumerable`));
    if (!script) throw new Error(`No script has the screen "${screen}".`);
    return script;
  };
  const first = FIRST_SCREENS.map(scriptOf);
  const messaging = MESSAGING.map(scriptOf);

  const sharedCode = read(basename(address));
  if (!sharedCode.startsWith('__d('))
    throw new Error(`The script ${address} no longer holds modules alone.`);
  const shared = readModules(sharedCode);
  const neededBy = (names: string[]) =>
    withNeeds(
      names.flatMap((name) => readModules(read(name))),
      shared,
    );
  const neededFirst = neededBy(first);
  // Those that run by themselves, as the page's own does, share nothing with others.
  const areScreens = (name: string) => !/^__r\(/m.test(read(name));
  const others = scripts.filter(
    (name) => name !== basename(address) && !messaging.includes(name) && areScreens(name),
  );
  const neededByOthers = neededBy(others);

  const partOf = (modules: Module[]) => modules.map(({ text }) => text).join('\n');
  const early = partOf(shared.filter((one) => neededFirst.has(one)));
  const late = partOf(shared.filter((one) => neededByOthers.has(one) && !neededFirst.has(one)));
  const ofMessaging = partOf(shared.filter((one) => !neededByOthers.has(one)));
  const parts = [compiledAtOnce(early), late, ofMessaging].map((text) => [nameOf(text), text]);
  const compiled = first.map((name) => [name, compiledAtOnce(read(name))]);
  const addresses = [parts.map(([name]) => name), first, messaging].map((names) =>
    names.map((name) => `${place}/${name}`).join(' '),
  );
  return {
    html: html.replace(tag, `<meta name="shared-code" content="${addresses.join(';')}">`),
    scripts: [...parts, ...compiled].map(([name, text]) => [`${place}/${name}`, text!]),
    unused: address,
  };
}

/** Browsers keep a script for good, so that its name changes with it. */
const nameOf = (script: string) => `shared-${createHash('md5').update(script).digest('hex')}.js`;
