import { demoSettings } from '../agency/settings';
import type { Settings } from '../src/settings';

export const variableOf = (key: string) =>
  `APP_${key.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase()}`;

/**
 * The app's settings: those of the local agency, each replaced by its variable of the environment
 * where there is one. `restUrl` is read from APP_REST_URL, a list is separated by commas, a table is
 * written as JSON.
 */
export function settingsFromEnvironment(env = process.env, agencyPort?: number): Settings {
  const settings: Record<string, string | object> = { ...demoSettings(agencyPort) };
  for (const [key, value] of Object.entries(settings)) {
    const given = env[variableOf(key)];
    if (given === undefined) continue;
    if (Array.isArray(value)) settings[key] = given.split(',').filter(Boolean);
    else settings[key] = typeof value === 'object' ? (JSON.parse(given) as object) : given;
  }
  return settings as unknown as Settings;
}

/** The variables of the servers that an app looks for on the device it runs on. */
export const serversOnDevice = (settings: Settings) =>
  Object.entries(settings)
    .filter(([, value]) => /^https?:\/\/(127\.|localhost\b)/.test(String(value)))
    .map(([key]) => variableOf(key));

/**
 * Hands the settings to a page, before any other script of it runs. Those that stand further up
 * win, so that a server can replace what a build carries inside.
 */
export function withSettings(html: string, settings: Settings) {
  const json = JSON.stringify(settings).replaceAll('<', '\\u003c');
  const script = `<script>window.appSettings ??= ${json};</script>`;
  // A browser looks for the page's encoding in its first kilobyte only.
  return html.replace(/<head\b[^>]*>(\s*<meta charset[^>]*>)?/i, (start) => start + script);
}
