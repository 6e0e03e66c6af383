/*
 * Asks the browser where it is; a refusal or failure is logged and resolves to `undefined`, so
 * callers need not catch.
 */
import { log } from './log';
import type { findPosition as FindPosition } from './position';

export const findPosition: typeof FindPosition = () =>
  new Promise((resolve) => {
    const fail = (reason?: unknown) => {
      log.debug('position', reason);
      resolve(undefined);
    };
    // Only pages that came over https have it.
    if (!('geolocation' in navigator)) return fail();
    // However old a remembered position is, it will do.
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ Latitude: coords.latitude, Longitude: coords.longitude }),
      fail,
      { maximumAge: Infinity },
    );
  });
