import { useEffect, useState } from 'react';

const USUAL = 7000;

/** Whether a notice such as `AddedToCartToast` shows: for a while after each product that was added. */
export function useAddedToast(shownFor = USUAL) {
  const [added, setAdded] = useState(0);
  useEffect(() => {
    if (!added) return undefined;
    const timer = setTimeout(() => setAdded(0), shownFor);
    return () => clearTimeout(timer);
  }, [added, shownFor]);
  return { isShown: added > 0, show: () => setAdded((count) => count + 1) };
}
