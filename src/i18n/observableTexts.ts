import { createAtom } from 'mobx';

/**
 * A record of texts that redraws its readers when they change. Texts change all at once, so one
 * observable stands for them all: hundreds of observable fields would delay every start of the app.
 */
export function observableTexts<Texts extends object>(initial: Texts) {
  const atom = createAtom('texts');
  const record = { ...initial };
  const texts: Readonly<Texts> = new Proxy(record, {
    get(target, key) {
      atom.reportObserved();
      return Reflect.get(target, key);
    },
  });
  /** Texts that the table lacks keep what they say. */
  const merge = (table: Partial<Texts>) => {
    Object.assign(record, table);
    atom.reportChanged();
  };
  return { texts, merge };
}
