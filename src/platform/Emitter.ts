type Listener = (payload: never) => void;

/** A typed event emitter; `Events` maps each event's name to its payload. */
export class Emitter<Events> {
  private readonly listeners = new Map<keyof Events, Listener[]>();

  /** Adds a listener and answers how to remove it. */
  on<Name extends keyof Events>(name: Name, listener: (payload: Events[Name]) => void) {
    this.listeners.set(name, [...(this.listeners.get(name) ?? []), listener as Listener]);
    return () => {
      const left = (this.listeners.get(name) ?? []).filter((other) => other !== listener);
      if (left.length) this.listeners.set(name, left);
      else this.listeners.delete(name);
    };
  }

  /** Answers whether anybody listens. */
  emit<Name extends keyof Events>(name: Name, payload: Events[Name]) {
    const listeners = this.listeners.get(name) ?? [];
    for (const listener of listeners) (listener as (payload: Events[Name]) => void)(payload);
    return listeners.length > 0;
  }
}
