/*
 * Tests how approval steps are grouped into roles with their marks and texts, and how the time
 * taken for a decision is rounded.
 */
import { readTime } from '@/i18n/times';
import type { ApprovalStep } from '@/net/services/BusinessTrip';
import { approvalChain, timeTaken } from './approvalChain';

/**
 * Every step carries the same StatusCName, so that text shows up only where an approver still
 * waits.
 */
const step = (RoleID: number, name: string, IsPass?: boolean | 0, StatusID = 4): ApprovalStep => ({
  RoleID,
  UserCode: name,
  UserName: name,
  IsPass,
  StatusID,
  StatusCName: '等待上一级审批',
});

test('approvers of one role decide for each other, and a role waits for the last of them', () => {
  const chain = approvalChain([
    step(22, '何', true),
    step(23, '罗', undefined, 1),
    step(22, '郑'),
    step(24, '高', 0),
    step(24, '林', true),
    step(25, '马', true),
    step(25, '梁', undefined, 2),
  ]);
  const shown = chain.map(({ marks, approvers }) => [
    marks.join(),
    ...approvers.map(({ UserName, state }) => UserName + state),
  ]);
  // Roles stand in the order of their first step, so 郑 joins 何 ahead of 罗. 高 refused with 0, yet
  // reads as agreed because 林 of the same role passed; the marks still keep both.
  expect(shown).toEqual([
    ['passed', '何审批已同意', '郑审批已同意'],
    ['waiting', '罗等待上一级审批'],
    ['passed,refused', '高审批已同意', '林审批已同意'],
    ['waiting', '马审批已同意', '梁等待上一级审批'],
  ]);
});

test.each([
  [59, '0小时1分钟'],
  [3599, '1小时0分钟'],
  [3600, '1小时0分钟'],
  [3601, '1小时1分钟'],
])('%i seconds to decide read %s', (seconds, text) => {
  // Begun minutes count: 3601 seconds are 61 minutes, hence one hour and one minute.
  const CreateDate = '2027-01-05T09:00:00';
  const OperationDate = readTime(CreateDate)!.add(seconds, 'second').format('YYYY-MM-DDTHH:mm:ss');
  expect(timeTaken({ ...step(1, '何'), CreateDate, OperationDate })).toBe(text);
});
