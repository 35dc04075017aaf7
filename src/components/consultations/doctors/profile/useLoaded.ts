import { useEffect, useEffectEvent, useState } from 'react';

/** Loads whenever the key changes. Undefined until the answer for this very key is there, and without a key. */
export function useLoaded<Value>(key: string | undefined, load: (key: string) => Promise<Value>) {
  const [loaded, setLoaded] = useState<{ key: string; value: Value }>();
  const start = useEffectEvent(load);
  useEffect(() => {
    if (key === undefined) return undefined;
    let isWanted = true;
    void start(key).then((value) => {
      if (isWanted) setLoaded({ key, value });
    });
    return () => {
      isWanted = false;
    };
  }, [key]);
  return loaded && loaded.key === key ? loaded.value : undefined;
}
