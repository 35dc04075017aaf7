import { useEffect, useState } from 'react';

const SHOWN_FOR = 7000;

/** Whether `AddedToCartToast` is to be seen: for a while after each product that was added. */
export function useAddedToast() {
  const [added, setAdded] = useState(0);
  useEffect(() => {
    if (!added) return undefined;
    const timer = setTimeout(() => setAdded(0), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [added]);
  return { isShown: added > 0, show: () => setAdded((count) => count + 1) };
}
