import { useSelector } from 'react-redux';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { placeOfCart } from './placeOfCart';
import { NOT_SERVED, useIsUnserved } from './useIsUnserved';

/** Promises word once a product is in stock again. Where nobody delivers it would never come. */
export function useStockPromise() {
  const { showVelAlert } = useUIElements();
  const isUnserved = useIsUnserved(useSelector(placeOfCart).pincode);
  return (name: string | null | undefined) =>
    showVelAlert(
      isUnserved
        ? { title: common.uhOh, description: NOT_SERVED }
        : { title: 'Okay! :)', description: `You will be notified when ${name} is back in stock.` },
    );
}
