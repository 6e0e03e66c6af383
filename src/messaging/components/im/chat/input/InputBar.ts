import { makeAutoObservable } from 'mobx';
import type { RefObject } from 'react';
import { Toast } from '@/components/Toast';
import { afterTyping } from '@/im';
import { pageFramework } from '@/messaging/pageFramework';

/** What the bar asks of the view around it. */
export interface InputHost {
  onSendText?: (text: string) => void;
  /** Hears every change of the text, so that what was not sent can be shown again. */
  onDraft?: (text: string) => void;
  /** The bar's new height with one line of text. */
  onInputViewSizeChanged?: (height: number) => void;
}

/** A browser's input answers each key later the more there is in it. */
export const MOST_LETTERS = 10_000;

type Panel = 'emoji' | 'actions';

/** The bar's heights in a design that is 750 wide. */
const heights = { none: 100, emoji: 580, actions: 430 };

const tellMost = () => Toast.info(`一条消息最多${MOST_LETTERS}字`);

/** What is being written, and which panel is open below it. */
export class InputBar {
  /** "tab0" has the classic emoji, "tab1" the first pack. */
  emojiSelectedTab = 'tab0';
  private panel: Panel | undefined = undefined;

  constructor(
    private readonly host: RefObject<InputHost>,
    public value = '',
  ) {
    makeAutoObservable<this, 'host'>(this, { host: false }, { autoBind: true });
  }

  get isEmoji() {
    return this.panel === 'emoji';
  }

  get isAction() {
    return this.panel === 'actions';
  }

  /** The input takes no more than it may hold, also of a text that is pasted. */
  type(text: string) {
    this.write(afterTyping(this.value, text));
    if (text.length >= MOST_LETTERS) tellMost();
  }

  add(code: string) {
    const text = this.value + code;
    if (text.length > MOST_LETTERS) tellMost();
    else this.write(text);
  }

  /** The text goes only once the host has taken it. */
  send() {
    if (!this.value) return;
    this.host.current.onSendText?.(this.value);
    this.write('');
  }

  selectTab(tab: string) {
    this.emojiSelectedTab = tab;
  }

  toggle(panel: Panel) {
    this.open(this.panel === panel ? undefined : panel);
  }

  hidenFeatureView() {
    this.open(undefined);
  }

  private open(panel?: Panel) {
    const height = pageFramework.pxTransform(heights[panel ?? 'none']);
    this.host.current.onInputViewSizeChanged?.(height);
    this.panel = panel;
  }

  private write(text: string) {
    this.value = text;
    this.host.current.onDraft?.(text);
  }
}
