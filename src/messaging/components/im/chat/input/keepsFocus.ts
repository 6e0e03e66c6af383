/** For a button that is pressed while writing: in the browser it would take the text's focus. */
export const keepsFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
