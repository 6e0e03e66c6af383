import { useState, type ReactNode } from 'react';
import type { Page } from '@/navigation';
import { layers } from '@/platform/Overlay';

interface Question<Answer> {
  visible: boolean;
  /** Closes the sheet; without an answer where the user gives none. */
  onAnswer: (answer?: Answer) => void;
  onGone: () => void;
}

interface Props<Answer> extends Omit<Question<Answer>, 'visible'> {
  draw: (question: Question<Answer>) => ReactNode;
}

function Asked<Answer>({ draw, onAnswer, onGone }: Props<Answer>) {
  const [visible, setVisible] = useState(true);
  const answer = (given?: Answer) => {
    setVisible(false);
    onAnswer(given);
  };
  return draw({ visible, onAnswer: answer, onGone });
}

/**
 * Asks something on a `Sheet`, which lasts as long as the page: the row that it is about may leave the
 * list before there is an answer. Without a page it lasts until it is closed.
 */
export const askOnSheet = <Answer,>(page: Page | undefined, draw: Props<Answer>['draw']) =>
  new Promise<Answer | undefined>((resolve) => {
    const remove = () => {
      forget?.();
      layers.remove(id);
      resolve(undefined);
    };
    const forget = page?.onClose(remove);
    const content = <Asked draw={draw} onAnswer={resolve} onGone={remove} />;
    const id = layers.show({ level: 'sheet', isClear: true, content });
  });
