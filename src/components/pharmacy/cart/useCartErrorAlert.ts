/*
 * Shows the cart message handed over by `useFrontMessage` as an alert, for pages other than the
 * cart (`isCart: false`). The alert is marked undismissable, so its one action, OKAY, is what runs
 * the `close` that came with the message.
 */
import { StyleSheet } from 'react-native';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { fonts } from '@/components/ui/theme';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useFrontMessage } from './shared/useFrontMessage';

/** Shows the messages about the cart where products are chosen. `screen` is how events name the page. */
export function useCartErrorAlert(screen?: 'medicine_listing' | 'search_listing' | 'medicine_homepage') {
  const { showVelAlert } = useUIElements();
  useFrontMessage({ screen, isCart: false }, ({ text, close }) =>
    showVelAlert({
      unDismissable: true,
      title: 'Hey',
      titleStyle: styles.title,
      description: text,
      ctaContainerStyle: styles.actions,
      CTAs: [{ text: 'OKAY', type: 'orange-link', onPress: close }],
    }),
  );
}

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansSemiBold(18), color: pharmaColors.errorMessage },
  actions: { justifyContent: 'flex-end' },
});
