/**
 * Tries the import rules as plain functions, without running the linter: `objection` takes two
 * paths seen from the project's folder, and `spelling` also takes the text that stands in the
 * import. The first table holds pairs that must draw no objection, the second pairs that must draw
 * one, and the third spellings with the advice they should get. The functions work on the text of
 * the paths, so the files named here need not exist.
 */
const { objection, spelling } = require('./house.js') as {
  objection: (file: string, imported: string) => string | undefined;
  spelling: (file: string, source: string, imported: string) => string | undefined;
};

test.each([
  ['src/net/http.ts', 'src/settings'],
  ['src/messaging/Chat.ts', 'src/net/http'],
  ['src/messaging/views/List.tsx', 'src/messaging/Chat'],
  ['src/messaging/Chat.ts', 'src/media'],
  ['src/booking/flights/List.tsx', 'src/booking/hotels'],
  ['src/booking/flights/List.tsx', 'src/booking/flights/store'],
  ['src/biz/Approvals.tsx', 'src/booking/common/orders'],
  ['src/booking/lazy.ts', 'src/booking/flights/lazy'],
  ['src/booking/flights/screens.ts', 'src/booking/lazy'],
  ['src/booking/common/orders.ts', 'src/net/facade'],
  ['src/platform/Toast.tsx', 'src/images/toast/fail.png'],
  ['src/app/screens.tsx', 'src/messaging/views/List'],
  ['src/net/http.test.ts', 'agency/server'],
  ['scripts/settings.ts', 'src/settings'],
])('%s may import %s', (file, imported) => {
  expect(objection(file, imported)).toBeUndefined();
});

// Just the presence of a message is checked, not which rule gave it. 'src/biz/Approvals.tsx' may
// import from `net` in general, so its row with RestAPI fails only through the earlier check for
// gateways.
test.each([
  ['src/platform/Toast.tsx', 'src/settings'],
  ['src/net/http.ts', 'src/components/Toast'],
  ['src/components/Toast.tsx', 'src/messaging'],
  ['src/messaging/Chat.ts', 'src/app/Biz'],
  ['src/messaging/Chat.ts', 'src/media/store'],
  ['src/booking/flights/List.tsx', 'src/booking/hotels/store'],
  ['src/booking/common/orders.ts', 'src/booking/flights'],
  ['src/components/List.tsx', 'src/booking/common/orders'],
  ['src/biz/Approvals.tsx', 'src/net/RestAPI'],
  ['src/biz/Approvals.tsx', 'src/booking/lazy'],
  ['src/net/http.ts', 'agency/server'],
  ['agency/server.ts', 'src/net/http'],
  ['e2e/app.ts', 'src/i18n/locale'],
])('%s must not import %s', (file, imported) => {
  expect(objection(file, imported)).toEqual(expect.any(String));
});

// The last column is a piece of the expected advice, or undefined for a good spelling.
// '../common/codes' is close by, yet `booking/flights` and `booking/common` count as two areas.
test.each([
  ['src/biz/Home.tsx', '../net/http', 'src/net/http', "Write it as '@/net/http'."],
  ['src/booking/flights/List.tsx', '../common/codes', 'src/booking/common/codes', '@/booking/'],
  ['src/booking/flights/List.tsx', './Row', 'src/booking/flights/Row', undefined],
  ['src/biz/Home.tsx', '@/net/http', 'src/net/http', undefined],
])('%s: %s', (file, source, imported, advice) => {
  const given = spelling(file, source, imported);
  if (advice) expect(given).toContain(advice);
  else expect(given).toBeUndefined();
});
