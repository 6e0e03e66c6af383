import { readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import type { Settings } from '../../src/settings';
import { withSettings } from '../settings';
import { exitCode, startNode } from './processes';

export type Target = 'web' | 'android';

export const folderOf = { web: 'dist', android: 'dist-android' } as const;

export const expoCli = 'node_modules/expo/bin/cli';

/** Keeps Expo from asking outside hosts and from opening a browser by itself. */
export const expoEnvironment = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_UNSTABLE_HEADLESS: '1',
  BROWSER: 'none',
};

/**
 * Builds the app into its folder; given settings go inside. The new folder takes the place of the
 * old one only when it is complete: neither a failed build nor two at a time leave half of one.
 */
export async function build(target: Target, settings?: Settings) {
  const fresh = `${folderOf[target]}-${process.pid}`;
  try {
    await exportTo(fresh, target, settings);
    rmSync(folderOf[target], { recursive: true, force: true });
    renameSync(fresh, folderOf[target]);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
}

async function exportTo(folder: string, target: Target, settings?: Settings) {
  // A page gets its settings from index.html, a phone's bundle has to hold them itself.
  const inBundle = target === 'android' && settings ? JSON.stringify(settings) : undefined;
  const child = startNode([expoCli, 'export', '--platform', target, '--output-dir', folder], {
    env: { ...expoEnvironment, CI: '1', EXPO_PUBLIC_SETTINGS: inBundle },
  });
  if ((await exitCode(child)) !== 0) throw new Error(`The build for ${target} failed.`);
  if (target === 'web' && settings) {
    const page = `${folder}/index.html`;
    writeFileSync(page, withSettings(readFileSync(page, 'utf8'), settings));
  }
}
