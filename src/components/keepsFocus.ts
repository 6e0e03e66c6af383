/** For a button beside an input: in the browser a press would take the input's focus. */
export const keepsFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
