// The rule `house/borders`: which part of the project may import which.
import { dirname, relative, resolve, sep } from 'node:path';

const FOUNDATION = ['platform', 'settings'];
const SERVERS_AND_TEXTS = ['globals', 'navigation', 'net', 'i18n', ...FOUNDATION];

/** What the parts of src/ may import besides packages, pictures and themselves. */
const MAY_IMPORT = {
  settings: [],
  platform: [],
  globals: ['navigation', ...FOUNDATION],
  navigation: FOUNDATION,
  net: SERVERS_AND_TEXTS,
  i18n: SERVERS_AND_TEXTS,
  components: SERVERS_AND_TEXTS,
};
/** Every other folder of src/ is an area of the app. */
const AREA_MAY_IMPORT = ['components', ...SERVERS_AND_TEXTS];

/** Where a file belongs: the part, and for an area of the app what it lets others see. */
function placeOf(file, root) {
  const [top, ...rest] = relative(root, file).split(sep);
  if (top !== 'src') return { top };
  const part = rest[0]?.replace(/\.tsx?$/, '');
  // Each kind of booking is an area of its own: its folder, which has no ending.
  const depth = part === 'booking' && rest.length > 1 && !rest[1].includes('.') ? 2 : 1;
  return { top, part, area: rest.slice(0, depth).join('/'), inside: rest.slice(depth).join('/') };
}

const isArea = (part) => part !== 'app' && !(part in MAY_IMPORT);

/** What is wrong with an import, or nothing. */
export function objection(from, to) {
  if (to.top !== 'src') return from.top === 'src' && `src/ must not import ${to.top}/.`;
  if (from.top === 'agency' || from.top === 'e2e') return `${from.top}/ must not import src/.`;
  if (from.top !== 'src' || from.part === 'app' || to.part === 'images') return undefined;
  if (from.area === to.area) return undefined;
  const allowed = MAY_IMPORT[from.part] ?? AREA_MAY_IMPORT;
  if (allowed.includes(to.part)) return undefined;
  if (isArea(from.part) && isArea(to.part))
    return (
      !/^(index(\.tsx?)?)?$/.test(to.inside) &&
      `Import another area only through its index: src/${to.area}. To open its screens use screen(name).`
    );
  const list = allowed.map((part) => `src/${part}`).join(', ');
  return `src/${from.area} may import only ${list || 'packages'}. Pass in what it needs, or move it.`;
}

const borders = {
  create(context) {
    const from = placeOf(context.filename, context.cwd);
    const isTest = /\.test\.tsx?$/.test(context.filename);
    const check = ({ source }) => {
      if (typeof source?.value !== 'string' || !source.value.startsWith('.')) return;
      const to = placeOf(resolve(dirname(context.filename), source.value), context.cwd);
      // Tests may talk to the local agency.
      const message = !(isTest && to.top === 'agency') && objection(from, to);
      if (message) context.report({ node: source, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

export default { meta: { name: 'house' }, rules: { borders } };
