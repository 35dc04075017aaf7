import { useEffect, useState } from 'react';

/** Something that shows for a while and goes by itself. */
export function useFlash(duration: number) {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setShown(false), duration);
    return () => clearTimeout(timer);
  }, [isShown, duration]);
  return [isShown, setShown] as const;
}
