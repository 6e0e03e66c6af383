import { createServer } from 'node:net';

/** Where the app is served; the agency's ports stand in its own settings. */
export const webPort = Number(process.env.WEB_PORT ?? 8081);

function canListen(port: number, host?: string) {
  return new Promise<boolean>((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen({ port, host }, () => server.close(() => resolve(true)));
  });
}

/** Whether a server could listen there, on the loopback address as well as on all others. */
const isFree = async (port: number) =>
  (await canListen(port, '127.0.0.1')) && (await canListen(port));

/** Makes sure that the app and the agency, which takes two ports, can start; fails plainly. */
export async function requirePorts(webPort: number, agencyPort: number) {
  if (webPort === agencyPort || webPort === agencyPort + 1)
    throw new Error(
      `The app cannot have port ${webPort}: the local agency takes ${agencyPort} and ` +
        `${agencyPort + 1}. Choose others with WEB_PORT=… and AGENCY_PORT=…`,
    );
  const variables = new Map([
    [webPort, 'WEB_PORT'],
    [agencyPort, 'AGENCY_PORT'],
    [agencyPort + 1, 'AGENCY_PORT'],
  ]);
  for (const [port, variable] of variables)
    if (!(await isFree(port)))
      throw new Error(
        `Port ${port} is in use. End the program that listens there, or choose another port ` +
          `with ${variable}=… in front of the command.`,
      );
}

/** Finds free ports for the app and for the agency, which takes two. */
export async function freePorts() {
  let first = 20000 + Math.floor(Math.random() * 10000);
  for (let port = first; port < first + 3; port++) if (!(await isFree(port))) first = port + 1;
  return { webPort: first, agencyPort: first + 1 };
}

const POLL_MS = 100;

/** Waits until a server answers there, with whatever status. */
export async function answerOf(url: string): Promise<Response> {
  for (;;)
    try {
      return await fetch(url);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, POLL_MS));
    }
}
