// Jest ends with its tests: what one of them has left waiting, such as the limit of a request that it
// never answered, would hold it up for a minute.
const { setTimeout: start } = globalThis;
globalThis.setTimeout = (...args) => start(...args).unref();
