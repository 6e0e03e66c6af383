import { Toast } from './Toast';

/** For tests: what users were told in passing, oldest first. */
export const toasts = () => jest.mocked(Toast.info).mock.calls.map(([text]) => text);
