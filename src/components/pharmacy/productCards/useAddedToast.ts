import { useEffect, useState } from 'react';

const USUAL = 7000;

/** Whether a notice such as `AddedToCartToast` shows: for a while after a product was added. */
export function useAddedToast(shownFor = USUAL) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setIsShown(false), shownFor);
    return () => clearTimeout(timer);
  }, [isShown, shownFor]);
  return { isShown, show: () => setIsShown(true) };
}
