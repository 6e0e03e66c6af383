import { demoSettings } from '../agency/settings';
import type { Settings } from '../src/settings';

/**
 * The app's settings: those of the local agency, each replaced by its variable of the environment
 * where there is one. `restUrl` is read from APP_REST_URL, a list is separated by commas.
 */
export function settingsFromEnvironment(env = process.env): Settings {
  const settings: Record<string, string | string[]> = { ...demoSettings() };
  for (const [key, value] of Object.entries(settings)) {
    const given = env[`APP_${key.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase()}`];
    if (given !== undefined)
      settings[key] = Array.isArray(value) ? given.split(',').filter(Boolean) : given;
  }
  return settings as unknown as Settings;
}
