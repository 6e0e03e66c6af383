/*
 * Draws a dialog from plain texts, or around children when neither title nor content is given.
 * `AtModal` decides whether it is open, from its own state and from what its owner last passed.
 * `Question` lays out the texts, the input and the buttons, and `Prompt` is the input. The typed
 * text lives in a ref made by `AtModal`: `Prompt` writes it, and the confirm button reads it when
 * pressed.
 */
import { useRef, useState, type ReactNode } from 'react';
import { COLORS } from '@/components/theme';
import { DialogText } from '@/platform/DialogText';
import { placeCursor, TextInput, type InputElement } from '@/platform/TextInput';
import { resolveClassStyles, type ClassList } from '../kitStyles';
import { Cover } from '@/components/Cover';
import {
  AtModalAction,
  AtModalContent,
  AtModalHeader,
  ModalButton,
  modalStyles,
} from './modalParts';

interface Props {
  isOpened?: boolean;
  title?: string;
  /** What screen readers call a dialog that has no title. */
  label?: string;
  content?: string;
  /** Asks for a text, which begins as this one. */
  inputValue?: string;
  placeholders?: string;
  cancelText?: string;
  confirmText?: string;
  /**
   * When false, a press beside the dialog does nothing, and going back calls `onCancel` instead of
   * closing.
   */
  closeOnClickOverlay?: boolean;
  /** The dialog has closed by itself; it opens again unless its owner now says otherwise. */
  onClose?: () => void;
  /** The buttons leave it to the owner to close the dialog. */
  onCancel?: () => void;
  onConfirm?: (text: string) => void;
  className?: ClassList;
  /** The whole dialog, where it has neither title nor content. */
  children?: ReactNode;
}

/** A dialog in the middle of the window. */
export function AtModal(props: Props) {
  const { isOpened = false, closeOnClickOverlay = true, title, content, children } = props;
  const [isOpen, setIsOpen] = useState(isOpened);
  const [seen, setSeen] = useState(props);
  // Takes `inputValue` from the first render only. As a ref it changes without a redraw.
  const typed = useRef(props.inputValue ?? '');
  // A render by the owner brings a new props object, one caused by `close` the same object. So the
  // dialog stays closed after `close` until the owner renders again, and then follows `isOpened`.
  // `setSeen` is needed too, or the comparison would fail on every pass and React would render
  // without end.
  if (seen !== props) {
    setSeen(props);
    setIsOpen(isOpened);
  }
  // Must stay below the hooks, which React needs in the same order on each render.
  if (!isOpen) return null;

  const close = () => {
    setIsOpen(false);
    props.onClose?.();
  };
  return (
    <Cover
      title={title ?? props.label ?? content}
      style={resolveClassStyles(['at-modal', props.className], modalStyles)}
      maskStyle={modalStyles['at-modal__overlay']}
      dialogStyle={modalStyles['at-modal__container']}
      onMaskPress={closeOnClickOverlay ? close : undefined}
      onBack={closeOnClickOverlay ? close : () => props.onCancel?.()}
    >
      {title || content ? <Question {...props} typed={typed} /> : children}
    </Cover>
  );
}

interface Typed {
  typed: { current: string };
}

/**
 * Parts with an empty text are left out. An `inputValue` of '' therefore shows no input, and
 * `onConfirm` then gets whatever the ref holds.
 */
const Question = ({ typed, ...props }: Props & Typed) => (
  <>
    {!!props.title && <AtModalHeader>{props.title}</AtModalHeader>}
    {!!props.content && (
      <AtModalContent>
        <DialogText style={modalStyles['at-modal__content-text']}>{props.content}</DialogText>
      </AtModalContent>
    )}
    {!!props.inputValue && (
      <AtModalContent>
        <Prompt placeholder={props.placeholders} typed={typed} />
      </AtModalContent>
    )}
    {!!(props.cancelText || props.confirmText) && (
      <AtModalAction>
        {!!props.cancelText && (
          <ModalButton onPress={props.onCancel}>{props.cancelText}</ModalButton>
        )}
        {!!props.confirmText && (
          <ModalButton isMain onPress={() => props.onConfirm?.(typed.current)}>
            {props.confirmText}
          </ModalButton>
        )}
      </AtModalAction>
    )}
  </>
);

/**
 * The input is uncontrolled: it starts from the ref and writes back to it. On focus the cursor
 * goes behind the last character, so typing continues the text.
 */
function Prompt({ placeholder = '请输入', typed }: Typed & { placeholder?: string }) {
  const input = useRef<InputElement>(null);
  return (
    <TextInput
      ref={input}
      multiline
      autoFocus
      placeholder={placeholder}
      placeholderTextColor={COLORS.textLight}
      defaultValue={typed.current}
      onFocus={() => placeCursor(input.current, typed.current.length)}
      onChangeText={(text) => (typed.current = text)}
      style={modalStyles['input-value']}
    />
  );
}
