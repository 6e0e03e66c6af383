import { oneOf, optional, record, text, whole, type Args } from './fields';

/** A fault of one method, as `POST /control/faults` takes it. */
export const faultFields = {
  /** The server method, the serving, the path of a plain address, or a hub's method: `Chat.SendChat`. */
  method: text,
  /**
   * `refuse` with `Msg`; `status500` with `Msg` in a readable body, without it as a JSON gateway
   * whose method has crashed: `{"Message":"An error has occurred."}`; `unreadable`: status 200 with a
   * page in place of data; `drop` the connection; `silence`: no answer at all; `answerLost`: what was
   * asked is done, then the connection drops. None: only a delay.
   */
  kind: optional(oneOf('refuse', 'status500', 'unreadable', 'drop', 'silence', 'answerLost')),
  Msg: optional(text),
  /** Milliseconds before the answer or the fault. */
  delay: optional(whole),
  /** Only the next so many calls. */
  times: optional(whole),
  /** Only calls whose arguments, as JSON text, contain this. */
  containing: optional(text),
};
export const fault = record(faultFields);
export type Fault = Args<typeof faultFields>;

/** The newest fault that fits this call; one with `times` is used up by it. */
export function takeFault(faults: Fault[], method: string, args: unknown): Fault | undefined {
  const found = faults.find(
    (one) =>
      one.method === method &&
      (!one.containing || (JSON.stringify(args) ?? '').includes(one.containing)),
  );
  if (found?.times && --found.times === 0) faults.splice(faults.indexOf(found), 1);
  return found;
}
