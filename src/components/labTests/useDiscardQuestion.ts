/*
 * Builds a function that opens an alert with two buttons. Discarding hides the alert, ends the
 * side booking that the cart holds and then calls the callback; cancelling just hides the alert
 * and leaves the booking alone.
 */
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/** Asks before the change of an order is given up; `onDiscarded` leads on from there. */
export function useDiscardQuestion(onDiscarded: () => void) {
  const cart = useDiagnosticsCart();
  const { showVelAlert, hideVelAlert } = useUIElements();
  return () =>
    showVelAlert({
      title: common.hiWithSmiley,
      description: diagnostics.modifyDiscardText,
      unDismissable: true,
      CTAs: [
        {
          text: 'DISCARD',
          type: 'orange-button',
          onPress() {
            hideVelAlert();
            // Comes before onDiscarded, so that whatever the caller does next follows the end of
            // the booking.
            cart.endSideBooking(cart.sideBooking);
            onDiscarded();
          },
        },
        { text: 'CANCEL', type: 'orange-button', onPress: hideVelAlert },
      ],
    });
}
