import { useUIElements } from '@/components/ui/UIElementsContext';

/** Promises word once a product is in stock again. */
export function useStockPromise() {
  const { showVelAlert } = useUIElements();
  return (name: string | null | undefined) =>
    showVelAlert({
      title: 'Okay! :)',
      description: `You will be notified when ${name ?? 'it'} is back in stock.`,
    });
}
