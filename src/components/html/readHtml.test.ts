/*
 * Checks which lines the reader makes of HTML strings, what in them is bold or a link, and what is
 * dropped. The two tables of markup go through `shown`, which folds each line into one string.
 * Pictures have a test of their own, as `shown` passes no options and a picture's line has no
 * runs. The last table measures time instead of output.
 */
import { readHtml } from './readHtml';

/** Bold text between stars, links with their address, a bar where a paragraph is set apart. */
const shown = (html: string) =>
  Array.from(
    readHtml(html),
    ({ runs, isApart }) =>
      (isApart ? '| ' : '') +
      runs
        .map(({ text, isBold, href }) => {
          const marked = isBold ? `*${text}*` : text;
          return href ? `[${marked}](${href})` : marked;
        })
        .join(''),
  );

// The spare `</b>` leaves the bold depth at 0, not -1, or the later `<B>` would only bring it back
// to 0 and stay plain. Entities are decoded once: `&amp;lt;` ends as `&lt;`.
test.each([
  ['text without tags &amp; 5 < 6', ['text without tags & 5 < 6']],
  ['<div>one<br></div><div><br></div> <div>two\n  lines </div>', ['one', '', 'two lines ']],
  ['a<p>b</p><p>c</p>d', ['a', '| b', '| c', '| d']],
  ['<b>bold <span>and</span></b> not</b>, <B>bold</B>', ['*bold and* not, *bold*']],
  [
    `<a title="a > b" href='http://a.test/?x=1&amp;y=2'>web</a> <A HREF=tel:020-8888>call</A>`,
    ['[web](http://a.test/?x=1&y=2) [call](tel:020-8888)'],
  ],
  ['&#8220;&#x4F60;&quot; &unknown; &amp;lt; &#x110000;', ['“你" &unknown; &lt; &#x110000;']],
  ['<ul><li>first<li>second</ul><table><tr><td>1<td>2</table>', ['first', 'second', '1 2']],
  ['', []],
])('%s', (html, lines) => expect(shown(html)).toEqual(lines));

// Tags are split off before entities are decoded, so the escaped script in the last row stays
// text.
test.each([
  ['<script>alert(1)</script>a<style>b{}</style><!-- c --><iframe src="//x">d</iframe>', ['a']],
  ['a<script>never closed <b>b', ['a']],
  ['<img src=x onerror=alert(1)>a<svg onload=alert(1)><a>b</a></svg>', ['a']],
  ['<a href="javascript:alert(1)">a</a><a href="&#106;avascript:alert(1)">b</a>', ['ab']],
  ['<a href="intent://x#Intent;end">a</a><a href="tel:*%2306%23">b</a>', ['ab']],
  ['&lt;script&gt;alert(1)&lt;/script&gt;', ['<script>alert(1)</script>']],
])('of what could run only text is left: %s', (html, lines) => expect(shown(html)).toEqual(lines));

test('pictures from the web stand alone on their lines, where a page wants them', () => {
  const html = `a<img src="javascript:alert(1)">
    <img alt="> b" SRC='https://a.test/1.jpg?x=1&amp;y=2'>c<img src=data:image/png;base64,AA><img src=http://a.test/2.png>`;
  const lines = (withPictures: boolean) =>
    Array.from(readHtml(html, { withPictures }), ({ runs, picture }) => picture ?? runs[0]?.text);
  // The refused first picture ends no line, so the line break and blanks after it join "a" as one
  // blank.
  expect(lines(true)).toEqual(['a ', 'https://a.test/1.jpg?x=1&y=2', 'c', 'http://a.test/2.png']);
  expect(lines(false)).toEqual(['a c']);
});

test.each(['<a ', '<a "', '<!--', '<script', '<script>', '<a x=', '&#', '<b>', '<a b>', ' '])(
  'a long row of "%s" is read at once',
  (piece) => {
    const start = performance.now();
    // The reader is a generator: without `Array.from` nothing would be read and the time would
    // mean nothing.
    Array.from(readHtml(piece.repeat(20_000)));
    Array.from(readHtml(`<a ${piece.replace('<', '').repeat(20_000)}>`));
    expect(performance.now() - start).toBeLessThan(1000);
  },
);
