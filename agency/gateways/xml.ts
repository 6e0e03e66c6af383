/*
 * Unpacks an XML envelope into the name of a serving and its arguments, runs it and answers.
 * Arguments are unescaped first, and parsed as JSON only when they open with a brace or bracket. A
 * refusal goes back as XML.
 */
import { gzipSync } from 'node:zlib';
import { findMethod, type Methods } from '../method';
import { refuse } from '../refusal';
import { decodeXml } from './readXml';
import { parse } from './rest';
import type { Gateway } from './serve';

const names = ['UId', 'Pwd', 'Method', 'ServingName', 'Args', 'Timeout', 'ClientIP'];
/**
 * The elements must stand in exactly this order with nothing between them, not even a space.
 */
const envelope = new RegExp(
  `^<Root>${names.map((name) => `<${name}>([^<]*)</${name}>`).join('')}</Root>$`,
);

/**
 * Ampersands go first, or the `&` of a fresh `&lt;` would be escaped again.
 */
const encode = (text: string) =>
  text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;');

export function readEnvelope(body: string) {
  const values = envelope.exec(body)?.slice(1).map(decodeXml) ?? refuse('报文格式不正确');
  if (values[2] !== 'invokeandreply') refuse(`不支持的 Method：${values[2]}`);
  return { serving: values[3]!, args: values[4]! };
}

/** The shopping endpoints: an XML envelope in, text out. */
export const xmlGateway = (namespaces: Record<string, Methods>): Gateway => ({
  name: 'xml',
  async read(request, call) {
    const { serving, args } = readEnvelope(await request.req.text());
    call.method = serving;
    call.args = jsonOrText(args);
  },
  run: (call, sandbox) => findMethod(namespaces, 'xml', call.method).answer(call.args, sandbox),
  // Strings go out as they are, other results as gzipped JSON in Base64; an undefined one becomes
  // `null`, as `gzipSync` needs text.
  accept: (result, request) =>
    request.text(
      typeof result === 'string'
        ? result
        : gzipSync(JSON.stringify(result ?? null)).toString('base64'),
    ),
  refuse: ({ Msg }, status, request) =>
    request.body(`<Root><Code>-1</Code><Msg>${encode(Msg)}</Msg></Root>`, status, {
      'Content-Type': 'text/xml; charset=utf-8',
    }),
});

/** Some servings take a bare id in place of JSON. */
const jsonOrText = (args: string): unknown => (/^\s*[[{]/.test(args) ? parse(args) : args);
