/*
 * Checks how `approvalSteps` turns a flat route into steps with marks, times and phone numbers.
 * The booker's own step is cut off first, so index 0 is the first step of approvers.
 */
import { approvalSteps } from './steps';

const trade = { BookerName: '陈立群', CreateTime: '2027-01-01T09:42:10' };
/**
 * Without `more`, somebody whose turn has not come: no decision yet, and a state other than 12, so
 * his status name is not shown.
 */
const entry = (SeqNr: number, name: string, more: object = {}) => ({
  SeqNr,
  RoleName: '经理',
  ApproveUserCode: name,
  ApproveUserName: name,
  ApproveUserPhone: '139',
  StatusID: 1,
  StatusName: '等待上一级审批',
  ...more,
});
const decided = (IsPass: boolean, OperationDate: string) => ({
  IsPass,
  OperationDate,
  StatusID: IsPass ? 6 : 7,
  StatusName: '审批同意',
});
const asked = { StatusID: 12, StatusName: '待审批' };
/**
 * The default viewer is no approver on these routes, so whoever is asked keeps his phone number.
 */
const show = (route: ReturnType<typeof entry>[], viewer = '陈立群') =>
  approvalSteps(trade, route, viewer, '2027-01-01T12:00:00').slice(1);

// The expected lengths count whole minutes: 09:42 to 10:12 is 30 minutes, and 10:12 to noon is 1
// hour 48, though 1:47:01 has passed.
test('each step counts from the one before, and whoever is asked can be called, but not by himself', () => {
  const agreedAt = '2027-01-01T10:12:59';
  const route = [entry(1, '林', decided(true, agreedAt)), entry(2, '郑', asked), entry(3, '赵')];
  expect(show(route)).toEqual([
    {
      marks: ['passed'],
      approvers: [
        { name: '林', state: '审批同意', mark: 'passed', time: agreedAt, taken: '时长:30分钟' },
      ],
    },
    {
      marks: ['waiting'],
      approvers: [
        { name: '郑', state: '待审批', mark: 'waiting', taken: '时长:1小时48分钟', phone: '139' },
      ],
    },
    { marks: ['waiting'], approvers: [{ name: '赵', state: '', mark: 'waiting' }] },
  ]);
  // The key is there with `undefined`, so the value has to be named too.
  expect(show(route, '郑')[1]!.approvers[0]).not.toHaveProperty('phone', '139');
});

/**
 * 40 seconds after the order was made, within the same minute: hence the length of 0 below.
 */
const at = '2027-01-01T09:42:50';
test.each([
  ['one of two still waits', [entry(1, '林', decided(true, at)), entry(1, '郑', asked)], 'waiting'],
  ['both agree', [entry(1, '林', decided(true, at)), entry(1, '郑', decided(true, at))], 'passed'],
  [
    'one refuses',
    [entry(1, '林', decided(true, at)), entry(1, '郑', decided(false, at))],
    'refused',
  ],
])('a step of two, where %s', (_, route, mark) => {
  const [step, ...more] = show(route);
  expect(step).toMatchObject({ marks: [mark], approvers: [{ taken: '时长:0' }, {}] });
  expect(more).toEqual([]);
});

test('who is listed twice shows once in a step, and again in the next one', () => {
  const route = [entry(1, '林', asked), entry(1, '林', asked), entry(2, '林')];
  expect(show(route).map(({ approvers }) => approvers.length)).toEqual([1, 1]);
});
