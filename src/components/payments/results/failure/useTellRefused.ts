import { useUIElements } from '@/components/ui/UIElementsContext';
import { OrderRefused } from '@/components/shared/payment/orderAgain';

/** Says why an order was not placed again. Where only another can be had, the answer leads to it. */
export function useTellRefused(title: string, otherwise: string) {
  const { showVelAlert, hideVelAlert } = useUIElements();
  return (error: unknown) => {
    const { message, goOn } = error instanceof OrderRefused ? error : { message: otherwise };
    showVelAlert({
      title,
      description: message,
      unDismissable: Boolean(goOn),
      onPressOk() {
        hideVelAlert();
        goOn?.();
      },
    });
  };
}
