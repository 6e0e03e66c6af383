// The rule `house/borders`: which part of the project may import which, and how it writes that.
const { dirname, join, relative } = require('node:path').posix;

const FOUNDATION = ['platform', 'reference', 'settings'];
const SERVERS_AND_TEXTS = ['globals', 'navigation', 'net', 'i18n', ...FOUNDATION];

/** What the parts of src/ may import besides packages, pictures and themselves. */
const MAY_IMPORT = {
  settings: [],
  platform: [],
  /** Tables of places and airlines, which scripts make. */
  reference: [],
  globals: ['navigation', ...FOUNDATION],
  navigation: FOUNDATION,
  net: SERVERS_AND_TEXTS,
  i18n: SERVERS_AND_TEXTS,
  components: SERVERS_AND_TEXTS,
};
/** What several kinds of booking share: it lies below the areas, open to them all. */
const BOOKING_COMMON = 'booking/common';
/** The module with which the kinds of booking load. It names their screens, and they name it. */
const BOOKING_MODULE = 'src/booking/lazy';
const isBookingModule = (file) => file.replace(/\.ts$/, '') === BOOKING_MODULE;
/** Every other folder of src/ is an area of the app. */
const AREA_MAY_IMPORT = [BOOKING_COMMON, 'components', ...SERVERS_AND_TEXTS];
/** Only src/net speaks to the servers' gateways. */
const CLIENTS = /^src\/net\/(RestAPI|ServingClient|xServer)$/;

/** Where a file belongs, and for an area of the app which of its files it is. */
function placeOf(file) {
  const [top, ...rest] = file.split('/');
  if (top !== 'src') return { top };
  const part = rest[0]?.replace(/\.tsx?$/, '');
  // Each kind of booking is an area of its own: its folder, which has no ending.
  const depth = part === 'booking' && rest.length > 1 && !rest[1].includes('.') ? 2 : 1;
  return { top, part, area: rest.slice(0, depth).join('/'), inside: rest.slice(depth).join('/') };
}

const isArea = ({ part, area }) =>
  part !== 'app' && area !== BOOKING_COMMON && !(part in MAY_IMPORT);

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
  if (from.part !== 'net' && CLIENTS.test(imported) && !/\.test\.tsx?$/.test(file))
    return 'Only src/net speaks to the gateways: write the call with restCall or serviceCall of src/net/facade.';
  if (from.part === 'app' || to.part === 'images' || from.area === to.area) return undefined;
  if (isBookingModule(file)) return undefined;
  if (isBookingModule(imported))
    return from.part === 'booking' ? undefined : 'Open the screens of bookings with screen(name).';
  const allowed =
    MAY_IMPORT[from.part] ??
    AREA_MAY_IMPORT.filter((one) => one !== BOOKING_COMMON || isArea(from));
  if (allowed.includes(to.part) || allowed.includes(to.area)) return undefined;
  if (!isArea(from) || !isArea(to))
    return `src/${from.area} may import only ${allowed.join(', ') || 'packages'}. Pass in what it needs, or move it.`;
  return ['', 'index'].includes(to.inside)
    ? undefined
    : `Import another area only through its index, src/${to.area}; open its screens with screen(name).`;
}

/** The imported file as it is seen from the project's folder; nothing for a package. */
function targetOf(file, source) {
  if (source.startsWith('@/')) return `src/${source.slice(2)}`;
  return source.startsWith('.') ? join(dirname(file), source) : undefined;
}

/** Imports from outside one's own area begin with '@/', and so do those that climb far within it. */
function spelling(file, source, target) {
  const isNear = placeOf(file).area === placeOf(target).area && !source.startsWith('../../../');
  const isInSource = file.startsWith('src/') && target.startsWith('src/');
  return isInSource && !isNear && source.startsWith('.')
    ? `Write it as '@/${target.slice(4)}'.`
    : undefined;
}

const borders = {
  create(context) {
    const file = relative(context.cwd, context.filename);
    const check = ({ source }) => {
      const target = typeof source?.value === 'string' && targetOf(file, source.value);
      if (!target) return;
      const message = objection(file, target) ?? spelling(file, source.value, target);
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

module.exports = { meta: { name: 'house' }, rules: { borders }, objection, spelling };
