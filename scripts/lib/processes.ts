import { spawn, type ChildProcess, type StdioOptions } from 'node:child_process';
import { once } from 'node:events';

const GRACE_MS = 3000;

interface Options {
  env?: NodeJS.ProcessEnv;
  stdio?: StdioOptions;
}

/**
 * Starts Node with these arguments. The child stays in the terminal's process group: Ctrl-C, or
 * whoever ends the whole group, reaches it too.
 */
export function startNode(args: string[], { env, stdio = 'inherit' }: Options = {}): ChildProcess {
  return spawn(process.execPath, args, { env: { ...process.env, ...env }, stdio });
}

export const hasEnded = (child: ChildProcess) =>
  child.exitCode !== null || child.signalCode !== null;

/** Waits for the end and answers the exit code; a child ended by a signal counts as failed. */
export async function exitCode(child: ChildProcess): Promise<number> {
  if (!hasEnded(child)) await once(child, 'exit');
  return child.exitCode ?? 1;
}

/** Asks the children to end, and makes those end that do not. */
export async function stop(...children: ChildProcess[]) {
  await Promise.all(
    children.map(async (child) => {
      if (hasEnded(child)) return;
      const force = setTimeout(() => child.kill('SIGKILL'), GRACE_MS);
      child.kill('SIGTERM');
      await exitCode(child);
      clearTimeout(force);
    }),
  );
}

/** Runs `end` once, when the terminal or another program asks this one to end, and then exits. */
export function onStopSignal(end: () => Promise<void>) {
  let ending = false;
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const)
    process.on(signal, () => {
      if (ending) return;
      ending = true;
      void end().finally(() => process.exit(0));
    });
}
