/** On the phone the databases are the app's alone. */
export const ownDatabases = async () => {};
