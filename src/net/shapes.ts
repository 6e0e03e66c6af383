/**
 * The shape of what comes from outside, which may be anything. It is brought into its shape once,
 * where it enters: a value of the wrong type counts as missing, and the rest of the app can rely on
 * what is there. Shapes are written as tables:
 *
 *     const Person = record({ Code: textOrNumber }, { Name: text, Children: listOf(text) });
 *     type Person = Shaped<typeof Person>; // { Code: string; Name?: string; Children?: string[] }
 *     const person = Person(answer); // undefined when there is no Code
 */
export type Shape<Value> = (value: unknown) => Value | undefined;
export type Shaped<Of extends Shape<unknown>> = NonNullable<ReturnType<Of>>;

export const text: Shape<string> = (value) => (typeof value === 'string' ? value : undefined);
export const number: Shape<number> = (value) => (typeof value === 'number' ? value : undefined);
export const flag: Shape<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

/** A text that may consist of digits only: servers then write it as a number, too. */
export const textOrNumber: Shape<string> = (value) =>
  typeof value === 'number' ? String(value) : text(value);

export const oneOf =
  <const Value extends string>(...values: Value[]): Shape<Value> =>
  (value) =>
    values.find((one) => one === value);

/** The first of several shapes that fits. */
export const anyOf =
  <Shapes extends Shape<unknown>[]>(...shapes: Shapes) =>
  (value: unknown) => {
    for (const shape of shapes) {
      const shaped = shape(value);
      if (shaped !== undefined) return shaped as Shaped<Shapes[number]>;
    }
    return undefined;
  };

/** Entries that are missing are left out. */
export const listOf =
  <Entry>(shape: Shape<Entry>): Shape<Entry[]> =>
  (value) =>
    Array.isArray(value)
      ? value.map(shape).filter((entry): entry is Entry => entry !== undefined)
      : undefined;

/** Values under names that nobody knows before. */
export const mapOf =
  <Value>(shape: Shape<Value>): Shape<Record<string, Value>> =>
  (value) => {
    if (typeof value !== 'object' || value === null) return undefined;
    const entries = Object.entries(value).flatMap(([name, one]) => {
      const shaped = shape(one);
      return shaped === undefined ? [] : [[name, shaped] as const];
    });
    return Object.fromEntries(entries);
  };

/** Puts something in the place of what is missing: the same for all, so nobody may change it. */
export function or<Value>(shape: Shape<Value>, instead: NoInfer<Value>) {
  Object.freeze(instead);
  return (value: unknown): Value => shape(value) ?? instead;
}

/** Null in the place of what is missing, as servers have it in records that they get back. */
export const orNull =
  <Value>(shape: Shape<Value>) =>
  (value: unknown): Value | null =>
    shape(value) ?? null;

// For fields that are shown or counted: a missing one reads as nothing, and is no.
export const word = or(text, '');
export const code = or(textOrNumber, '');
export const amount = or(number, 0);
export const yes = or(flag, false);

/** A list without entries in the place of one that is missing. */
export const listOrNone = <Entry>(shape: Shape<Entry>) => or(listOf(shape), []);

type Fields = Record<string, Shape<unknown>>;
type Values<Table extends Fields> = { [Name in keyof Table]: Shaped<Table[Name]> };

/** Only the fields that are named. Without one of those that it needs, all of it is missing. */
export function record<Needed extends Fields, Others extends Fields = Record<never, never>>(
  needed: Needed,
  others?: Others,
): Shape<Values<Needed> & Partial<Values<Others>>> {
  const fields = Object.entries({ ...needed, ...others });
  return (value) => {
    if (typeof value !== 'object' || value === null) return undefined;
    const given = value as Record<string, unknown>;
    const shaped: Record<string, unknown> = {};
    for (const [name, shape] of fields) {
      const field = shape(given[name]);
      if (field !== undefined) shaped[name] = field;
      else if (name in needed) return undefined;
    }
    return shaped as Values<Needed> & Partial<Values<Others>>;
  };
}

/** With all other fields, too, as they came: servers get the record back, or orders take it along. */
export function whole<Value extends object>(shape: Shape<Partial<Value>>): Shape<Value> {
  return (value) => {
    const shaped = shape(value);
    return shaped && { ...(value as Value), ...shaped };
  };
}
