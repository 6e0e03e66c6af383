/**
 * Shows nothing and only records calls, so no button answers by itself.
 */
export const Alert = { alert: jest.fn() };
