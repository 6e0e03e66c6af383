import { OrderOrigin } from '../codes';

/** What a code is called: always in Chinese, as the pages that show it. A missing one has no name. */
const namesOf =
  (names: Partial<Record<string | number, string>>, other: string) => (code?: string | number) =>
    code === undefined || code === '' ? '' : Object.hasOwn(names, code) ? names[code]! : other;

export const lineKind = namesOf(
  { [OrderOrigin.booked]: '(原始单)', [OrderOrigin.change]: '(改签单)' },
  '(退票单)',
);

export const settlementName = namesOf({ 1: '现付', 3: '欠款' }, '月结');

export const travellerTypeName = namesOf({ ADT: '成人', CHD: '小孩' }, '婴儿');
