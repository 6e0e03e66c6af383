interface Wanted {
  /** As in "image/*". */
  accept: string;
  from: 'album' | 'camera';
  several?: boolean;
}

/** In the browser: has the user choose files; none when he closes the dialog. */
export function chooseFiles({ accept, from, several = false }: Wanted): Promise<File[]> {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, multiple: several, hidden: true });
  if (from === 'camera') input.capture = 'environment';
  // Some browsers forget an input that is nowhere.
  document.body.append(input);
  return new Promise<File[]>((resolve) => {
    input.onchange = () => resolve([...input.files!]);
    input.oncancel = () => resolve([]);
    input.click();
  }).finally(() => input.remove());
}
