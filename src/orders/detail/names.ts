import { OrderOrigin } from '@/booking/common/codes';

/** What a code is called here: always in Chinese, as the whole page. A missing one has no name. */
const namesOf =
  <Code extends string | number>(names: Partial<Record<Code, string>>, other: string) =>
  (code: Code | undefined) =>
    code === undefined || code === '' ? '' : Object.hasOwn(names, code) ? names[code]! : other;

export const getProofName = namesOf<string>(
  {
    10: '军人证',
    11: '回乡证',
    12: '台胞证',
    13: '港澳通行证',
    ID: '身份证',
    PP: '护照',
  },
  '其他',
);

export const getCabinClassName = namesOf<string>(
  { Y: '经济舱', C: '商务舱', F: '头等舱' },
  '高端经济舱',
);

export const lineKind = namesOf<number>(
  { [OrderOrigin.booked]: '(原始单)', [OrderOrigin.change]: '(改签单)' },
  '(退票单)',
);

export const settlementName = namesOf<number>({ 1: '现付', 3: '欠款' }, '月结');

export const travellerTypeName = namesOf<string>({ ADT: '成人', CHD: '小孩' }, '婴儿');
