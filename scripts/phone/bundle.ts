import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expoCli, expoEnvironment } from '../lib/build';
import { exitCode, start, startNode } from '../lib/processes';

const folders: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };
const compiler = join(
  'node_modules/hermes-compiler/hermesc',
  folders[process.platform] ?? 'linux64-bin',
  'hermesc',
);

/** What a release has inside, and the developer's examples for its screens. */
export async function buildBundle() {
  const folder = mkdtempSync(join(tmpdir(), 'phone-'));
  process.once('exit', () => rmSync(folder, { recursive: true }));
  const file = join(folder, 'app.js');
  const options = ['--platform', 'android', '--dev', 'false', '--minify', 'false'];
  const names = ['--entry-file', 'scripts/phone/entry.ts', '--bundle-output', file];
  const bundler = startNode([expoCli, 'export:embed', ...options, ...names], {
    env: { ...expoEnvironment, CI: '1', EXPO_PUBLIC_DEV_PAGE: '1', NODE_ENV: 'production' },
  });
  if ((await exitCode(bundler)) !== 0) throw new Error("The phone's bundle failed.");
  return {
    file,
    /** Fails where the phone's own engine would: Node.js reads more, such as newer patterns. */
    compile: () =>
      exitCode(
        start(compiler, ['-O0', '-w', '-emit-binary', '-out', join(folder, 'app.hbc'), file]),
      ),
  };
}
