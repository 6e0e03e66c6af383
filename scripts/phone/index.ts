import { exitCode, runCommand, startNode } from '../lib/processes';
import { buildBundle } from './bundle';

/** Tries the phone's finished bundle: what people do on one phone, and all its pages on another. */
runCommand(async () => {
  const bundle = await buildBundle();
  const use = (...part: string[]) =>
    exitCode(startNode(['--import', 'tsx', 'scripts/phone/use.ts', bundle.file, ...part]));
  const codes = await Promise.all([bundle.compile(), use('ways'), use('pages')]);
  return Math.max(...codes);
});
