import { spawn, type ChildProcess, type StdioOptions } from 'node:child_process';
import { once } from 'node:events';
import { constants } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';

const GRACE_MS = 3000;

const running = new Set<ChildProcess>();
let ending = false;

/** For commands that run until somebody ends them. */
export const forever = new Promise<never>(() => undefined);

interface Options {
  /** Added to this program's own; `undefined` takes a variable away. */
  env?: Record<string, string | undefined>;
  stdio?: StdioOptions;
  /** Ends the program after this time, whatever it is at. */
  limitMs?: number;
}

/**
 * Starts a program. It stays in the terminal's process group: Ctrl-C, or whoever ends the whole
 * group, reaches it too.
 */
export function start(program: string, args: string[], options: Options = {}) {
  const { env, stdio = 'inherit', limitMs } = options;
  const limit = { timeout: limitMs, killSignal: 'SIGKILL' } as const;
  const child = spawn(program, args, { env: { ...process.env, ...env }, stdio, ...limit });
  running.add(child);
  child.once('exit', () => running.delete(child));
  return child;
}

export const startNode = (args: string[], options?: Options) =>
  start(process.execPath, args, options);

/** Keeps what a program prints, for whoever has to know why it failed. */
export function outputOf({ stdout, stderr }: ChildProcess) {
  const output: Buffer[] = [];
  for (const stream of [stdout, stderr]) stream?.on('data', (text: Buffer) => output.push(text));
  return async () => {
    // What it wrote last may arrive after its end.
    await wait(100);
    return Buffer.concat(output).toString();
  };
}

async function ended(child: ChildProcess) {
  if (child.exitCode === null && child.signalCode === null) await once(child, 'exit');
}

/** Waits for the end and answers the exit code; a program ended by a signal counts as failed. */
export async function exitCode(child: ChildProcess) {
  await ended(child);
  // After Ctrl-C everything ends, and nothing of that is worth a report.
  return ending ? forever : (child.exitCode ?? 1);
}

/** Waits for something, and fails when one of the named programs ends before. */
export function whileRunning<Result>(
  programs: Record<string, ChildProcess>,
  wanted: Promise<Result>,
) {
  const ends = Object.entries(programs).map(async ([name, child]) => {
    await exitCode(child);
    throw new Error(`${name} has ended.`);
  });
  return Promise.race([wanted, ...ends]);
}

/** Asks the programs to end, and makes those end that do not. */
export async function stop(...children: ChildProcess[]) {
  await Promise.all(
    children.map(async (child) => {
      const force = setTimeout(() => child.kill('SIGKILL'), GRACE_MS);
      child.kill('SIGTERM');
      await ended(child);
      clearTimeout(force);
    }),
  );
}

/**
 * Runs a command of the project: it answers its exit code or fails with a message for people.
 * However it ends, also by Ctrl-C, everything that it started ends first.
 */
export function runCommand(main: () => Promise<number>) {
  const end = async (code: number, message?: string) => {
    if (ending) return;
    ending = true;
    if (message) console.error(message);
    await stop(...running);
    process.exit(code);
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const)
    process.on(signal, () => void end(128 + constants.signals[signal]));
  main().then(
    (code) => end(code),
    (error: Error) => end(1, error.message),
  );
}
