/** Some texts begin with one, which goes when they are read. */
const BYTE_ORDER_MARK = 3;

/**
 * Fails when less has come than the server announced: the phone takes an answer that is cut off for a
 * whole one. What came compressed announces nothing there.
 */
export function expectWhole({ headers }: Response, content: string | Uint8Array) {
  const announced = Number(headers.get('Content-Length'));
  if (!announced) return;
  const isText = typeof content === 'string';
  const { length } = isText ? new TextEncoder().encode(content) : content;
  if (length + (isText ? BYTE_ORDER_MARK : 0) < announced) throw new Error('The answer is cut off');
}
