import { rmSync, writeFileSync } from 'node:fs';

/** What a cut makes of a finished page and its scripts, which have addresses inside the build's folder. */
export interface Cut {
  html: string;
  scripts: [address: string, text: string][];
  /** The address of a script that the page no longer needs. */
  unused?: string;
}

type PlanCut = (folder: string, html: string) => Cut;

/**
 * Cuts the scripts of a finished page. That only gains speed: where an update has changed what the bundler
 * writes, the page stays as it was before that cut, with all scripts that it names, and the build says why.
 */
export function cutPage(folder: string, html: string, planCut: PlanCut) {
  let cut: Cut;
  try {
    // Nothing is written before the whole plan stands.
    cut = planCut(folder, html);
  } catch (error) {
    const { message } = error as Error;
    console.warn(`The app works, but starts slower than it could. ${message} See docs/updates.md.`);
    return html;
  }
  for (const [address, text] of cut.scripts) writeFileSync(folder + address, text);
  if (cut.unused) rmSync(folder + cut.unused);
  return cut.html;
}

/** The tag and the address of the page's own script whose name begins so. */
export function scriptOfPage(html: string, start: string) {
  const found = new RegExp(`<script src="([^"]*/${start}[^"]*)" defer></script>`).exec(html);
  if (!found) throw new Error(`The page has no script "${start}…".`);
  return { tag: found[0], address: found[1]! };
}
