/** A slow line takes its time, but something has to move. */
const STILL_MS = 60_000;

interface Sending {
  method?: string;
  address: string;
  headers: Record<string, string>;
  body: string | Blob;
  signal?: AbortSignal;
  /** Told which part of it has gone out, from 0 to 1. */
  onSent?: (part: number) => void;
}

/**
 * Sends something large, such as a picture or a film: `fetch` would not tell whether it moves. A file
 * goes from the disk as it is, and never lies in memory as a whole. Fails when the connection does.
 */
export function sendLarge({ method = 'POST', address, headers, body, signal, onSent }: Sending) {
  const request = new XMLHttpRequest();
  const end = () => request.abort();
  let expiry: ReturnType<typeof setTimeout>;
  const goOn = () => {
    clearTimeout(expiry);
    expiry = setTimeout(end, STILL_MS);
  };
  return new Promise<{ status: number; text: string }>((resolve, reject) => {
    request.open(method, address);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = ({ loaded, total }) => {
      goOn();
      if (total) onSent?.(loaded / total);
    };
    request.onprogress = goOn;
    request.onloadend = () => {
      const { status, responseText: text } = request;
      if (status) resolve({ status, text });
      else reject(new Error('The connection is lost'));
    };
    signal?.addEventListener('abort', end);
    goOn();
    request.send(body);
    if (signal?.aborted) end();
  }).finally(() => {
    clearTimeout(expiry);
    signal?.removeEventListener('abort', end);
  });
}
