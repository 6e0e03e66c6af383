/*
 * Starts the app through its index, then puts `app` on the global object, where `startPhone` picks
 * it up.
 */
import '../../index';
import { areas } from '../../src/app/dev/areas';
import { Examples } from '../../src/components/dev/Examples';
import { globals } from '../../src/globals';
import { registeredScreens, screen } from '../../src/navigation';

/** What the test opens pages with. */
const app = { areas, Examples, globals, registeredScreens, screen };
export type App = typeof app;
Object.assign(globalThis, { app });
