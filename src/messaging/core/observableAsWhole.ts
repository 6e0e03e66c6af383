import { createAtom, type IAtom } from 'mobx';

/**
 * A class whose fields are observable, but only together: whoever reads one of them hears of a
 * change of any. There may be thousands of conversations and chats, and to make each of their fields
 * observable by itself takes a hundred times as long. What a field holds is replaced, never changed.
 * `anyChange` tells of a change of any instance: to watch thousands of them takes long, too.
 */
export function observableAsWhole<Fields extends object>(
  initial: () => Fields,
): (new () => Fields) & { anyChange: IAtom } {
  const anyChange = createAtom('any');
  class Watched {
    static readonly anyChange = anyChange;
    readonly _atom = createAtom('fields');
    readonly _fields = initial();
  }
  for (const name of Object.keys(initial()) as (keyof Fields)[])
    Object.defineProperty(Watched.prototype, name, {
      get(this: Watched) {
        this._atom.reportObserved();
        return this._fields[name];
      },
      set(this: Watched, value: Fields[typeof name]) {
        if (this._fields[name] === value) return;
        this._fields[name] = value;
        this._atom.reportChanged();
        anyChange.reportChanged();
      },
    });
  return Watched as unknown as (new () => Fields) & { anyChange: IAtom };
}
