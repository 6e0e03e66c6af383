const MOST = 500;

/** Works out once for each key what many searches need; it is forgotten when it gets too much. */
export function remembering<Value>() {
  const known = new Map<string, Value>();
  return (key: string, make: () => Value): Value => {
    const value = known.get(key) ?? make();
    if (known.size === MOST) known.clear();
    known.set(key, value);
    return value;
  };
}
