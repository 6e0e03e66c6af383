/**
 * Fails when less has come than the server announced: the phone takes an answer that is cut off for a
 * whole one. What came compressed announces nothing there.
 */
export function expectWhole({ headers }: Response, content: string | Uint8Array) {
  const announced = Number(headers.get('Content-Length'));
  if (!announced) return;
  const { length } = typeof content === 'string' ? new TextEncoder().encode(content) : content;
  if (length < announced) throw new Error('The answer is cut off');
}
