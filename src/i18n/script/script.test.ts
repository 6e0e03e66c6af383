/*
 * Checks the conversion to Traditional characters with the real tables, which are loaded once
 * before the first test. The tests set a script code, then compare what `getChildren`, `getData`
 * and the functions hung on `display` return. The codes live in module variables and in `globals`,
 * and outlast a test, so each test sets those it relies on.
 */
import { globals } from '@/globals';
import { display } from '@/platform/display';
import {
  getChildren,
  getData,
  loadScript,
  setCustomAlert,
  setCustomPicker,
  setCustomText,
  setCustomTextInput,
  setWebViewHTML,
} from '.';

// Only the dynamic import is replaced: the same tables come by a plain require inside a promise.
jest.mock('./loadTables', () => ({
  loadTables: () => Promise.resolve(jest.requireActual('./toTraditional')),
}));

// Until this has finished, conversion returns its input. 'ZH' would return before loading
// anything.
beforeAll(() => loadScript('TW'));

test.each([
  ['设置', '設置'],
  ['头发 发票 发布', '頭髮 發票 發佈'],
  ['皇后在后台', '皇后在後臺'],
  ['干杯，干净，干部', '乾杯，乾淨，幹部'],
  ['看着里面', '看著裡面'],
  ['不得签转，签发机关，标签', '不得簽轉，簽發機關，標籤'],
  ['陕西省,咸阳市,毛里求斯', '陝西省,咸陽市,毛里求斯'],
  ['Mr. 𠮷野 订了3张票😀', 'Mr. 𠮷野 訂了3張票😀'],
  ['Confirm', 'Confirm'],
])('%s shows as %s, also when it is converted again', (simplified, traditional) => {
  setCustomText('TW');
  expect(getChildren(simplified)).toBe(traditional);
  expect(getChildren(traditional)).toBe(traditional);
});

test('only the texts of a content are converted, by the code that was set last', () => {
  const nested = { type: 'Text', props: { children: '设置' } } as never;
  const content = ['还有', 3, nested, null];
  setCustomText('TW');
  expect(getChildren(content)).toEqual(['還有', 3, nested, null]);
  expect(content[0]).toBe('还有');
  expect(getChildren(5)).toBe(5);
  // Inputs and texts share one code, so this call also switches `display.children`, which
  // `setCustomText` has set.
  setCustomTextInput('ZH');
  expect(display.children('设置')).toBe('设置');
  setCustomTextInput(undefined);
  expect(display.children('设置')).toBe('設置');
  expect(display.placeholder('请输入')).toBe('請輸入');
});

test('texts in lists inside lists are converted, and words that go on from piece to piece', () => {
  setCustomText('TW');
  const nested = { type: 'Text', props: {} } as never;
  // Joined, this reads 头发后, two gaps, 台, a gap, 干杯. So 发 becomes 髮 as the end of 头发, though its
  // list begins there.
  const content = ['头', ['发', ['后', 5], nested], [], '台', undefined, '干', ['杯']];
  expect(getChildren(content)).toEqual([
    '頭',
    ['髮', ['後', 5], nested],
    [],
    '臺',
    undefined,
    '乾',
    ['杯'],
  ]);
  expect(content[0]).toBe('头');
});

test('names keep their characters within texts and alerts, also behind each other', () => {
  setCustomAlert();
  globals.Traditional = 'TW';
  // A function, because `display.name` adds its unseen signs by the code in force at the call.
  const sentence = () => `请为${display.name('范于余')}、${display.name('后里')}预订后台`;
  setCustomText('TW');
  const shown = /^請為\W?范于余\W?、\W?后里\W?預訂後臺$/;
  expect(getChildren(sentence())).toMatch(shown);
  expect(display.notice(sentence())).toMatch(shown);
  expect(display.name('')).toBe('');
  setCustomText('ZH');
  expect(getChildren(sentence())).toBe('请为范于余、后里预订后台');
});

test('a picker shows converted copies of its options', () => {
  const options = [
    { value: 1, label: '广东', children: [{ value: '广州', label: '广州' }] },
    { value: 2, label: '陕西' },
  ];
  const given = structuredClone(options);
  setCustomPicker('TW');
  expect(getData(options)).toEqual([
    { value: 1, label: '廣東', children: [{ value: '广州', label: '廣州' }] },
    { value: 2, label: '陝西' },
  ]);
  expect(options).toEqual(given);
  // An array among the options is a column and is handed back untouched, so 岁 stays.
  const columns = [[{ value: 1, label: '1岁' }]] as never;
  expect(getData(columns)).toEqual(columns);
  setCustomPicker('ZH');
  expect(getData(options)).toBe(options);
});

test('alerts and pages follow the script of the whole app; addresses and code in pages stay', () => {
  setCustomAlert();
  setWebViewHTML();
  // Three traps: a ">" inside a quoted title, a "<" that opens no tag, and a tag inside a script's
  // string.
  const page = `<style>.设{}</style><a title="a>设" href='/设置?a=1'>设置</a> 1 < 2 为<script>let 设 = '<b>设'</script>`;
  globals.Traditional = 'TW';
  expect(display.notice('删除')).toBe('刪除');
  expect(display.html(page)).toBe(page.replace('>设置<', '>設置<').replace('为', '為'));
  globals.Traditional = 'ZH';
  expect(display.notice('删除')).toBe('删除');
  expect(display.html(page)).toBe(page);
});
