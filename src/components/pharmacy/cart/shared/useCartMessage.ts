import { useUIElements } from '@/components/ui/UIElementsContext';
import { useFrontMessage } from './useFrontMessage';

type Host = {
  /** How events name the page; without a name nothing is reported. */
  screen?: 'cart' | 'review_cart';
  /** What else a message leads to once the user has agreed to it. */
  onAgreed?: (message: string) => void;
};

/** Shows the messages about the cart of medicines, on its own pages. */
export function useCartMessage({ screen, onAgreed }: Host = {}) {
  const { showVelAlert } = useUIElements();
  useFrontMessage({ screen, isCart: true }, ({ text, close }) =>
    showVelAlert({
      description: text,
      removeTopIcon: true,
      onPressOutside: close,
      CTAs: [
        {
          text: 'OKAY, PROCEED',
          onPress() {
            close();
            onAgreed?.(text);
          },
        },
      ],
    }),
  );
}
