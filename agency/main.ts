/*
 * Starts the agency as a process and prints its addresses, or prints why it failed and leaves a
 * failing exit code.
 */
import { startAgency } from './server';
import { agencyPort } from './settings';

startAgency({ port: agencyPort, host: process.env.AGENCY_HOST, print: console.log }).then(
  ({ url, siteUrl }) => console.log(`Local agency: ${url}, its websites: ${siteUrl}`),
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${agencyPort} or ${agencyPort + 1} is taken: choose another with AGENCY_PORT.`
        : error,
    );
    process.exitCode = 1;
  },
);
