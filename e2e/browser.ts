import type { LaunchOptions } from '@playwright/test';
import { spawnSync } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { chromiumOptions } from '../scripts/lib/chromium';

const chromium = chromiumOptions();

/** Scripts made faster for those who stay, or before they are asked for, cost more than they give here. */
const FOR_SHORT_VISITS =
  '--js-flags=--no-opt --no-maglev --single-threaded-gc --no-compile-hints-magic';

/** Pages are laid out and painted, but what would be seen of it is never made. */
const UNSEEN = [
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--ignore-gpu-blocklist',
  '--enable-gpu-rasterization',
  '--disable-gl-drawing-for-tests',
  '--disable-accelerated-2d-canvas',
  '--in-process-gpu',
];

/** For tests that look at pictures of pages. */
export const drawingBrowser: LaunchOptions = {
  ...chromium,
  args: [...chromium.args, FOR_SHORT_VISITS],
};

/** For all others: drawing took a fifth of the tests' processor time. */
export const quickBrowser: LaunchOptions = {
  ...drawingBrowser,
  args: [...drawingBrowser.args!, ...UNSEEN],
};

/**
 * Keeps this process, and the browser that it starts, on one core: of a process that has moved, all its
 * cores have to hear of each change of its memory. That took a fifth of the tests' processor time.
 * Systems without this command go on moving them.
 */
export function stayOnOneCore(number: number) {
  const core = number % availableParallelism();
  spawnSync('taskset', ['--all-tasks', '--cpu-list', '--pid', `${core}`, `${process.pid}`]);
}
