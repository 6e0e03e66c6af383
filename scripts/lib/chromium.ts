import { execFileSync } from 'node:child_process';
import { accessSync, constants, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { exitCode, start } from './processes';

/** The shell without a window comes first: tests take half the time with it. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome-stable',
  'google-chrome',
];
const ON_A_MAC = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

const canRun = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The Chromium that CHROMIUM_PATH names, or else the first one on the PATH. */
export function findChromium(env = process.env): string | undefined {
  if (env.CHROMIUM_PATH) return env.CHROMIUM_PATH;
  const path: string = env.PATH ?? '';
  const folders = path.split(delimiter);
  const files = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...files, ON_A_MAC].find(canRun);
}

const HOW_TO_GET_IT =
  'The browser tests need Chromium or Chrome, and a font with Chinese characters. Install them, ' +
  'or name the program with CHROMIUM_PATH=… in front of the command.';

/** How tests and measurements start Chromium: quietly, and as root without its sandbox. */
export function chromiumOptions() {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(HOW_TO_GET_IT);
  const args = [
    '--disable-quic',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
  ];
  if (process.getuid?.() === 0) args.push('--no-sandbox');
  return { executablePath, args };
}

function isDebianRoot() {
  try {
    return process.getuid?.() === 0 && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));
  } catch {
    return false;
  }
}

function hasChineseFont() {
  try {
    return execFileSync('fc-list', [':lang=zh-cn'], { encoding: 'utf8' }) !== '';
  } catch {
    return false;
  }
}

/** Makes sure that browser tests can run. On Debian, root installs what is missing. */
export async function requireChromium() {
  if (!isDebianRoot()) {
    if (findChromium()) return;
    throw new Error(HOW_TO_GET_IT);
  }
  const packages = [
    ...(findChromium() ? [] : ['chromium-headless-shell']),
    ...(hasChineseFont() ? [] : ['fonts-noto-cjk']),
  ];
  if (packages.length === 0) return;
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  const install = ['install', '--yes', '--no-install-recommends', ...packages];
  for (const args of [['update'], install])
    if ((await exitCode(start('apt-get', args, { env }))) !== 0)
      throw new Error(`apt-get ${args.join(' ')} failed.`);
}
