import { createServer } from 'node:net';

/** Whether a server could listen there, on the loopback address as well as on all others. */
export async function isFree(port: number) {
  return (await canListen(port, '127.0.0.1')) && (await canListen(port));
}

function canListen(port: number, host?: string) {
  return new Promise<boolean>((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen({ port, host }, () => server.close(() => resolve(true)));
  });
}

/** Tells plainly which port is taken, and by which variable another one is chosen. */
export async function requireFree(ports: Record<string, number>) {
  for (const [variable, port] of Object.entries(ports)) {
    // The agency's own websites take the port after its gateways.
    const wanted = variable === 'AGENCY_PORT' ? [port, port + 1] : [port];
    for (const each of wanted)
      if (!(await isFree(each)))
        throw new Error(
          `Port ${each} is in use. End the program that listens there, ` +
            `or choose another port with ${variable}=….`,
        );
  }
}

/** Finds this many free ports in a row. */
export async function freePorts(count: number, from = 20000) {
  const start = from + Math.floor(Math.random() * 10000);
  for (let first = start; first < 65000; first += count) {
    const row = Array.from({ length: count }, (_, index) => first + index);
    if ((await Promise.all(row.map(isFree))).every(Boolean)) return first;
  }
  throw new Error('No free ports were found.');
}

const POLL_MS = 100;

/** Waits until a server answers there, with whatever status; gives up when `gone` says so. */
export async function answers(url: string, gone: () => boolean) {
  while (!gone()) {
    try {
      return await fetch(url);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, POLL_MS));
    }
  }
  throw new Error(`Nothing answers at ${url}.`);
}
