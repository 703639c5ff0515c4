/** Tells listeners of one kind of event. Who comes or goes while they are told changes nothing for the rest. */
export function createEmitter<Value = void>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    /** Returns a function that ends the subscription. */
    listen: (listener: (value: Value) => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    emit: (value: Value) => {
      const told = Array.from(listeners);
      for (const listener of told) listener(value);
    },
  };
}
