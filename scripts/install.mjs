// Runs before the commands, with nothing but Node: installs the packages when they are missing or
// older than the lock file.
import { execSync } from 'node:child_process';
import { statSync } from 'node:fs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This project needs Node.js 20.19 or later; this is ${process.version}.`);
  process.exit(1);
}

const time = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
if (time('node_modules/.package-lock.json') < time('package-lock.json')) {
  console.log('Installing the packages (about a minute) …');
  try {
    execSync('npm ci --no-audit --no-fund --loglevel=error', { stdio: 'inherit' });
  } catch {
    console.error('The packages could not be installed; the reason stands above.');
    process.exit(1);
  }
}
