import { useUIElements } from '@/components/ui/UIElementsContext';
import type { useCartAddresses } from './useCartAddresses';
import { useFrontMessage } from './useFrontMessage';

type Host = {
  /** How events name the page; without a name nothing is reported. */
  screen?: 'cart' | 'review_cart';
  /** The cart's address, which the message may be about. */
  addresses?: Pick<ReturnType<typeof useCartAddresses>, 'closeList' | 'completeIfAsked'>;
};

/** Shows the messages about the cart of medicines, on its own pages. */
export function useCartMessage({ screen, addresses }: Host = {}) {
  const { showVelAlert } = useUIElements();
  useFrontMessage({ screen, isCart: true }, ({ text, close }) => {
    const dismiss = () => {
      close();
      addresses?.closeList();
    };
    showVelAlert({
      description: text,
      removeTopIcon: true,
      onPressOutside: dismiss,
      CTAs: [
        {
          text: 'OKAY, PROCEED',
          onPress() {
            dismiss();
            addresses?.completeIfAsked(text);
          },
        },
      ],
    });
  });
}
