/**
 * All of messaging that loads when it is first needed. Client and screens come through this one
 * module: whatever two modules share that load by themselves, the bundler adds to the script of the
 * app's first screen.
 */
export * from './core';
export * as messagingScreens from './screens';
