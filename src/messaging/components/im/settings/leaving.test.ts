/*
 * Runs `returnToList` against a fake router for several page stacks and checks the single step it
 * takes.
 */
import { pageFramework } from '@/messaging/pageFramework';
import { returnToList } from './leaving';

// Leading slashes and queries must not matter. In the first case the list is at index 0 of three
// pages, so 3 - 1 - 0 = 2 steps back.
test.each([
  [
    ['/pages/demo/chat-list', '/pages/demo/chat?peer=1', '/pages/demo/chat-detail?peer=1'],
    'back 2',
  ],
  [['pages/demo/friend-list', 'pages/demo/group-list', 'pages/demo/chat-detail'], 'back 1'],
  [['/pages/demo/friend-list?from=chat-list', '/pages/demo/chat-detail'], 'back 1'],
  [['/pages/demo/chat', '/pages/demo/chat-detail'], 'replace /pages/demo/chat-list'],
])('from %j', (stack, expected) => {
  const done: string[] = [];
  pageFramework.router = {
    stack,
    open: () => undefined,
    replace: (path) => done.push(`replace ${path}`),
    back: (count) => done.push(`back ${count}`),
  };
  returnToList();
  // Cleared before the check, so that a failing case leaves no router behind for the next.
  pageFramework.router = undefined;
  expect(done).toEqual([expected]);
});
