// The rule `house/borders`: which part of the project may import which.
const { dirname, join, relative } = require('node:path').posix;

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

/** Where a file belongs, and for an area of the app which of its files it is. */
function placeOf(file) {
  const [top, ...rest] = file.split('/');
  if (top !== 'src') return { top };
  const part = rest[0]?.replace(/\.tsx?$/, '');
  // Each kind of booking is an area of its own: its folder, which has no ending.
  const depth = part === 'booking' && rest.length > 1 && !rest[1].includes('.') ? 2 : 1;
  return { top, part, area: rest.slice(0, depth).join('/'), inside: rest.slice(depth).join('/') };
}

const isArea = (part) => part !== 'app' && !(part in MAY_IMPORT);

/** What is wrong with one file's import of another, both seen from the project's folder. */
function objection(file, imported) {
  const from = placeOf(file);
  const to = placeOf(imported);
  if (from.top !== 'src')
    return (from.top === 'agency' || from.top === 'e2e') && to.top === 'src'
      ? `${from.top}/ must not import src/.`
      : undefined;
  if (to.top !== 'src') {
    // The app's version stands in app.json, and unit tests may talk to the local agency.
    const isAllowed = to.top === 'app.json' || (to.top === 'agency' && /\.test\.tsx?$/.test(file));
    return isAllowed ? undefined : `src/ must not import ${to.top}/.`;
  }
  if (from.part === 'app' || to.part === 'images' || from.area === to.area) return undefined;
  const allowed = MAY_IMPORT[from.part] ?? AREA_MAY_IMPORT;
  if (allowed.includes(to.part)) return undefined;
  if (!isArea(from.part) || !isArea(to.part))
    return `src/${from.area} may import only ${allowed.join(', ') || 'packages'}. Pass in what it needs, or move it.`;
  return ['', 'index'].includes(to.inside)
    ? undefined
    : `Import another area only through its index, src/${to.area}; open its screens with screen(name).`;
}

const borders = {
  create(context) {
    const file = relative(context.cwd, context.filename);
    const check = ({ source }) => {
      if (typeof source?.value !== 'string' || !source.value.startsWith('.')) return;
      const message = objection(file, join(dirname(file), source.value));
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

module.exports = { meta: { name: 'house' }, rules: { borders }, objection };
