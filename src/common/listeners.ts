/** Those who want to be told when something changes. */
export function createListeners<Told extends unknown[] = []>() {
  const listeners = new Set<(...told: Told) => void>();
  return {
    tell(...told: Told) {
      for (const listener of listeners) listener(...told);
    },
    /** Returns the function that ends the listening. */
    add(listener: (...told: Told) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
