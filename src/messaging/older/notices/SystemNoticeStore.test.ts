/*
 * Checks how readNotice takes title, order and booker out of raw content, and what stands in when
 * a tag is absent.
 */
import type { SystemNotice } from '@/net/services/Knowledge';
import { readNotice } from './SystemNoticeStore';

// The rows fix that an empty tag counts as absent, that a match reaches to the last closing tag of
// its line but not past a line break, and that tag names heed case.
test.each([
  ['<Title>已通过</Title><OrderID>T1</OrderID><BookerID>5</BookerID>', ['已通过', 'T1', '5']],
  ['<BookerID>5</BookerID>\n<OrderID></OrderID>', ['订单', undefined, '5']],
  ['<Title>一</Title> 和 <Title>二</Title>', ['一</Title> 和 <Title>二', undefined, undefined]],
  ['<Title>一\n</Title><orderid>T1</orderid>', ['订单', undefined, undefined]],
  [null, ['订单', undefined, undefined]],
])('a notice tells its order between tags: %j', (ContentRawData, expected) => {
  const sent = { Id: 1, Title: '订单', ReadDate: '', ContentRawData } as unknown as SystemNotice;
  const { Title, OrderID, BookerID, ReadDate } = readNotice(sent);
  expect([Title, OrderID, BookerID]).toEqual(expected);
  expect(ReadDate).toBeNull();
});
