import { spawn } from 'node:child_process';

/** The program that opens an address in somebody's browser; none where nobody would see it. */
export function browserOpener({ platform, env }: Pick<NodeJS.Process, 'platform' | 'env'>) {
  const isElsewhere = env.SSH_CONNECTION || env.CI || env.BROWSER === 'none';
  if (isElsewhere) return undefined;
  if (platform === 'darwin') return 'open';
  return env.DISPLAY || env.WAYLAND_DISPLAY ? 'xdg-open' : undefined;
}

/** The address also stands in the terminal, for whoever has another browser, or none that opens. */
export function openInBrowser(address: string) {
  const program = browserOpener(process);
  if (!program) return;
  const child = spawn(program, [address], { stdio: 'ignore', detached: true });
  child.once('error', () => undefined);
  child.unref();
}
