/** Nobody leaves; tests find in the calls whom a return would be told. */
export const onReturn = jest.fn(() => () => undefined);
