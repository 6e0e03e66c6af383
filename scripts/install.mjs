// Runs before the commands, with nothing but Node: installs the packages when they are not those of
// the lock file.
import { execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This project needs Node.js 20.19 or later; this is ${process.version}.`);
  process.exit(1);
}

/**
 * A file that is absent or unreadable counts as one without packages, so a missing node_modules
 * leads to an installation.
 */
function packagesOf(lockFile) {
  try {
    return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
  } catch {
    return {};
  }
}

const wanted = packagesOf('package-lock.json');
const installed = packagesOf('node_modules/.package-lock.json');
/**
 * The empty path is the project itself. An optional package may be absent, as one for another
 * platform is, but if it is there its version has to match like that of the others.
 */
const isMissing = ([path, { version, optional }]) =>
  path !== '' && installed[path]?.version !== version && !(optional && !installed[path]);

if (Object.entries(wanted).some(isMissing)) {
  console.log('Installing the packages; this takes about a minute …');
  try {
    execSync('npm ci --no-audit --no-fund --loglevel=error', { stdio: 'inherit' });
  } catch {
    console.error('The packages could not be installed; the reason stands above.');
    process.exit(1);
  }
}
