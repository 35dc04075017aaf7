type Listener = (payload: unknown) => void;

const listeners = new Map<string, Set<Listener>>();

/** Calls every listener of the topic, in the order of subscribing. */
export function publish(topic: string, payload?: unknown) {
  for (const listener of [...(listeners.get(topic) ?? [])]) listener(payload);
}

/** Returns the function that ends the subscription. */
export function subscribe<Payload>(topic: string, listener: (payload: Payload) => void) {
  const ofTopic = listeners.get(topic) ?? new Set();
  listeners.set(topic, ofTopic);
  ofTopic.add(listener as Listener);
  return () => {
    ofTopic.delete(listener as Listener);
  };
}
