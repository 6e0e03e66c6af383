/*
 * Declares the Workbench's screen with a function that imports its module when called.
 */
import { areaScreens } from '@/navigation';

export const workbenchScreens = areaScreens(() => import('./lazy'), ['WorkbenchTab']);
