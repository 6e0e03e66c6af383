import { useImperativeHandle, useState, type Ref } from 'react';

export interface ChangeRecord {
  target: { checked: boolean };
}

export interface ChoiceHandle {
  handleClick: () => void;
}

export interface ChoiceProps {
  /**
   * What the mark shows. A mark that is given this property, be it undefined, never changes by
   * itself: it reports the press and waits for the new value.
   */
  checked?: boolean;
  defaultChecked?: boolean;
  disabled?: boolean;
  onChange?: (change: ChangeRecord) => void;
  /** For code that presses the mark itself. */
  ref?: Ref<ChoiceHandle>;
}

/** What a mark shows and does: a check box turns over at each press, a radio is only ever set. */
export function useChoice(role: 'checkbox' | 'radio', props: ChoiceProps) {
  const { defaultChecked, disabled, onChange, ref } = props;
  const given = 'checked' in props;
  const [own, setOwn] = useState(Boolean(props.checked ?? defaultChecked));
  const shown = given ? Boolean(props.checked) : own;
  // Stays on show when the property goes away.
  if (own !== shown) setOwn(shown);

  const handleClick = () => {
    if (disabled) return;
    const checked = role === 'radio' || !shown;
    if (!given) setOwn(checked);
    onChange?.({ target: { checked } });
  };
  useImperativeHandle(ref, () => ({ handleClick }));
  return { shown, handleClick, state: { role, 'aria-checked': shown, disabled } };
}
